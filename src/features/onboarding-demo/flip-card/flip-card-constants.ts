/** In milliseconds. */
export const FLIP_CARD_ANIMATION_DURATION = 750;
/** How much of a flip the card spends turning; before and after, it is lifted and set down. */
export const FLIP_CARD_ANIMATION_PERCENTAGE = 0.45;
export const FLIP_CARD_ANIMATION_PERSPECTIVE = 1000;
/** Of the lifted card. */
export const FLIP_CARD_ANIMATION_SCALE = 1.05;
/** In degrees, half-way through the turn. */
export const FLIP_CARD_ANIMATION_ROTATE_Z = -15;
