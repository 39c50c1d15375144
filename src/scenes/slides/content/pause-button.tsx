import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { PauseSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius } from '@/theme/spacing';
import { PRIMARY_BUTTON_HEIGHT } from '@/ui/buttons/page-paddings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CircularProgress, type CircularProgressHandle } from '@/ui/progress/circular-progress';
import { useStyles } from '@/ui/use-styles';

type PauseButtonProps = {
  isCounting: boolean;
  /** From 0, without any width, to 1. */
  progress: SharedValue<number>;
  disabled: boolean;
  onPress: () => void;
};

/** Stops the countdown that its ring shows. */
export function PauseButton({ isCounting, progress, disabled, onPress }: PauseButtonProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const ring = useRef<CircularProgressHandle>(null);
  useEffect(() => {
    if (!isCounting) return undefined;
    const handle = ring.current;
    handle?.startAnimation({ percentage: 0, duration: 3000 });
    return () => handle?.resetAnimation();
  }, [isCounting]);
  const slotStyle = useAnimatedStyle(() => ({
    width: progress.value * PRIMARY_BUTTON_HEIGHT,
    opacity: progress.value,
  }));

  return (
    <Animated.View style={[styles.slot, slotStyle]} aria-hidden={!isCounting}>
      <PressableScale
        accessibilityLabel={PAGES_STRINGS['bv.StoryPage'].countdown.stop}
        disabled={disabled || !isCounting}
        onPress={onPress}
        style={styles.tile}
      >
        <CircularProgress
          ref={ring}
          width={PRIMARY_BUTTON_HEIGHT}
          height={PRIMARY_BUTTON_HEIGHT}
          initialAnimatedValue={1}
        />
        <View style={styles.icon}>
          <PauseSvg width={16} height={16} fill={commonColor[colorScheme].text.inverted} />
        </View>
      </PressableScale>
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    slot: { overflow: 'hidden' },
    tile: {
      width: PRIMARY_BUTTON_HEIGHT,
      height: PRIMARY_BUTTON_HEIGHT,
      borderRadius: borderRadius.large,
      backgroundColor: commonColor[colorScheme].text.primary,
    },
    icon: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
