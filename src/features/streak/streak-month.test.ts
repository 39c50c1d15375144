import { clampStreakToMonth, getChallengeSegments, getMonthByStreak } from './streak-month';

/** The wide segment with a mark: reached dots, or the filled part of a bar in per cent. */
const draw = (streak: number) =>
  getChallengeSegments(streak)
    .map((segment) => {
      const text = segment.kind === 'dots' ? `${segment.reached} dots` : `${Math.round(segment.filled * 100)} %`;
      return segment.isWide ? `${text}!` : text;
    })
    .join(', ');

test.each([
  [0, 0, 0, '0 dots!, 0 %, 0 %'],
  [6, 6, 0, '6 dots!, 0 %, 0 %'],
  [7, 7, 0, '100 %, 0 dots!, 0 %'],
  [14, 14, 0, '100 %, 100 %, 0 %!'],
  [15, 15, 0, '100 %, 100 %, 6 %!'],
  [30, 30, 0, '100 %, 100 %, 100 %!'],
  [31, 1, 1, '14 %!, 0 %, 0 %'],
  [60, 30, 1, '100 %, 100 %, 100 %!'],
  [1000, 10, 33, '100 %, 43 %!, 0 %'],
])('a streak of %i is day %i after %i months', (streak, day, months, segments) => {
  expect([clampStreakToMonth(streak), getMonthByStreak(streak)]).toEqual([day, months]);
  expect(draw(streak)).toBe(segments);
});
