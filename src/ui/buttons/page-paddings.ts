import { getWindowSize } from '@corvane/platform/window-size';

import { screenWidth, STATUS_BAR_HEIGHT } from '@/foundation/constants';

export const PRIMARY_BUTTON_HEIGHT = 54;

/** What pages leave free above their content. */
export const PAGE_TOP_PADDING = STATUS_BAR_HEIGHT;

export const getPageBottomPadding = (bottomInset: number) => bottomInset + 16;

/** The room that a page keeps free under its content for a primary button at its foot. */
export const getPageBottomPaddingAndButtonHeight = (bottomInset: number) =>
  getPageBottomPadding(bottomInset) + PRIMARY_BUTTON_HEIGHT;

const LONGEST_LABEL = 190;

/** On both sides of a button that stays short. A narrow screen leaves less, so that the label stays whole. */
export const SHORT_BUTTON_MARGIN = Math.min(100, (screenWidth - LONGEST_LABEL) / 2);

export type ScreenSizeType = 'small' | 'medium' | 'large';

export function getScreenSizeType({ width, height }: { width: number; height: number }): ScreenSizeType {
  if (width <= 379 && height <= 680) return 'small';
  return width < 768 ? 'medium' : 'large';
}

/** As the window was at the start; a later resize changes nothing. */
export const SCREEN_DIMENSION_SIZE_TYPE = getScreenSizeType(getWindowSize());
