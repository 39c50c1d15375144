import { openAddress } from '@corvane/platform/open-address';
import { StyleSheet, View } from 'react-native';

import { HoldPhoneIllustrationDark, HoldPhoneIllustrationLight } from '@/artwork/drawings';
import { screenHeight } from '@/foundation/constants';
import { getStoreUrl } from '@/foundation/build/installed-build';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const TEXTS = PAGES_STRINGS['bv.ForceUpdateAppPage'];

/** What the texts and the button leave of the screen. */
const ILLUSTRATION_HEIGHT = Math.max(0, Math.min(screenHeight - 470, 240));

const openStore = async () => openAddress(await getStoreUrl());

/** Takes the place of the whole app while the installed version is too old for its server. */
export function ForceUpdateAppPage() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const Illustration = colorScheme === 'light' ? HoldPhoneIllustrationLight : HoldPhoneIllustrationDark;
  return (
    <View style={styles.page}>
      <CorvaneText type="heading-24-semi-bold" style={styles.text} accessibilityRole="header">
        {TEXTS.header}
      </CorvaneText>
      <CorvaneText type="body-16-regular" style={styles.text}>
        {TEXTS.firstParagraph}
      </CorvaneText>
      <Illustration height={ILLUSTRATION_HEIGHT} />
      <CorvaneText type="body-16-regular" style={styles.text}>
        {TEXTS.secondParagraph}
      </CorvaneText>
      <PrimaryButton text={TEXTS.updateButton} onPress={openStore} colorScheme={colorScheme} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xl,
      padding: spacing.m,
      backgroundColor: surfaces.background,
    },
    text: { color: text.primary, textAlign: 'center' },
  });
};
