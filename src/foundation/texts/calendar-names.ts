export const WEEK_DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

/** By the platform's day of the week. */
export const WEEK_DAYS_UTC_ORDER = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/** By month index, from 0. */
export const MONTHS_NAMES = [
  { default: 'January', short: 'Jan' },
  { default: 'February', short: 'Feb' },
  { default: 'March', short: 'Mar' },
  { default: 'April', short: 'Apr' },
  { default: 'May', short: 'May' },
  { default: 'June', short: 'Jun' },
  { default: 'July', short: 'Jul' },
  { default: 'August', short: 'Aug' },
  { default: 'September', short: 'Sep' },
  { default: 'October', short: 'Oct' },
  { default: 'November', short: 'Nov' },
  { default: 'December', short: 'Dec' },
];

/** By day index, Sunday 0. */
export const DAYS_NAMES = [
  { default: 'Sunday', short: 'Su', firstLetter: 'S' },
  { default: 'Monday', short: 'Mo', firstLetter: 'M' },
  { default: 'Tuesday', short: 'Tu', firstLetter: 'T' },
  { default: 'Wednesday', short: 'We', firstLetter: 'W' },
  { default: 'Thursday', short: 'Th', firstLetter: 'T' },
  { default: 'Friday', short: 'Fr', firstLetter: 'F' },
  { default: 'Saturday', short: 'Sa', firstLetter: 'S' },
];

export const DAYS_COUNT = DAYS_NAMES.length;
