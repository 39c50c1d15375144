import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { OpenDeepDiveDarkLottie, OpenDeepDiveLightLottie } from '@/artwork/animations';
import { type LottieHandle, LottiePlayer } from '@/artwork/lottie-player';
import { PRIMARY_BUTTON_HEIGHT } from '@/ui/buttons/page-paddings';
import { useStyles } from '@/ui/use-styles';

/** Rings that spread from the deep-dive button. */
export function OpenDeepDiveAnimation({ animationRef }: { animationRef: Ref<LottieHandle> }) {
  const { colorScheme } = useStyles();
  return (
    <View style={styles.circle}>
      <LottiePlayer
        ref={animationRef}
        source={colorScheme === 'light' ? OpenDeepDiveLightLottie : OpenDeepDiveDarkLottie}
        fit="cover"
        hardwareAccelerationAndroid
        enableMergePathsAndroidForKitKatAndAbove
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const SIZE = 3 * PRIMARY_BUTTON_HEIGHT;

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: -PRIMARY_BUTTON_HEIGHT,
    left: -(PRIMARY_BUTTON_HEIGHT / 3 + 4),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
