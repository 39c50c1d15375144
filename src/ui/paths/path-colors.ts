import { getPathNodeColorPalette, type PathColorName } from '@/theme/palettes';

const COLOR_NAMES = ['Bronze', 'Blue', 'Lavender', 'Amber', 'Mustard'] as const satisfies PathColorName[];
const CHOSEN: Record<number, (typeof COLOR_NAMES)[number]> = { 2: 'Blue', 3: 'Bronze', 4: 'Amber', 5: 'Lavender' };

/** The colour of a path as a whole. On its page each story has a colour of its own. */
export const getColorNameForPath = (pathId: number) => CHOSEN[pathId] ?? COLOR_NAMES[pathId % COLOR_NAMES.length];

/** A light one and a dark one. */
export function getCardColorForPath(pathId: number): [string, string] {
  const palette = getPathNodeColorPalette(getColorNameForPath(pathId), 'completed');
  return [palette[400], palette[900]];
}
