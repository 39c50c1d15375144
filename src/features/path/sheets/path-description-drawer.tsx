import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { LightHtmlText } from '@/ui/html/light-html-text';
import { useStyles } from '@/ui/use-styles';

import { PathSheet } from './path-sheet';
import { useBounceAnimation } from './use-bounce-animation';

type PathDescriptionDrawerProps = { description: string; onClose: () => void };

/** The whole text of which the overview shows the beginning. */
export function PathDescriptionDrawer({ description, onClose }: PathDescriptionDrawerProps) {
  const { styles } = useStyles(createStyleSheet);
  const bounceStyle = useBounceAnimation();
  return (
    <PathSheet
      snapPoints={[0.5 * SCREEN_DIMENSIONS_CONTROLLER.height]}
      backgroundColor={commonColor.white}
      layerStyle={bounceStyle}
      onClose={onClose}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <LightHtmlText htmlString={description} color={commonColor.black} lineHeight={22} />
      </BottomSheetScrollView>
    </PathSheet>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    content: {
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.xl,
      paddingBottom: getPageBottomPaddingAndButtonHeight(bottom),
    },
  });
