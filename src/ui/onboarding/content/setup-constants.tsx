import type { ReactElement } from 'react';

import {
  IllustrationDevelopReadingHabit,
  IllustrationOvercomeInformationOverload,
  IllustrationReplaceSocialMedia,
  IllustrationWorkPersonalGrowth,
} from '@/artwork/drawings';

export { AGE_OPTIONS } from './age-options';

export type MainFocusOption =
  'replace-social-media' | 'dive-into-exciting-history' | 'discover-new-ideas' | 'work-on-personal-growth';

export const MAIN_FOCUS_OPTIONS: Record<MainFocusOption, { title: string; imageSvg: ReactElement }> = {
  'replace-social-media': { title: 'Replace social media', imageSvg: <IllustrationReplaceSocialMedia /> },
  'dive-into-exciting-history': { title: 'Dive into exciting history', imageSvg: <IllustrationDevelopReadingHabit /> },
  'discover-new-ideas': { title: 'Discover new ideas', imageSvg: <IllustrationOvercomeInformationOverload /> },
  'work-on-personal-growth': { title: 'Work on personal growth', imageSvg: <IllustrationWorkPersonalGrowth /> },
};

/** How a title comes in. */
export const TITLE_ANIMATION = {
  from: { opacity: 0, translateY: 32 },
  animate: { opacity: 1, translateY: 0 },
  delay: 150,
};

/** A lower screen counts as a medium one. */
export const SETUP_SCREEN_LIMIT = 800;

/** No hour has been chosen yet. */
export const SELECTED_HOUR_INDEX_DEFAULT_BACKGROUND = -1;
