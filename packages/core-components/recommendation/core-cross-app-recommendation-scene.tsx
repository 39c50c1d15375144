import { openAddress } from '@corvane/platform/open-address';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseButton } from '../components/buttons/icon-buttons';
import { CoreText } from '../components/core-text';
import { CoreHtmlRenderer } from '../components/text/core-html-renderer';
import { STATIC_ADDRESS } from '../cross-app/static-addresses';
import { useSinglePress } from '../hooks/use-single-press';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { AppIconRow } from '../solvexa/app-icon-badge';
import { SOLVEXA_QUILLOTTA_LOGO } from '../solvexa/solvexa-programme';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { lexendTypographyWithoutFontScale } from '../tokens/typography';
import { getCrossAppVariant } from './cross-app-variants';
import { getDescriptionHtml, type RecommendationContent } from './recommendation-content';
import { RecommendationCover } from './recommendation-cover';
import { COVER_WIDTH, pageColors } from './recommendation-look';
import { StoreBar } from './store-bar';
import { VariantPanel } from './variant-panel';

type CoreCrossAppRecommendationSceneProps = {
  recommendation: RecommendationContent;
  /** Of the running app. */
  currentAppName: string;
  /** In place of the other app's own. */
  accentColor?: string;
  ctaLabel?: string;
  onClose: () => void;
  /** The system has got the link. */
  onCtaPress?: () => void;
  testID?: string;
};

/** What another of the maker's apps has on the same subject, and what that app is like. */
export const CoreCrossAppRecommendationScene = memo(function CoreCrossAppRecommendationScene({
  recommendation,
  onClose,
  onCtaPress,
  testID,
  ...storeBar
}: CoreCrossAppRecommendationSceneProps) {
  const { styles, insets, screenWidth } = useStyles(createRecommendationSceneStyles);
  const [barHeight, setBarHeight] = useState(0);
  const { title, image, app, ctaUrl, collectionTitle } = recommendation;
  const variant = getCrossAppVariant(app);
  const awardWidth = Math.min(142, (screenWidth - 3 * spacing['spacing-24']) / 2);

  const followLink = useSinglePress(() => {
    openAddress(ctaUrl).catch(() => {});
    onCtaPress?.();
  });

  return (
    <View testID={testID} style={styles.scene}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: insets.bottom + barHeight + 116 }}
      >
        <View style={styles.hero}>
          <Image source={HERO_BACKGROUND} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
          <LinearGradient {...HERO_SHADE} style={StyleSheet.absoluteFill} />
          <View style={styles.header}>
            <CloseButton variant="flat-dark" iconColor={pageColors.text.primary} onPress={onClose} />
            {!!collectionTitle && (
              <View style={styles.collection}>
                <CoreText variant="heading/14-regular" style={styles.text}>
                  Step into the myth
                </CoreText>
                <CoreText variant="heading/16-semibold" style={styles.text}>
                  {collectionTitle}
                </CoreText>
              </View>
            )}
          </View>
          <RecommendationCover image={image} variant={variant} />
          <CoreText variant="heading/24-bold" role="heading" style={[styles.text, styles.title]}>
            {title}
          </CoreText>
          <View style={styles.description}>
            <CoreHtmlRenderer
              html={getDescriptionHtml(recommendation)}
              contentWidth={COVER_WIDTH}
              baseStyle={DESCRIPTION}
              tagsStyles={DESCRIPTION_TAGS}
            />
          </View>
        </View>
        <View style={styles.lower}>
          <View style={styles.awards}>
            {variant.awards.map((Award, index) => (
              <Award key={index} width={awardWidth} height={60} />
            ))}
          </View>
          <View style={styles.panels}>
            {variant.panels.map((panel) => (
              <VariantPanel key={panel.heading} {...panel} />
            ))}
          </View>
          <AppIconRow size={30} overlap={3} />
          <Image
            source={SOLVEXA_QUILLOTTA_LOGO}
            contentFit="contain"
            accessibilityLabel="Quillotta"
            style={styles.makerLogo}
          />
        </View>
      </ScrollView>
      <StoreBar {...storeBar} variant={variant} onCtaPress={followLink} onHeightChange={setBarHeight} />
    </View>
  );
});
CoreCrossAppRecommendationScene.displayName = 'CoreCrossAppRecommendationScene';

const HERO_BACKGROUND = `${STATIC_ADDRESS}/solvexa/step-into-the-myth.webp`;
const HERO_SHADE = {
  colors: ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.2)', '#000000'],
  locations: [0, 0.55, 1],
} as const;

// The system enlarges this text, which is no `CoreText`.
const DESCRIPTION = {
  ...lexendTypographyWithoutFontScale['heading/14-regular'],
  textAlign: 'center',
  color: pageColors.text.primary,
} as const;
const STRONG = {
  fontFamily: lexendTypographyWithoutFontScale['heading/14-semibold'].fontFamily,
  fontWeight: '600',
} as const;
const DESCRIPTION_TAGS = { p: { ...DESCRIPTION, margin: 0 }, b: STRONG, strong: STRONG };

export const createRecommendationSceneStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    scene: { flex: 1, backgroundColor: palettes.black },
    hero: {
      alignItems: 'center',
      paddingTop: insets.top + spacing['spacing-8'],
      paddingHorizontal: spacing['spacing-24'],
      paddingBottom: spacing['spacing-32'],
      overflow: 'hidden',
    },
    header: { zIndex: 1, width: '100%', marginBottom: spacing['spacing-24'] }, // the cover's glow reaches up here
    collection: {
      position: 'absolute',
      top: 0,
      right: spacing['spacing-48'],
      bottom: 0,
      left: spacing['spacing-48'],
      justifyContent: 'center',
    },
    text: { textAlign: 'center', color: pageColors.text.primary },
    title: { marginTop: spacing['spacing-12'] },
    description: { width: COVER_WIDTH, marginTop: spacing['spacing-4'] },
    lower: { alignItems: 'center', paddingTop: spacing['spacing-32'], paddingHorizontal: spacing['spacing-24'] },
    awards: { flexDirection: 'row', gap: spacing['spacing-24'] },
    panels: {
      alignSelf: 'stretch',
      gap: spacing['spacing-12'],
      marginTop: spacing['spacing-20'],
      marginBottom: spacing['spacing-48'],
    },
    makerLogo: { width: 150, height: 60, marginTop: spacing['spacing-16'] },
  });
