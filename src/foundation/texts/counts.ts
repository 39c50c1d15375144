import { FLAME_BADGE_STREAK } from '../constants';

const MILLION = 1_000_000;

/** A count short enough for a badge: 999, 1.2K, 12K, 1.2M, 12M. */
export function roundUpNumber(count: number | null | undefined) {
  if (count === null || count === undefined || Number.isNaN(count)) return '';
  if (count < 1_000) return String(count);
  if (count < 10_000) return `${Math.round(count / 100) / 10}K`;
  if (count < MILLION) return `${Math.floor(count / 1_000)}K`;
  if (count < 10 * MILLION) return `${Math.floor(count / 100_000) / 10}M`;
  return `${Math.floor(count / MILLION)}M`;
}

/** Whatever converts to a number: an empty text and null do. */
export const isNumber = (value: unknown) => !Number.isNaN(Number(value));

export const getUserHighlightStreakIcon = (streak = 0) => (streak >= FLAME_BADGE_STREAK ? 'flame' : undefined);

/** Levels count from 1. */
export const getTotalProgressByLevel = ({ level, levelTargets }: { level: number; levelTargets: number[] }) =>
  levelTargets[level - 1];
