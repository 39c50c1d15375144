import { screenWidth } from '@/foundation/constants';

const LONGEST_LABEL = 190;

/** On both sides of a slide's button. A narrow screen leaves less, so that the label stays whole. */
export const SHORT_BUTTON_MARGIN = Math.min(100, (screenWidth - LONGEST_LABEL) / 2);
