import { Easing, ReduceMotion, withDelay, withSequence, withTiming } from 'react-native-reanimated';

const RAMP_DURATION = 100;
/** How long a right answer and a mistake are shown. */
export const SUCCESS_ANIMATIONS_DURATION = 1000;
const ERROR_ANIMATION_DURATION = 600;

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

/** 1 for a right answer, -1 for a mistake, 0 at rest. */
export const flashVerdict = (isCorrect: boolean) =>
  isCorrect ? flash({ to: 1, hold: SUCCESS_ANIMATIONS_DURATION }) : flash({ to: -1, hold: ERROR_ANIMATION_DURATION });
