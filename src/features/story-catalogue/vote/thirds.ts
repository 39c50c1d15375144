import { screenWidth } from '@/foundation/constants';

/** Three candidates stand side by side. */
export const THIRD = screenWidth / 3;

/** Left, middle, right. Whoever is more than three stands with the last of them. */
export const getLeftOfThird = (index: number) => Math.min(index, 2) * THIRD;

/** Moves a portrait as wide as the screen until its figure stands in its third. */
export const shiftIntoThird = (index: number) => getLeftOfThird(index) - THIRD;
