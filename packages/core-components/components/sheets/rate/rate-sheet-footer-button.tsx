import {
  ANIMATION_STATUS,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import type { ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { ElevatedButton } from '../../buttons/elevated-button';
import { ScrollEdgeFade } from '../../scroll-edge-fade';

export const FOOTER_FADE_CONFIG = { duration: 220, easing: Easing.out(Easing.cubic) };
const FADE_HEIGHT = 24;
/** For a sheet that doesn't grow, so that its end of growing never comes. */
const LATEST_REVEAL = 800;

type RateSheetFooterButtonProps = BottomSheetFooterProps & {
  label: string;
  onPress: () => void;
  /** Six hex digits. */
  backgroundColor: string;
  theme?: ThemeName;
  onHeightChange: (height: number) => void;
};

/** Stays at the sheet's lower edge, and appears once the sheet has grown to make room for it. */
export function RateSheetFooterButton({
  animatedFooterPosition,
  label,
  onPress,
  backgroundColor,
  theme,
  onHeightChange,
}: RateSheetFooterButtonProps) {
  const { styles } = useStyles(createRateSheetFooterStyles, theme);
  const { animatedAnimationState } = useBottomSheetInternal();
  const opacity = useSharedValue(0);
  const isRevealed = useSharedValue(false);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const reveal = useCallback(() => {
    'worklet';
    if (isRevealed.get()) return;
    isRevealed.set(true);
    opacity.set(withTiming(1, FOOTER_FADE_CONFIG));
  }, [isRevealed, opacity]);
  useAnimatedReaction(
    () => animatedAnimationState.get().status,
    (status, previous) => {
      if (status === ANIMATION_STATUS.RUNNING && !isRevealed.get()) opacity.set(0);
      if (status === ANIMATION_STATUS.STOPPED && previous === ANIMATION_STATUS.RUNNING) reveal();
    },
  );
  useEffect(() => {
    const timer = setTimeout(reveal, LATEST_REVEAL);
    return () => clearTimeout(timer);
  }, [reveal]);

  return (
    <BottomSheetFooter animatedFooterPosition={animatedFooterPosition}>
      <Animated.View
        onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
        style={[styles.footer, { backgroundColor }, fadeStyle]}
      >
        <View style={styles.fade}>
          <ScrollEdgeFade firstColor={backgroundColor} secondColor={`${backgroundColor}00`} />
        </View>
        <ElevatedButton isFullWidth theme={theme} onPress={onPress}>
          {label}
        </ElevatedButton>
      </Animated.View>
    </BottomSheetFooter>
  );
}
RateSheetFooterButton.displayName = 'RateSheetFooterButton';

export const createRateSheetFooterStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    footer: {
      paddingHorizontal: spacing['screen-padding-x'],
      paddingTop: spacing['spacing-12'],
      paddingBottom: Math.max(insets.bottom, spacing['spacing-12']),
    },
    fade: { position: 'absolute', top: -FADE_HEIGHT, left: 0, right: 0, height: FADE_HEIGHT, pointerEvents: 'none' },
  });
