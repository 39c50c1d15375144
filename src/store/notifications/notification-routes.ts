/** The screens that a notification of the server can name. */
export const ARTICLE_NOTIFICATION_ROUTE = 'article_screen';
export const ARTICLE_BY_ID_NOTIFICATION_ROUTE = 'article_screen_by_id';
export const SIGNUP_NOTIFICATION_ROUTE = 'sign_up';
export const SAVED_IDEAS_NOTIFICATION_ROUTE = 'saved_ideas';
export const ONBOARDING_NOTIFICATION_ROUTE = 'onboarding';
export const SETTINGS_NOTIFICATION_ROUTE = 'settings';
export const PREFERENCES_NOTIFICATION_ROUTE = 'preferences';
export const DRAFT_NOTIFICATION_ROUTE = 'draft_modal';
export const HOME_NOTIFICATION_ROUTE = 'home';
export const PROFILE_NOTIFICATION_ROUTE = 'profile_screen';
export const PROGRESS_NOTIFICATION_ROUTE = 'progress_screen';
export const SOURCE_COMMENT_ROUTE = 'comment_screen';
export const FOLLOWERS_NOTIFICATION_ROUTE = 'followers_screen';
export const FOLLOWINGS_NOTIFICATION_ROUTE = 'followings_screen';
export const FOLLOWED_HASHTAGS_ROUTE = 'followed_hashtags_screen';
export const SOURCE_REACTIONS_ROUTE = 'reactions_drawer';
export const COLLECTION_NOTIFICATION_ROUTE = 'collection_screen';

const matches = (route: string) => (value: unknown) => value === route;

export const matchSignupNotification = matches(SIGNUP_NOTIFICATION_ROUTE);
export const matchOnboardingNotification = matches(ONBOARDING_NOTIFICATION_ROUTE);
export const matchSettingsNotification = matches(SETTINGS_NOTIFICATION_ROUTE);
export const matchPreferencesNotification = matches(PREFERENCES_NOTIFICATION_ROUTE);
export const matchHomeNotification = matches(HOME_NOTIFICATION_ROUTE);
export const matchProfileNotification = matches(PROFILE_NOTIFICATION_ROUTE);

/** What the share sheet of a notification shares; so far that never depends on its tracking id. */
export const getCustomShareEntityByTrackingId = (_trackingId: string | null | undefined, fallback = 'user') => fallback;
