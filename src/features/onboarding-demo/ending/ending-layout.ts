import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, PAGE_TOP_PADDING } from '@/ui/buttons/page-paddings';

/** What both closing scenes have in common. */
export const createEndingStyles = (colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    scene: {
      flex: 1,
      paddingTop: PAGE_TOP_PADDING + spacing.l,
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    footer: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      paddingHorizontal: spacing.l,
      paddingBottom: getPageBottomPadding(bottom),
    },
  });
