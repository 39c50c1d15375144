import { ROOT_HEADER_HEIGHT, SCREEN_HEADER_MARGIN_WITH_PADDING } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';

/** Of the bar at the top of a chapter's scenes. */
export const PROGRESS_BAR_CONTAINER_HEIGHT = ROOT_HEADER_HEIGHT + SCREEN_HEADER_MARGIN_WITH_PADDING;

function fadeBackground(colorScheme: ColorScheme): readonly [string, string] {
  const { background } = commonColor[colorScheme].surfaces;
  return [background, hexToRgba(background, 0)];
}

/** The page's background, and the same without any opacity. */
export const BOTTOM_VIEW_GRADIENT_COLORS: Record<ColorScheme, readonly [string, string]> = {
  light: fadeBackground('light'),
  dark: fadeBackground('dark'),
  'dark-oled': fadeBackground('dark-oled'),
};

/** From top to bottom. */
export const MATCH_GROUND = ['#2C514D', '#193330'] as const;
