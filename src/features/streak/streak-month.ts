/** The day of the thirty-day challenge on which a streak falls: 1 to 30, and 0 for none. */
export const clampStreakToMonth = (streak: number) => streak % 30 || (streak > 0 ? 30 : 0);
