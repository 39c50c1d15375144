import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPercentageFromValueWithinRange } from '@/theme/value-range';

import { useStyles } from '../use-styles';

type SceneProgressBarProps = {
  /** From 0 on. */
  sceneIndex: number;
  /** The index at which the bar is full. */
  fullAt: number;
  isVisible?: boolean;
  /** On a picture, only the colours of the dark scheme tell how far it is. */
  isOverPicture?: boolean;
};

/** The thin bar above the scenes of an onboarding. Hidden, it still keeps step. */
export function SceneProgressBar({ sceneIndex, fullAt, isVisible = true, isOverPicture }: SceneProgressBarProps) {
  const { styles } = useStyles(createStyleSheet, isOverPicture ? 'dark' : null);
  const progress = getPercentageFromValueWithinRange({ input: sceneIndex, min: 0, max: fullAt });
  const progressSv = useSharedValue(progress);
  useEffect(() => {
    progressSv.set(withTiming(progress, { duration: 240, easing: Easing.linear }));
  }, [progress, progressSv]);
  const fillStyle = useAnimatedStyle(() => ({ width: `${progressSv.value * 100}%` }));
  if (!isVisible) return null;

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.header}>
      <View
        accessible
        role="progressbar"
        aria-label={COMMON_STRINGS.progress}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress * 100)}
        style={styles.track}
      >
        <Animated.View style={[styles.fill, fillStyle]} />
      </View>
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    header: {
      position: 'absolute',
      zIndex: 1,
      top: insets.top + spacing.m,
      left: 0,
      right: 0,
      paddingHorizontal: spacing.xl,
      pointerEvents: 'none',
    },
    track: { height: 4, borderRadius: 4, backgroundColor: surfaces.underground },
    fill: { height: 4, borderRadius: 4, backgroundColor: text.primary },
  });
};
