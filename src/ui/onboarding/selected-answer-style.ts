import { allColors } from '@/theme/all-colors';
import type { ColorScheme } from '@/theme/common-color';

/** How a chosen card, row or field stands out. */
export const getSelectedAnswerStyle = (colorScheme: ColorScheme, ramp = allColors.honeyOrange) => ({
  borderColor: ramp[500],
  backgroundColor: ramp[colorScheme === 'light' ? 50 : 700],
});
