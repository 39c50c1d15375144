import { commonColor, type ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { APP_HOSTS } from './build/app-keys';
import { LOCAL_STATUS_BAR_HEIGHT, screenWidth } from './device/screen-sizes';

export { DAYS_COUNT, DAYS_NAMES, MONTHS_NAMES, WEEK_DAYS, WEEK_DAYS_UTC_ORDER } from './texts/calendar-names';
export {
  API_ENDPOINT,
  API_ENDPOINT_TOKEN,
  API_OAUTH_ENDPOINT,
  API_OAUTH_TOKEN,
  ENVIRONMENT_TYPE,
} from './build/environment';
export { createEmptyStoryProgress, EMPTY_BOSS_BATTLE_RESULTS, EMPTY_CHAPTER } from './placeholder-content';
export {
  LOCAL_STATUS_BAR_HEIGHT,
  SCREEN_DIMENSIONS_CONTROLLER,
  SCREEN_HEIGHT,
  screenHeight,
  screenWidth,
} from './device/screen-sizes';

export const SCREEN_HEADER_MARGIN = LOCAL_STATUS_BAR_HEIGHT;
export const STATUS_BAR_HEIGHT = LOCAL_STATUS_BAR_HEIGHT > 30 ? LOCAL_STATUS_BAR_HEIGHT - 16 : LOCAL_STATUS_BAR_HEIGHT;
export const SCREEN_HEADER_MARGIN_WITH_PADDING = LOCAL_STATUS_BAR_HEIGHT + 8;
export const STATUS_BAR_DEFAULT_PADDING = 8;

export const ROOT_HEADER_HEIGHT = 56;
export const ROOT_TOP_BAR_HEIGHT = 40;
export const TOP_BAR_BACKGROUND_HEIGHT = 244;
export const BOTTOM_BAR_HEIGHT = 50 + spacing.s;
export const SEARCH_INPUT_HEIGHT = 36;
export const DEFAULT_PADDING_FOR_LIST = 300;
export const PRIMARY_BUTTON_MIN_HEIGHT = 54;
export const PRIMARY_BUTTON_WIDTH = screenWidth - 32;
/** Of a touchable while it is pressed. */
export const ACTIVE_OPACITY = 0.65;
export const LOADING_INDICATOR_CONSTANTS = { size: 28, borderWidth: 2.5 };
export const WAVE_INDICATOR_CONSTANTS = { color: commonColor.light.success.primary, size: 13 };

/** For pictures that come without a blurhash of their own. */
export const DEFAULT_BLUR_HASH: Record<ColorScheme, string> = {
  light: 'L1Q,E+%Mt6%M_3j[fQj[j[azj[az',
  dark: 'L04xi5ayWBayoffQfQfQayfQayfQ',
  'dark-oled': 'L04xi5ayWBayoffQfQfQayfQayfQ',
};

export const LIGHT_COLOR_SCHEME = 'light';
export const DARK_COLOR_SCHEME = 'dark';

export const ROOT_TABS = ['home', 'highlights', 'battle', 'profile'] as const;
export const USER_FRIENDS_TABS = ['following', 'followers', 'suggested'] as const;
export const SETUP_NSI_SCENES = [
  'personalized-hi-mascot',
  'main-focus-mascot',
  'age-mascot',
  'choose-topics-mascot',
  'topics-selected-mascot',
  'benefit-interactive-mascot',
  'benefit-fun-mascot',
  'notification-time-question-mascot',
  'benefit-uncovering-mascot',
  'survey-coming-mascot',
] as const;
export const OLD_USERS_PROGRESSIVE_ONBOARDING_SCENES = ['reading-goal', 'streak-freezes'] as const;

/** In days. */
export const FLAME_BADGE_STREAK = 7;
export const FLAME_HIGH_STREAK = 14;
export const WILDFIRE_HIGH_STREAK = 30;

/** The preferences that the home-screen widget reads. */
export const APP_GROUP_IDENTIFIER = 'group.reridiraridu';
export const INVITE_FRIENDS_DRAWER_IMAGE_URI = `${APP_HOSTS.sisterStaticAddress}/illustrations/invite_friends_illustration.png`;
export const DEFAULT_PICTURE_NAME = 'picture.jpeg';
export const webLinkRegex = /^https?:\/\//i;
