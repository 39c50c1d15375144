import { screenWidth } from '@/foundation/constants';
import { spacing } from '@/theme/spacing';

/** How far the home feed's rows and headings stand from the screen's sides. */
export const HOME_SCENE_STORIES_HORIZONTAL_SPACING = spacing.xxl;

const COVER_WIDTH = 0.3 * (screenWidth - 2 * HOME_SCENE_STORIES_HORIZONTAL_SPACING);

/** Of the cover beside a story's title. */
export const STORY_COVER_SIZE = { width: COVER_WIDTH, height: 1.2 * COVER_WIDTH };

export const HOME_HEADER_PADDING_TOP = spacing.s;
