import { PAGES_STRINGS } from '@/texts/pages-strings';

import { AGE_OPTIONS } from './content/age-options';
import { MAIN_FOCUS_OPTIONS } from './content/setup-constants';
import type { RowCardOption } from './onboarding-full-row-cards';
import type { LargeCardOption } from './onboarding-large-cards';

const { options } = PAGES_STRINGS['bv.SetupWithLikesPage'].age;

export const AGE_ROWS: RowCardOption[] = AGE_OPTIONS.map((value) => ({ value, title: options[value] }));

export const MAIN_FOCUS_CARDS: LargeCardOption[] = Object.entries(MAIN_FOCUS_OPTIONS).map(
  ([value, { title, imageSvg: image }]) => ({ value, title, image }),
);
