import { SCREEN_DIMENSIONS_CONTROLLER, screenWidth } from '@/foundation/constants';

const BUBBLE_AND_BUTTON_HEIGHT = 340;

/** Of a picture below a bubble: as wide as the screen, unless the button would then cover it. */
export const PICTURE_SIZE = Math.min(screenWidth, SCREEN_DIMENSIONS_CONTROLLER.height - BUBBLE_AND_BUTTON_HEIGHT);
