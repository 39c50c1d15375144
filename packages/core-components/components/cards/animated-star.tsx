import { playImpact } from '@corvane/platform/haptics';
import { memo, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { CoreStarFullIcon } from '../icons/core-icons';

/** Milliseconds between two neighbouring stars. */
export const CASCADE_STEP = 55;

const FILLING = { duration: 150, easing: Easing.out(Easing.cubic) };
const POP = { duration: 110, easing: Easing.out(Easing.quad) };
const POP_BACK = { damping: 9, stiffness: 220, mass: 0.5 };
const PRESS = { damping: 14, stiffness: 320, mass: 0.4 };

type AnimatedStarProps = {
  /** From 1. */
  number: number;
  /** How many stars were filled before, and are now. */
  change: { from: number; to: number };
  size: number;
  filledColor: string;
  emptyColor: string;
  enableHaptics: boolean;
  onChange?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** A star to press. It fills or empties with a small pop, each star a little after its neighbour. */
export const AnimatedStar = memo(function AnimatedStar({
  number,
  change: { from, to },
  size,
  filledColor,
  emptyColor,
  enableHaptics,
  onChange,
  style,
}: AnimatedStarProps) {
  const fill = useSharedValue(number <= to ? 1 : 0);
  const pop = useSharedValue(1);
  const press = useSharedValue(1);

  useEffect(() => {
    const target = number <= to ? 1 : 0;
    const grows = to > from;
    const takesPart = grows ? number > from && number <= to : number > to && number <= from;
    // While a delay runs, the animation that it replaces would go on.
    cancelAnimation(fill);
    cancelAnimation(pop);
    if (!takesPart) {
      fill.set(target);
      pop.set(1);
      return;
    }
    const delay = CASCADE_STEP * (grows ? number - from - 1 : from - number);
    fill.set(withDelay(delay, withTiming(target, FILLING)));
    pop.set(withDelay(delay, withSequence(withTiming(grows ? 1.32 : 0.82, POP), withSpring(1, POP_BACK))));
  }, [number, from, to, fill, pop]);

  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: pop.get() * press.get() }] }));
  const fillStyle = useAnimatedStyle(() => ({ opacity: fill.get() }));

  return (
    <Pressable
      role="button"
      aria-label={`Rate ${number} ${number === 1 ? 'star' : 'stars'}`}
      onPressIn={() => press.set(withSpring(1.18, PRESS))}
      onPressOut={() => press.set(withSpring(1, PRESS))}
      onPress={() => {
        if (enableHaptics) void playImpact('medium');
        onChange?.(number);
      }}
      style={style}
    >
      <Animated.View style={scaleStyle}>
        <CoreStarFullIcon size={size} fill={emptyColor} />
        <Animated.View style={[styles.filled, fillStyle]}>
          <CoreStarFullIcon size={size} fill={filledColor} />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
});
AnimatedStar.displayName = 'CoreStarRating.AnimatedStar';

const styles = StyleSheet.create({ filled: { ...StyleSheet.absoluteFill } });
