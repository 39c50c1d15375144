import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  type EasingFunction,
  type EasingFunctionFactory,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

type Timeline = {
  from: number;
  /** In milliseconds from the first appearance, as all times. */
  delay: number;
  steps: { to: number; duration: number; easing: EasingFunction | EasingFunctionFactory }[];
  /** Without end. */
  repeats?: boolean;
};

/** A value that goes through some steps on the user-interface thread. Skipped, it stands at the end of the last. */
export function useTimeline({ from, delay, steps, repeats = false }: Timeline, isSkipped: boolean) {
  const end = steps[steps.length - 1].to;
  const value = useSharedValue(isSkipped ? end : from);
  const start = useEffectEvent(() => {
    const sequence = withSequence(...steps.map(({ to, ...timing }) => withTiming(to, timing)));
    value.set(from);
    value.set(withDelay(delay, repeats ? withRepeat(sequence, -1) : sequence));
  });
  useEffect(() => {
    if (isSkipped) value.set(end);
    else start();
    return () => cancelAnimation(value);
  }, [delay, end, isSkipped, value]);
  return value;
}
