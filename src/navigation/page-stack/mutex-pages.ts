/** Markers that the page stack can hold beside real pages; nothing opens them and they draw nothing. */
export const MutexPage = () => null;

export const MUTEX_PAGES = {
  'bv.OnboardingMutexPage': MutexPage,
  'bv.JourneyOnboardingMutexPage': MutexPage,
  'bv.UpdateSnackbarFakePage': MutexPage,
};
