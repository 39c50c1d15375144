import { playImpact } from '@corvane/platform/haptics';
import { useEffect } from 'react';
import { Easing } from 'react-native-reanimated';

import { useTimeline } from './use-timeline';

/** When the last of five icons is there: everything else begins to move. */
export const APPS_VISIBLE_AT_MS = 3750;

const outCubic = Easing.out(Easing.cubic);
const outQuad = Easing.out(Easing.quad);
const inOutQuad = Easing.inOut(Easing.quad);
const inOutSine = Easing.inOut(Easing.sin);

const getIconDelay = (index: number) => 700 + 650 * index;

export function useCenterLogoEntry(skip = false) {
  const glide = { duration: 500, easing: outCubic };
  return {
    opacity: useTimeline({ from: 0, delay: 0, steps: [{ to: 1, ...glide }] }, skip),
    translateY: useTimeline({ from: 16, delay: 0, steps: [{ to: 0, ...glide }] }, skip),
    scale: useTimeline({ from: 0.7, delay: 240, steps: bounce(360) }, skip),
  };
}

export const useCenterLogoEntryHaptic = (skip = false) => useHaptic('medium', 500, skip);

export const useGalaxyIconFadeIn = (index: number, target = 1, skip = false) =>
  useTimeline({ from: 0, delay: getIconDelay(index), steps: [{ to: target, duration: 450, easing: outQuad }] }, skip);

export const useGalaxyIconEntryScale = (index: number, skip = false) =>
  useTimeline({ from: 0.7, delay: getIconDelay(index), steps: bounce(320) }, skip);

export const useGalaxyIconEntryHaptic = (index: number, skip = false) => useHaptic('light', getIconDelay(index), skip);

/** Up and down, each icon at its own pace. */
export function useGalaxyIconFloat(index: number, enabled = true, skip = false) {
  const period = 3400 + 230 * index;
  const steps = [
    { to: -5, duration: period / 2, easing: inOutSine },
    { to: 5, duration: period, easing: inOutSine },
    { to: 0, duration: period / 2, easing: inOutSine },
  ];
  const delay = (skip ? 0 : APPS_VISIBLE_AT_MS) + 420 * index;
  return useTimeline({ from: 0, delay, steps, repeats: true }, !enabled);
}

const bounce = (duration: number) => [
  { to: 1.08, duration, easing: outCubic },
  { to: 1, duration: 180, easing: inOutQuad },
];

function useHaptic(strength: 'light' | 'medium', delay: number, isSkipped: boolean) {
  useEffect(() => {
    if (isSkipped) return undefined;
    const timer = setTimeout(() => void playImpact(strength), delay);
    return () => clearTimeout(timer);
  }, [strength, delay, isSkipped]);
}
