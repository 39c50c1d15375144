import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';
import { SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';

/** Two cards stand side by side. */
export const QUIZ_CHARACTER_PICKER_CARD_WIDTH = (SCREEN_DIMENSIONS_CONTROLLER.width - 2 * spacing.xxxl - spacing.m) / 2;

export const QUIZ_CHARACTER_PICKER_CARD_HEIGHT =
  QUIZ_CHARACTER_PICKER_CARD_WIDTH * (SCREEN_DIMENSION_SIZE_TYPE === 'small' ? 1 : 1.33);

/** On the narrowest phones a long name would break within a word. */
const isNarrow = QUIZ_CHARACTER_PICKER_CARD_WIDTH < 140;
export const NAME_TYPE: CorvaneTextType = isNarrow ? 'subtext-14-semi-bold' : 'heading-16-semi-bold';
export const NAME_MARGIN = isNarrow ? spacing.xs : spacing.m;
