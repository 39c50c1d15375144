/** The page to open, and the pages that make it wait while they are on top. Not every name has a page behind it. */
export const RACE_CONDITIONS_TABLE: Partial<Record<string, string[]>> = {
  'bv.InAppAnnouncementsPage': ['bv.ChangeAppIconAlert', 'bv.UpdateSnackbarFakePage'],
  'bv.AllowToTrackPage': [
    'bv.InAppAnnouncementsPage',
    'bv.SystemPermissionsPage',
    'bv.OnboardingMutexPage',
    'bv.JourneyOnboardingMutexPage',
    'bv.AllowNotificationsPage',
    'bv.NotificationsPermissionsAlert',
    'bv.NotificationsConfigPage',
    'bv.DevicePermissionsPage',
    'bv.OldUsersProgressiveOnboardingPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.AllowNotificationsPage': [
    'bv.InAppAnnouncementsPage',
    'bv.AllowToTrackPage',
    'bv.OnboardingMutexPage',
    'bv.JourneyOnboardingMutexPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.NotificationsPermissionsAlert': [
    'bv.InAppAnnouncementsPage',
    'bv.AllowToTrackPage',
    'bv.OnboardingMutexPage',
    'bv.JourneyOnboardingMutexPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.InviteFriendsAlertPage': [
    'bv.InAppAnnouncementsPage',
    'bv.RateAppAlertPage',
    'bv.UserFeedbackAlert',
    'bv.ChangeAppIconAlert',
  ],
  'bv.RateAppAlertPage': ['bv.InAppAnnouncementsPage', 'bv.InviteFriendsAlertPage', 'bv.ChangeAppIconAlert'],
  'bv.SystemPermissionsPage': [
    'bv.InAppAnnouncementsPage',
    'bv.OnboardingMutexPage',
    'bv.JourneyOnboardingMutexPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.OldUsersProgressiveOnboardingPage': [
    'bv.InAppAnnouncementsPage',
    'bv.SystemPermissionsPage',
    'bv.AllowNotificationsPage',
    'bv.NotificationsPermissionsAlert',
    'bv.AllowToTrackPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.UpdateSnackbarFakePage': [
    'bv.SystemPermissionsPage',
    'bv.AllowNotificationsPage',
    'bv.NotificationsPermissionsAlert',
    'bv.AllowToTrackPage',
    'bv.DeveloperMenuSnackbarsPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.UserFeedbackAlert': [
    'bv.InAppAnnouncementsPage',
    'bv.SystemPermissionsPage',
    'bv.AllowNotificationsPage',
    'bv.NotificationsPermissionsAlert',
    'bv.AllowToTrackPage',
    'bv.DeveloperMenuSnackbarsPage',
    'bv.ChangeAppIconAlert',
  ],
  'bv.ChangeAppIconAlert': [],
};

/** They can wait themselves, but never make another page wait. */
export const RACE_CONDITIONS_EXEMPT_PAGES = ['bv.AppIconPage', 'bv.OldUsersProgressiveOnboardingPage'];
