/** The codes of the maker's apps, as links and configurations name them. */
export const APPS = {
  BRENVIK: 'brenvik',
  CORVANE: 'corvane',
  ORVELLIN: 'orvellin',
  SARNOTH: 'sarnoth',
  VELQUAR: 'velquar',
} as const;
