import { ACCOUNT_DELETION_TEXTS } from './pages/account-deletion';
import { DEVELOPER_MENU_TEXTS } from './pages/developer-menu';
import { FEEDBACK_TEXTS } from './pages/feedback';
import { HIGHLIGHTS_TEXTS } from './pages/highlights';
import { MAIN_SCREEN_TEXTS } from './pages/main-screen';
import { NOTIFICATION_TEXTS } from './pages/notifications';
import { ONBOARDING_TEXTS } from './pages/onboarding';
import { PASSWORD_TEXTS } from './pages/password';
import { PERMISSION_TEXTS } from './pages/permissions';
import { PHONE_NUMBER_TEXTS } from './pages/phone-number';
import { PROFILE_TEXTS } from './pages/profiles';
import { SAVED_CONTENT_TEXTS } from './pages/saved-content';
import { SETTINGS_TEXTS } from './pages/settings';
import { SIGN_IN_TEXTS } from './pages/sign-in';
import { STORY_PLAYER_TEXTS } from './pages/story-player';
import { STORY_RATING_TEXTS } from './pages/story-rating';
import { STREAK_TEXTS } from './pages/streaks';

/** The texts of each page under its page name; some records belong to a scene or drawer that is no page of its own. */
export const PAGES_STRINGS = {
  ...STORY_PLAYER_TEXTS,
  ...STORY_RATING_TEXTS,
  ...MAIN_SCREEN_TEXTS,
  ...HIGHLIGHTS_TEXTS,
  ...STREAK_TEXTS,
  ...NOTIFICATION_TEXTS,
  ...ONBOARDING_TEXTS,
  ...SIGN_IN_TEXTS,
  ...SETTINGS_TEXTS,
  ...PHONE_NUMBER_TEXTS,
  ...PASSWORD_TEXTS,
  ...ACCOUNT_DELETION_TEXTS,
  ...PROFILE_TEXTS,
  ...FEEDBACK_TEXTS,
  ...PERMISSION_TEXTS,
  ...SAVED_CONTENT_TEXTS,
  ...DEVELOPER_MENU_TEXTS,
};
