type Measurement = { startMark: string; measurementName: string };

// The places where steps are timed are fixed; nothing collects the times in this version.
export const markStart = (_name: string) => undefined;
export const measureMark = (_measurement: Measurement) => undefined;
export const logMeasurements = () => undefined;

export const PERFORMANCE_MEASUREMENT_STRINGS = {
  NORMALIZE_PROFILE_START_MARK: 'normalizeProfileStart',
  NORMALIZE_PROFILE_MEASUREMENT: 'normalizeProfile',
  NORMALIZE_READS_BY_DAY_START_MARK: 'normalizeReadsByDayStart',
  NORMALIZE_USER_START_MARK: 'normalizeUserStart',
  NORMALIZE_USER_MEASUREMENT: 'normalizeUser',
  REDUX_ACTION_START_MARK: (type: string) => `reduxActionStart - ${type}`,
  REDUX_ACTION_MEASUREMENT: (type: string) => `redux - ${type}`,
};
