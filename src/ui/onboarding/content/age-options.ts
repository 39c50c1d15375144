export const AGE_OPTIONS = ['Less than 18', '18 - 24', '25 - 34', '35 - 44', '45 - 54', '55+'] as const;
export type AgeOption = (typeof AGE_OPTIONS)[number];
