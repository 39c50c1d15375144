import {
  LinkedTowersAmberSvg,
  LinkedTowersBlueSvg,
  LinkedTowersBronzeSvg,
  LinkedTowersLavenderSvg,
  LinkedTowersMustardSvg,
} from '@/artwork/drawings';

/** The colours of paths. */
export const LinkedTowersByColor = {
  Bronze: 'Bronze',
  Amber: 'Amber',
  Mustard: 'Mustard',
  Lavender: 'Lavender',
  Blue: 'Blue',
} as const;
export type LinkedTowersByColor = keyof typeof LinkedTowersByColor;

/** Two towers on a road, for a path that nobody has walked yet. */
export const LINKED_TOWERS_BY_COLOR_MAP = {
  Bronze: LinkedTowersBronzeSvg,
  Amber: LinkedTowersAmberSvg,
  Mustard: LinkedTowersMustardSvg,
  Lavender: LinkedTowersLavenderSvg,
  Blue: LinkedTowersBlueSvg,
} satisfies Record<LinkedTowersByColor, unknown>;
