/** An hour of the day as a clock with twelve hours shows it. */
const readClock = (hour: number) => ({ hour: hour % 12 || 12, period: hour < 12 ? 'AM' : 'PM' });

/** "9 AM", which stays on one line. */
export function getHourLabel(hour: number) {
  const clock = readClock(hour);
  return `${clock.hour}\u00a0${clock.period}`;
}

/** "9 : 00    AM", a row of the wheel. */
export function formatHour(hour: number) {
  const clock = readClock(hour);
  return `${clock.hour} : 00    ${clock.period}`;
}
