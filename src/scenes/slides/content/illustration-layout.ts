import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

import { PROGRESS_BAR_CONTAINER_HEIGHT } from '@/scenes/shared/scene-layout';

// As the screen was at the start. Animations are drawn for these proportions.
const { width, height: screenHeight } = SCREEN_DIMENSIONS_CONTROLLER;
const IMAGE_SLIDE_ILLUSTRATION_SIZE = { width, height: 1.5 * width };

/** Bands of the picture that hold nothing important. */
export const IMAGE_SLIDE_ILLUSTRATION_SAFE_AREA = {
  top: 0.266 * IMAGE_SLIDE_ILLUSTRATION_SIZE.height,
  bottom: 0.066 * IMAGE_SLIDE_ILLUSTRATION_SIZE.height,
};
const IMAGE_SLIDE_ILLUSTRATION_EXTRA_MARGIN_FOR_PROGRESS_BAR = PROGRESS_BAR_CONTAINER_HEIGHT - 24;

/** The picture begins above the screen, so that its subject stands right under the progress bar. */
export const IMAGE_SLIDE_ILLUSTRATION_TOP_POSITION =
  IMAGE_SLIDE_ILLUSTRATION_EXTRA_MARGIN_FOR_PROGRESS_BAR - IMAGE_SLIDE_ILLUSTRATION_SAFE_AREA.top;

/** Where the page under the picture begins; its rounded corners lie over the picture's lower band. */
export const IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP =
  IMAGE_SLIDE_ILLUSTRATION_SIZE.height +
  IMAGE_SLIDE_ILLUSTRATION_TOP_POSITION -
  IMAGE_SLIDE_ILLUSTRATION_SAFE_AREA.bottom;
export const PAGE_CORNER_RADIUS = 16;

export const SHEET_SLIDE_CONTENT_MIN_HEIGHT = screenHeight - IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP - PAGE_CORNER_RADIUS;
/** What the text takes at first, and what the reader can pull it up to. */
export const SHEET_HEIGHTS = { initialMax: 0.53 * screenHeight, full: 0.85 * screenHeight };
