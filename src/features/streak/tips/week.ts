const DAY_MS = 86_400_000;

/** A date so many days from another one (YYYY-MM-DD), at midnight UTC: no clock change can skip or double it. */
export const getDay = (date: string, offset: number) => new Date(Date.parse(date) + offset * DAY_MS);

export const getDaysSinceMonday = (date: string) => (new Date(date).getUTCDay() + 6) % 7;
