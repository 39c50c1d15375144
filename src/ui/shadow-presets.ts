import { Platform, type ViewStyle } from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';

const isDark = (colorScheme: ColorScheme) => colorScheme.includes('dark');

export const shadowContainerDark = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.2,
  shadowRadius: 2.62,
  elevation: 4,
} satisfies ViewStyle;

export const shadowContainerLight = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.1,
  shadowRadius: 1.41,
  elevation: 2,
} satisfies ViewStyle;

/** The shadow of bars that float over content, and the look of what stands in for content that loads. */
export const styles = (colorScheme: ColorScheme) => ({
  shadowContainer: isDark(colorScheme) ? shadowContainerDark : shadowContainerLight,
  loadingPlaceholder: {
    backgroundColor: commonColor[colorScheme].surfaces.background,
    opacity: isDark(colorScheme) ? 0.1 : 1,
  },
});

export const getDefaultButtonShadow = ({ colorScheme }: { colorScheme: ColorScheme }) =>
  ({
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: isDark(colorScheme) ? 0.3 : 0.15,
    shadowRadius: 4,
    elevation: 2,
  }) satisfies ViewStyle;

/** A dark glow along the content's own edge: only iOS draws a view's shadow round its content. */
export const CONTENT_GLOW = Platform.select<object>({
  ios: { shadowColor: '#000000', shadowOpacity: 0.7, shadowRadius: 4, shadowOffset: { width: 0, height: 0 } },
  default: { filter: 'drop-shadow(0px 0px 4px rgba(0, 0, 0, 0.7))' },
});
