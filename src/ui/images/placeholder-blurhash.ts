import { DEFAULT_BLUR_HASH } from '@/foundation/constants';
import type { ColorScheme } from '@/theme/common-color';

export const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** The picture's own, or the default where there is none or a broken one, at which a browser's decoder throws. */
export const getPlaceholderBlurhash = (blurhash: string | null | undefined, colorScheme: ColorScheme) =>
  blurhash && isWhole(blurhash) ? blurhash : DEFAULT_BLUR_HASH[colorScheme];

/** The first digit tells into how many columns and rows the picture was divided. */
function isWhole(blurhash: string) {
  const size = DIGITS.indexOf(blurhash[0]);
  const columns = (size % 9) + 1;
  const rows = Math.floor(size / 9) + 1;
  return size >= 0 && blurhash.length === 4 + 2 * columns * rows;
}
