/*
 * Supplies the content and the buttons of the review scene, which TrustPilotReviewPage shows after
 * a high rating. The two halves are mounted separately, one in the card's body and one in its
 * footer, and share only the strings and the style sheet. The content reports its own appearance,
 * while the buttons merely call back and leave the logging and closing to the page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { TrustpilotLogo } from '@/artwork/drawings';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { getDefaultButtonShadow } from '@/ui/shadow-presets';
import { ALERT_PRIMARY_BUTTON_WIDTH } from '@/ui/templates/alert/alert-layout';
import { useStyles } from '@/ui/use-styles';

/**
 * Read once, when the module loads. `title` is the heading of the content, not to be confused with
 * `styles.title`, which also styles the words on the buttons.
 */
const { title, section1, buttons } = PAGES_STRINGS['bv.TrustPilotReviewPage'];

export function TrustPilotReviewContent() {
  const { styles } = useStyles(createStyleSheet);
  // With no dependencies it runs on mounting. The page mounts this component only when the scene
  // turns to the review, so the event marks that moment and not the opening of the alert.
  useEffect(() => Analytics.logEvent(Events.trustPilotReview.trustPilotReviewPageHasAppeared, {}, ['amplitude']), []);
  // The bold words are nested inside the paragraph's text, so they run on in the same line instead
  // of starting a block of their own.
  return (
    <View style={styles.content}>
      <DialogTitle type="heading-24-semi-bold" style={styles.title}>
        {title}
      </DialogTitle>
      <CorvaneText type="body-16-regular" style={styles.paragraph}>
        {section1.subtitle}
        <CorvaneText type="body-16-semi-bold" style={styles.emphasis}>
          {section1.subtitleBold}
        </CorvaneText>
      </CorvaneText>
    </View>
  );
}

/**
 * Both are required, unlike the callbacks of RateAppFooter, because both buttons are drawn in
 * every case.
 */
type TrustPilotReviewFooterProps = { onSharePress: () => void; onLaterPress: () => void };

export function TrustPilotReviewFooter({ onSharePress, onLaterPress }: TrustPilotReviewFooterProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  // `primary` is also the accessibility label of the main button, so its name is that text alone,
  // without the line about the site and the logo.
  const { primary, site, secondary } = buttons.shareExperience;
  return (
    <View style={styles.footer}>
      <PressableScale accessibilityLabel={primary} onPress={onSharePress} style={[styles.button, styles.mainButton]}>
        <CorvaneText type="heading-18-bold" style={styles.title}>
          {primary}
        </CorvaneText>
        <View style={styles.site}>
          <CorvaneText type="subtext-12-regular" style={styles.title}>
            {site}
          </CorvaneText>
          <TrustpilotLogo fill={commonColor[colorScheme].text.primary} />
        </View>
      </PressableScale>
      <PressableScale onPress={onLaterPress} style={[styles.button, styles.otherButton]}>
        <CorvaneText type="body-16-regular" style={styles.title}>
          {secondary}
        </CorvaneText>
      </PressableScale>
    </View>
  );
}

/**
 * Depends on the colour scheme, so it is a function for `useStyles` rather than a fixed sheet.
 * Both buttons start from `button`, which gives them the same width, corners and background; the
 * main one adds a thicker border and a shadow, the other a thin, muted border.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  // Scaled along with the reader's font setting, since a fixed 23 would crowd enlarged letters.
  // The paragraph and its bold part take the same value, so that the lines keep an even distance.
  const lineHeight = scaleToFontSettings(23);
  return StyleSheet.create({
    content: {
      gap: spacing.s,
      paddingHorizontal: spacing.xl,
      borderRadius: 20,
      backgroundColor: surfaces.surface,
    },
    title: { textAlign: 'center', color: text.primary },
    paragraph: { textAlign: 'center', lineHeight, color: text.secondary },
    emphasis: { lineHeight, color: text.primary },
    footer: { alignItems: 'center', gap: spacing.s },
    button: {
      width: ALERT_PRIMARY_BUTTON_WIDTH,
      alignItems: 'center',
      borderRadius: borderRadius.small,
      backgroundColor: surfaces.surface,
    },
    mainButton: {
      gap: spacing.xxs,
      paddingVertical: spacing.s,
      borderWidth: 2,
      borderColor: text.primary,
      ...getDefaultButtonShadow({ colorScheme }),
    },
    otherButton: { paddingVertical: spacing.xs, borderWidth: 1, borderColor: text.disabled },
    site: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  });
};
