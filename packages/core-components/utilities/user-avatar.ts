import { type ColorRamp, paletteNames, palettes } from '../tokens/palettes';

/** Of the first two words, however they are joined. */
export function getUsernameInitials(username: string | null | undefined) {
  const words = (username ?? '').split(/[\s._-]+/).filter(Boolean);
  const initials = words.slice(0, 2).map((word) => String.fromCodePoint(word.codePointAt(0) ?? 0));
  return initials.join('').toUpperCase() || '?';
}

const ramps: ColorRamp[] = paletteNames.filter((name) => name !== 'Gray').map((name) => palettes[name]);

/** Always the same for a name; grey without one. */
export function getUsernameAvatarBackground(username: string | null | undefined) {
  const name = username?.trim();
  if (!name) return palettes.Gray[300];
  let sum = 0;
  for (let index = 0; index < name.length; index += 1) sum += name.charCodeAt(index);
  return ramps[sum % ramps.length][300];
}
