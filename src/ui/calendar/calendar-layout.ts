import { screenWidth } from '@/foundation/utilities';

/** Beyond it, the runs of days would come apart. */
const WIDEST_SCREEN = 430;

export const CALENDAR_WIDTH = Math.min(screenWidth, WIDEST_SCREEN) - 32;
/** Where the first column begins. */
export const DEFAULT_MARGIN = -8;
export const CELL_HEIGHT = 36;
/** The width from which the ends of runs are placed. */
export const CELL_OFFSET = 42;
