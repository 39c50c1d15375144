import type { StoryColorName } from './path-grid-nodes';

/** How a path ends while more stories are on their way. */
export const COMING_SOON_IMAGES: Record<StoryColorName, number> = {
  Bronze: require('../../../../assets/assets/path/coming-soon-path-mahogany.webp'),
  Amber: require('../../../../assets/assets/path/coming-soon-path-amber.webp'),
  Mustard: require('../../../../assets/assets/path/coming-soon-path-mustard.webp'),
  Lavender: require('../../../../assets/assets/path/coming-soon-path-violet.webp'),
  Blue: require('../../../../assets/assets/path/coming-soon-path-azure.webp'),
};

export const TREES: Record<StoryColorName, number> = {
  Bronze: require('../../../../assets/assets/path/background-trees-bronze.webp'),
  Amber: require('../../../../assets/assets/path/background-trees-amber.webp'),
  Mustard: require('../../../../assets/assets/path/background-trees-mustard.webp'),
  Lavender: require('../../../../assets/assets/path/background-trees-lavender.webp'),
  Blue: require('../../../../assets/assets/path/background-trees-blue.webp'),
};
