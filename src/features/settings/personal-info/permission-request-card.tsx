/*
 * Draws a card with an illustration, a title, a subtitle and a button that opens the app's
 * settings. It holds no state: the parent mounts and unmounts it, and the two keyframes animate
 * those moments. Colours follow the current colour scheme.
 */
import { openAppSettings } from '@corvane/platform/open-address';
import { StyleSheet, View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { HoldPhoneIllustration } from '@/artwork/drawings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

/**
 * The two poses serve both keyframes in opposite order, so the card leaves by the way it came: it
 * drops 50 points while fading in, and rises 50 while fading out.
 */
const ABOVE = { opacity: 0, transform: [{ translateY: -50 }] };
const IN_PLACE = { opacity: 1, transform: [{ translateY: 0 }] };
/**
 * Built once at module level, as nothing in them depends on props or the colour scheme.
 */
const entering = new Keyframe({ 0: ABOVE, 100: IN_PLACE });
const exiting = new Keyframe({ 0: IN_PLACE, 100: ABOVE });

const TEXTS = COMMON_STRINGS.permissionAndroid.gallery;

/** Says why the photo library stayed closed, and leads to the setting that opens it. */
export function PermissionRequestCard() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { text } = commonColor[colorScheme];
  // Text and background colours are swapped, so the chip stands out as a filled button on the
  // card.
  const chip = { backgroundColor: text.primary, borderColor: text.primary, textColor: text.inverted };
  return (
    <Animated.View entering={entering} exiting={exiting} style={styles.card}>
      <View style={styles.row}>
        <HoldPhoneIllustration colorScheme={colorScheme} />
        <View style={styles.texts}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.text}>
            {TEXTS.title}
          </CorvaneText>
          <CorvaneText style={styles.text}>{TEXTS.subtitle}</CorvaneText>
        </View>
      </View>
      <CorvaneChip title={TEXTS.actionButton} inactiveColors={chip} onPress={() => void openAppSettings()} />
    </Animated.View>
  );
}

/**
 * The texts take the width that the illustration leaves over, so long lines wrap inside the card.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: {
      width: '90%',
      alignSelf: 'center',
      alignItems: 'center',
      gap: spacing.s,
      marginTop: -spacing.xs,
      marginBottom: spacing.m,
      padding: spacing.m,
      borderRadius: borderRadius.medium,
      backgroundColor: surfaces.top,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    texts: { flex: 1 },
    text: { color: text.primary },
  });
};
