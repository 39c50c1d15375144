import { allColors } from '@/theme/all-colors';
import type { ColorScheme } from '@/theme/common-color';

const { honeyOrange } = allColors;

/** How a chosen card, row or field stands out. */
export const getSelectedAnswerStyle = (colorScheme: ColorScheme) => ({
  borderColor: honeyOrange[500],
  backgroundColor: honeyOrange[colorScheme === 'light' ? 50 : 700],
});
