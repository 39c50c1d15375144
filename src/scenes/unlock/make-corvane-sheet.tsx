import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useStyles } from '@/ui/use-styles';

const { makeYourCorvane, description } = PAGES_STRINGS['bv.StoryPage'].unlockCharacterScene;

/** Tells what a Corvane is. Only its button leads on. */
export function MakeCorvaneSheet({ ref, onPress }: { ref: Ref<BottomSheet>; onPress: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <SceneSheet ref={ref} index={-1} snapPoints={['60%']} backgroundStyle={styles.background}>
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <CorvaneText type="heading-24-semi-bold" role="heading" style={styles.text}>
          {makeYourCorvane}
        </CorvaneText>
        <CorvaneText type="body-16-regular" style={styles.text}>
          {description.part1}
        </CorvaneText>
        <CorvaneText type="body-16-regular" style={styles.text}>
          {description.part2}
          <CorvaneText type="body-16-semi-bold">{description.part3}</CorvaneText>
          {description.part4}
        </CorvaneText>
        <CorvaneText type="body-16-regular" style={styles.text}>
          {description.part5}
        </CorvaneText>
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <PrimaryButton colorScheme="light" text={ACTIONS_STRINGS.makeCorvane} onPress={onPress} />
      </View>
    </SceneSheet>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    background: {
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: commonColor.light.surfaces.background,
    },
    content: { gap: spacing.s, paddingTop: 40, paddingHorizontal: spacing.xxl },
    text: { textAlign: 'left', color: commonColor.light.text.primary },
    footer: { alignItems: 'center', paddingTop: spacing.s, paddingBottom: getPageBottomPadding(insets.bottom) },
  });
