import { Easing, ReduceMotion, withDelay, withSequence, withTiming } from 'react-native-reanimated';

const RAMP_DURATION = 100;

type Flash = { to: number; hold: number; rampDuration?: number; rest?: number };

/**
 * Goes to a value, holds it and returns. For colours and opacities, which nothing moves: they tell something, so they
 * stay for readers who have reduced motion.
 */
export function flash({ to, hold, rampDuration = RAMP_DURATION, rest = 0 }: Flash) {
  const ramp = { duration: rampDuration, easing: Easing.ease, reduceMotion: ReduceMotion.Never };
  return withSequence(
    ReduceMotion.Never,
    withTiming(to, ramp),
    withDelay(hold, withTiming(rest, ramp), ReduceMotion.Never),
  );
}
