import { LinearGradient } from 'expo-linear-gradient';
import { Platform, StyleSheet, View } from 'react-native';

import { INVITE_FRIENDS_DRAWER_IMAGE_URI, screenWidth } from '@/foundation/constants';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { ALERT_PRIMARY_BUTTON_WIDTH } from '@/ui/templates/alert/alert-layout';
import { AlertTemplate } from '@/ui/templates/alert/alert-template';
import { useStyles } from '@/ui/use-styles';

const TEXTS = PAGES_STRINGS['bv.InviteFriendsAlertPage'];

/** Asks the reader to bring friends. Its button does nothing yet: what an invitation sends is still open. */
export function InviteFriendsAlertPage() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { surface } = commonColor[colorScheme].surfaces;
  const line = {
    type: 'heading-32-regular',
    numberOfLines: 1,
    adjustsFontSizeToFit: true,
    style: styles.title,
  } as const;
  return (
    <AlertTemplate
      removeHeaderPadding
      gradientComponent={
        <LinearGradient
          colors={[surface, surface, hexToRgba(surface, 0)]}
          locations={[0, 0.5, 1]}
          style={styles.fade}
        />
      }
      header={
        <>
          <DialogTitle {...line}>{TEXTS.title}</DialogTitle>
          <CorvaneText {...line}>{TEXTS.subtitle}</CorvaneText>
        </>
      }
      footer={
        <View style={styles.button}>
          <PrimaryButton widthType="auto" text={TEXTS.inviteFriends} onPress={EMPTY_FUNCTION} />
        </View>
      }
    >
      <ImageWrapper source={INVITE_FRIENDS_DRAWER_IMAGE_URI} contentFit="contain" style={styles.picture} />
      <CorvaneText type="body-16-regular" {...TWO_LINES} style={styles.text}>
        {TEXTS.footerText}
      </CorvaneText>
    </AlertTemplate>
  );
}

/** A browser would cut off what it can't shrink. */
const TWO_LINES = Platform.OS === 'web' ? undefined : { numberOfLines: 2, adjustsFontSizeToFit: true };

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    title: { width: '100%', textAlign: 'center', color: text.primary },
    picture: { width: '100%', height: screenWidth - 176 },
    text: { marginTop: spacing.l, textAlign: 'center', color: text.secondary },
    button: { width: ALERT_PRIMARY_BUTTON_WIDTH },
  });
};
