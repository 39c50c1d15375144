const CYCLE = 30;

/** The day of the thirty-day challenge on which a streak falls: 1 to 30, and 0 for none. */
export const clampStreakToMonth = (streak: number) => streak % CYCLE || (streak > 0 ? CYCLE : 0);

/** How many times the challenge was completed before. */
export const getMonthByStreak = (streak: number) => (streak - clampStreakToMonth(streak)) / CYCLE;

type Segment = { isWide: boolean } & (
  { kind: 'bar'; /** From 0 to 1. */ filled: number } | { kind: 'dots'; reached: number }
);

const WEEK = 7;

/** The road to the next milestone: two weeks and the rest of the month. The segment in which the streak stands is wide. */
export function getChallengeSegments(streak: number): [Segment, Segment, Segment] {
  const day = clampStreakToMonth(streak);
  const isFirstCycle = streak <= CYCLE;
  const week = (daysBefore: number): Segment => {
    const reached = Math.min(Math.max(day - daysBefore, 0), WEEK);
    const isWide = day < daysBefore + WEEK && (daysBefore === 0 || day >= daysBefore);
    return isFirstCycle && isWide ? { kind: 'dots', reached, isWide } : { kind: 'bar', filled: reached / WEEK, isWide };
  };
  const rest = day > 14 ? Math.floor((Math.max(day - 15, 1) * 100) / 15) / 100 : 0;
  return [week(0), week(WEEK), { kind: 'bar', filled: rest, isWide: day >= 14 }];
}
