/*
 * Draws a round badge with ? or a place in it and animates the change from one to the other.
 * Shared values hold the two scales, the number's opacity and a colour progress that runs from 0
 * for neutral to 1 for the target. The effect on value starts or resets them, while the colours at
 * both ends are worked out from the props on render, so a new verdict doesn't repeat the pop.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { QUIZ_TILE_STATE_COLORS } from '@/theme/quiz-tile-state-colors';

export type TimelineOrderIconProps = {
  value: '?' | '1' | '2';
  isSelected: boolean;
  isCorrect: boolean;
  neutralColor?: string;
  /** Of the number, while the badge is neutral. */
  textColor?: string;
};

const UNKNOWN = '?';
const POPPED_SCALE = 1.5;
const REVEAL_DURATION = 300;
/** Turns back before it has quite come to rest. */
const POP = { mass: 1, energyThreshold: 0.01 };

/** Keeps an event's place secret until the user has chosen, then pops; the chosen one turns green or red. */
export function TimelineOrderIcon({
  value,
  isSelected,
  isCorrect,
  neutralColor = '#E0D3B6',
  textColor = commonColor.black,
}: TimelineOrderIconProps) {
  const badgeScale = useSharedValue(1);
  const numberScale = useSharedValue(1);
  const numberOpacity = useSharedValue(1);
  const colorProgress = useSharedValue(0);
  // Remembers the secrecy seen by the last run of the effect. A badge that mounts with its number
  // already shown therefore doesn't pop.
  const wasSecret = useRef(value === UNKNOWN);

  useEffect(() => {
    const isSecret = value === UNKNOWN;
    // Only a change between ? and a number passes. Going from 1 to 2 changes the text without an
    // animation.
    if (isSecret === wasSecret.current) return;
    wasSecret.current = isSecret;
    // Going back to ? takes effect at once. Setting plain values also stops animations that are
    // still running, so a half-finished pop can't go on.
    if (isSecret) {
      badgeScale.set(1);
      numberScale.set(1);
      numberOpacity.set(1);
      colorProgress.set(0);
      return;
    }
    // The ? was fully opaque, so without this step back to 0 the fade to 1 would have no distance
    // to cover.
    numberOpacity.set(0);
    numberOpacity.set(withTiming(1, { duration: REVEAL_DURATION }));
    colorProgress.set(withTiming(1, { duration: REVEAL_DURATION }));
    badgeScale.set(
      withSequence(
        withSpring(POPPED_SCALE, { ...POP, damping: 10, stiffness: 300 }),
        withSpring(1, { mass: 1, damping: 8, stiffness: 300 }),
      ),
    );
    // The number uses stiffer springs than the badge, 500 and 400 against 300 and 300, so it moves
    // ahead of the badge instead of in step with it.
    numberScale.set(
      withSequence(
        withSpring(POPPED_SCALE, { ...POP, damping: 10, stiffness: 500 }),
        withSpring(1, { mass: 1, damping: 8, stiffness: 400 }),
      ),
    );
  }, [value, badgeScale, numberScale, numberOpacity, colorProgress]);

  useEffect(() => {
    const progress = colorProgress.get();
    if (progress > 0 && progress < 1) colorProgress.set(0);
  }, [neutralColor, colorProgress]);

  const verdictColor = isCorrect ? QUIZ_TILE_STATE_COLORS.correct : QUIZ_TILE_STATE_COLORS.incorrect;
  // An unselected badge has neutralColor at both ends, so the progress runs without a visible
  // change.
  const targetColor = isSelected ? verdictColor : neutralColor;
  const badgeStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(colorProgress.value, [0, 1], [neutralColor, targetColor]),
    transform: [{ scale: badgeScale.value }],
  }));
  // White is for the verdict colours only; an unselected number keeps textColor throughout.
  const targetTextColor = isSelected ? commonColor.white : textColor;
  const numberStyle = useAnimatedStyle(() => ({
    color: interpolateColor(colorProgress.value, [0, 1], [textColor, targetTextColor]),
    opacity: numberOpacity.value,
    transform: [{ scale: numberScale.value }],
  }));

  // Screen readers skip the badge while it shows ?. The font doesn't scale with the system setting
  // because the badge has a fixed size of 32.
  return (
    <Animated.View style={[styles.badge, badgeStyle]} aria-hidden={value === UNKNOWN}>
      <Animated.Text allowFontScaling={false} style={[styles.number, numberStyle]}>
        {value}
      </Animated.Text>
    </Animated.View>
  );
}

/**
 * flexShrink 0 keeps the badge round when a long text beside it competes for the width.
 */
const styles = StyleSheet.create({
  badge: { width: 32, height: 32, borderRadius: 16, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: 'Rubik-ExtraBold', fontSize: 18 },
});
