import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

import { useSlidesSceneContext } from './slides-scene-context';

/** A kind that this version of the app doesn't know yet must not end the chapter. */
export function UnknownSlide() {
  const { styles } = useStyles(createStyleSheet);
  const { globalGoToNext } = useSlidesSceneContext();
  return (
    <View style={styles.slide}>
      <PrimaryButton text={ACTIONS_STRINGS.continue} onPress={() => globalGoToNext()} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    slide: {
      flex: 1,
      justifyContent: 'flex-end',
      alignItems: 'center',
      paddingBottom: getPageBottomPadding(bottom),
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
  });
