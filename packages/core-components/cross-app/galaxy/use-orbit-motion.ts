import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import type { Ring } from './galaxy-layout';
import { APPS_VISIBLE_AT_MS } from './use-galaxy-entrance';
import { useTimeline } from './use-timeline';

/** How long a dot on the outer ring takes to go round. */
const ROUND_MS = 26_250;
const SPEED: Record<Ring, number> = { outer: 1, middle: 1.5909090909090908, inner: 2.1875 };
const SPIN_UP_MS = 1800;

const getRingDelay = (ringIndex: number) => APPS_VISIBLE_AT_MS + 200 * ringIndex;

export const useOrbitRingFadeIn = (ringIndex: number, skip = false) =>
  useTimeline(
    {
      from: 0,
      delay: getRingDelay(ringIndex),
      steps: [{ to: 1, duration: 500, easing: Easing.out(Easing.quad) }],
    },
    skip,
  );

export const useOrbitDotFadeIn = (ringIndex: number, skip = false) =>
  useTimeline(
    {
      from: 0,
      delay: getRingDelay(ringIndex),
      steps: [{ to: 1, duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) }],
    },
    skip,
  );

export function useOrbitDotOpacityPulse(index: number, skip = false) {
  const easing = Easing.inOut(Easing.sin);
  const steps = [0, 1].map((to) => ({ to, duration: 7500, easing }));
  return useTimeline({ from: 1, delay: (skip ? 0 : 4950) + 2500 * index, steps, repeats: true }, false);
}

/** The angle of a dot, which gathers speed and then goes round and round. With reduced motion it stays where it is. */
export function useOrbitDotSpin(startAngle: number, ring: Ring, clockwise: boolean, skip = false) {
  const isMotionReduced = useReducedMotion();
  const angle = useSharedValue(startAngle);
  useEffect(() => {
    angle.set(startAngle);
    if (isMotionReduced) return undefined;
    const round = (clockwise ? 2 : -2) * Math.PI;
    const duration = ROUND_MS / SPEED[ring];
    const cruiseFrom = (from: number) => withRepeat(withTiming(from + round, { duration, easing: Easing.linear }), -1);
    // At half the speed on average, it leaves the spin-up at full speed.
    const spunUp = startAngle + (round / duration) * (SPIN_UP_MS / 2);
    const spinUp = withTiming(spunUp, { duration: SPIN_UP_MS, easing: Easing.in(Easing.quad) });
    angle.set(skip ? cruiseFrom(startAngle) : withDelay(APPS_VISIBLE_AT_MS, withSequence(spinUp, cruiseFrom(spunUp))));
    return () => cancelAnimation(angle);
  }, [angle, startAngle, ring, clockwise, skip, isMotionReduced]);
  return angle;
}
