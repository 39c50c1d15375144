import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CaretLeftThickSvg } from '@/artwork/drawings';
import { SCENE_ICON } from '@/scenes/shared/scene-top-bar';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';
import { useStyles } from '@/ui/use-styles';

/** The way out of a page that begins with a picture, under a white status bar. */
export function BackOverPicture() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  useBackHandler(closePage, [closePage]);
  useStatusBarStyle('light');
  return (
    <IconButton
      colorScheme={colorScheme}
      accessibilityLabel={ACTIONS_STRINGS.back}
      onPress={closePage}
      style={styles.button}
    >
      <CaretLeftThickSvg {...SCENE_ICON} fill={commonColor.white} />
    </IconButton>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({ button: { position: 'absolute', top: insets.top + spacing.xs, left: spacing.l } });
