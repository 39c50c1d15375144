import { Image, type ImageProps } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { FlameLogoSvg } from '../../pictures/drawings/brand/flame-logo-svg';
import { APPS } from '../../cross-app/apps';
import { useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { palettes } from '../../tokens/palettes';
import { CoreText } from '../core-text';
import { ChevronRightIcon } from '../icons/sized-icons';
import { createCoreHomeFeatureBannerStyles } from './core-home-feature-banner-styles';

const MAKER_LOGO = require('../../assets/logos/quillotta-logo.png');
const appAccents: Partial<Record<string, ColorValue>> = {
  [APPS.BRENVIK]: palettes.Coral[600],
  [APPS.CORVANE]: palettes.Vevudir[600],
  [APPS.SARNOTH]: palettes.Emerald[600],
};

type CoreHomeFeatureBannerProps = {
  label?: string;
  showFlame?: boolean;
  ctaLabel?: string;
  /** What stands between asterisks is drawn in the accent colour. */
  title: string;
  subtitle?: string;
  /** A bare text is an address. */
  image?: ImageProps['source'];
  /** The running app's own when absent. */
  accentColor?: ColorValue | null;
  onPress?: () => void;
  /** For the box around the card. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The promotion at the top of a home feed. The whole card is one button. */
export const CoreHomeFeatureBanner = memo(function CoreHomeFeatureBanner({
  label = 'Hot right now',
  showFlame = true,
  ctaLabel = 'Explore the collection',
  title,
  subtitle,
  image,
  accentColor,
  onPress,
  style,
  testID,
}: CoreHomeFeatureBannerProps) {
  const { styles, palette } = useStyles(createCoreHomeFeatureBannerStyles);
  const { appCode = '' } = useCoreConfig();
  const accent = accentColor ?? appAccents[appCode] ?? palette[500];

  return (
    <Animated.View entering={fadeIn} style={style}>
      <Pressable role="button" testID={testID} onPress={onPress} style={styles.card}>
        {!!image && <Image source={image} contentFit="cover" style={StyleSheet.absoluteFill} accessibilityLabel="" />}
        <LinearGradient
          colors={['transparent', 'rgba(0, 0, 0, 0.85)']}
          locations={[0.35, 1]}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.pill}>
          {showFlame && <FlameLogoSvg />}
          <CoreText variant="label/11-semibold" style={styles.text}>
            {label}
          </CoreText>
        </View>
        <View style={styles.bottomRow}>
          <View style={styles.texts}>
            <CoreText variant="heading/20-bold" style={styles.text}>
              {renderBannerTitle(title, accent)}
            </CoreText>
            {!!subtitle && (
              <CoreText variant="body/16-regular" style={styles.text}>
                {subtitle}
              </CoreText>
            )}
            <View style={styles.ctaRow}>
              <CoreText variant="heading/14-semibold" style={styles.text}>
                {ctaLabel}
              </CoreText>
              <ChevronRightIcon size={14} color={palettes.white} />
            </View>
          </View>
          <Image source={MAKER_LOGO} contentFit="contain" style={styles.makerLogo} accessibilityLabel="" />
        </View>
      </Pressable>
    </Animated.View>
  );
});
CoreHomeFeatureBanner.displayName = 'CoreHomeFeatureBanner';

const fadeIn = FadeIn.duration(400);

const renderBannerTitle = (title: string, accent: ColorValue) =>
  title.split('*').map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      <CoreText key={index} style={{ color: accent }}>
        {piece}
      </CoreText>
    ),
  );
