import { hexToRgba } from '@/foundation/color-functions';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';

/** Both from clear to solid. */
export const GRADIENT_COLORS = [hexToRgba(allColors.gray[100], 0), allColors.gray[100]] as const;
export const GRADIENT_COLORS_FADE_BUTTON = [
  hexToRgba(commonColor.black, 0),
  hexToRgba(commonColor.black, 0.9),
  commonColor.black,
] as const;
