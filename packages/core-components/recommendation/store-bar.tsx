/*
 * Pins a light card near the lower edge of its parent: the other app's icon and store title, a row
 * of stars and a button. Texts and colours come from the variant, though the caller may replace
 * the button's colour and label. The card is placed absolutely and so pushes nothing aside; it
 * reports its measured height instead, for the parent to keep its content clear.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { ElevatedButton } from '../components/buttons/elevated-button';
import { CoreText } from '../components/core-text';
import { CoreStarFullIcon } from '../components/icons/core-icons';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { palettes } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import type { CrossAppVariant } from './cross-app-variants';
import { barColors } from './recommendation-look';

type StoreBarProps = {
  variant: CrossAppVariant;
  /**
   * The app that the user is in now, not the one that the bar leads to.
   */
  currentAppName: string;
  /**
   * Of the button. The variant's own accent where it's left out.
   */
  accentColor?: string;
  /**
   * Only a missing label falls back to the app's name; an empty one would leave the button blank.
   */
  ctaLabel?: string;
  onCtaPress: () => void;
  /**
   * Runs after the first layout and again whenever the layout changes. The height is that of the
   * card alone: the gap below it, the bottom inset plus `spacing-8`, has to be added by whoever
   * reserves room.
   */
  onHeightChange: (height: number) => void;
};

/** The way to the other app, as a store would show it. It stays above the page's lower edge. */
export function StoreBar({
  variant: { name, accent, appIcon, storeTitle },
  currentAppName,
  accentColor = accent,
  ctaLabel = `View in ${name}`,
  onCtaPress,
  onHeightChange,
}: StoreBarProps) {
  const { styles } = useStyles(createStoreBarStyles);
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}>
      <View style={styles.row}>
        <Image source={appIcon} accessibilityLabel="" style={styles.icon} />
        <View style={styles.texts}>
          <CoreText variant="heading/16-semibold" style={styles.title}>
            {storeTitle}
          </CoreText>
          <CoreText variant="body/12-regular" style={styles.makers}>
            {`From the creators of ${currentAppName}`}
          </CoreText>
          <View style={styles.stars}>
            {STARS.map((star) => (
              <CoreStarFullIcon key={star} size={12} fill={palettes.Mustard[400]} />
            ))}
          </View>
        </View>
      </View>
      <ElevatedButton
        isFullWidth
        textVariant="cta/18-extrabold"
        containerStyle={{ backgroundColor: accentColor }}
        shadowColor={barColors.shadow.dark}
        textStyle={styles.ctaLabel}
        onPress={onCtaPress}
      >
        {ctaLabel}
      </ElevatedButton>
    </View>
  );
}

/**
 * Only their number counts, and the values serve as keys. The row is the same for each variant.
 */
const STARS = [1, 2, 3, 4, 5];

/**
 * A function of the insets because the gap below the bar depends on the phone: with a bottom inset
 * of 34 the bar ends `spacing-8` above that, and with none it still keeps `spacing-8` from the
 * edge.
 */
export const createStoreBarStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      right: spacing['spacing-24'],
      bottom: insets.bottom + spacing['spacing-8'],
      left: spacing['spacing-24'],
      gap: spacing['spacing-12'],
      padding: spacing['spacing-16'],
      borderTopLeftRadius: radius['radius-rounded'],
      borderTopRightRadius: radius['radius-rounded'],
      borderBottomLeftRadius: radius['radius-extra-rounded'],
      borderBottomRightRadius: radius['radius-extra-rounded'],
      backgroundColor: barColors.surface.top,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-12'] },
    icon: { width: 64, height: 64, borderRadius: 16 },
    texts: { flex: 1 },
    title: { color: barColors.text.primary },
    makers: { color: barColors.text.secondary },
    stars: { flexDirection: 'row', gap: 2 },
    ctaLabel: { color: palettes.white },
  });
