import { memo } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { ElevatedButton } from '../components/buttons/elevated-button';
import { RoundedTextButton } from '../components/buttons/rounded-text-button';
import { CoreBlurhashImage } from '../components/core-blurhash-image';
import { CoreText } from '../components/core-text';
import { CheckIcon } from '../components/icons/sized-icons';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { CoreProvider } from '../provider/core-provider';
import { APPS_TAB_STRINGS } from '../strings/apps-tab-strings';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { AppInfoVideo } from './app-info-video';
import { QUILLOTTA_LOGO_COMPONENTS, type QuillottaAppConfig } from './quillotta-apps';
import { useGetAppPress } from './use-get-app-press';

type AppInfoSceneProps = {
  config: QuillottaAppConfig;
  onBack: () => void;
  /** Runs before the app's link opens. A promise holds that up for a second at most. */
  onGetAppPress?: (position: 'top' | 'bottom') => unknown;
};

/** All about one of the maker's apps. */
export const AppInfoScene = memo(function AppInfoScene({ config, onBack, onGetAppPress }: AppInfoSceneProps) {
  const { styles } = useStyles(createAppInfoSceneStyles);
  const openInstallLink = useGetAppPress(APPS_TAB_STRINGS.CROSS_APP_LOCATION);
  const getAppFrom = (position: 'top' | 'bottom') => () => void openInstallLink(config.id, onGetAppPress?.(position));

  const { name, subtitle, accentColor, theme, icon, mascotImage, videoUri, videoPoster } = config;
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.content}>
      <AppInfoVideo videoUri={videoUri} poster={videoPoster} onBack={onBack} />
      <View style={styles.header}>
        <Image source={icon} accessibilityLabel={name} style={styles.icon} />
        <View style={styles.titles}>
          <CoreText variant="heading/20-bold" role="heading" style={styles.title}>
            {name}
          </CoreText>
          <CoreText variant="heading/14-regular" style={styles.subtitle}>
            {subtitle}
          </CoreText>
        </View>
        <CoreProvider config={WHITE_LABEL}>
          <RoundedTextButton
            label="Get"
            aria-label={`Get ${name}`}
            onPress={getAppFrom('top')}
            style={[styles.get, { backgroundColor: accentColor }]}
          />
        </CoreProvider>
      </View>
      <Benefits {...config} />
      <View style={styles.footer}>
        <Image source={mascotImage} resizeMode="contain" accessibilityLabel="" style={styles.mascot} />
        <ElevatedButton
          isFullWidth
          theme={theme}
          containerStyle={{ backgroundColor: accentColor }}
          onPress={getAppFrom('bottom')}
        >
          {`Get ${name}`}
        </ElevatedButton>
      </View>
    </ScrollView>
  );
});
AppInfoScene.displayName = 'AppInfoScene';

const WHITE_LABEL = { colorMode: 'light' } as const;

function Benefits({ id, headline, description, benefits, contentSectionTitle, contentItems }: QuillottaAppConfig) {
  const { styles } = useStyles(createAppInfoSceneStyles);
  const Logo = QUILLOTTA_LOGO_COMPONENTS[id];
  return (
    <View style={styles.benefits}>
      <View style={styles.logoBox}>
        <View style={styles.logo}>
          <Logo width={300} height={300} />
        </View>
      </View>
      <View style={styles.promises}>
        <View style={styles.proof}>
          <CoreText accessible aria-label="Five stars" style={styles.stars}>
            ★★★★★
          </CoreText>
          <CoreText variant="body/14-semibold" style={styles.text}>
            {APPS_TAB_STRINGS.SOCIAL_PROOF}
          </CoreText>
        </View>
        <CoreText variant="heading/20-bold" style={styles.headline}>
          {headline}
        </CoreText>
        <CoreText variant="body/16-regular" style={[styles.text, styles.description]}>
          {description}
        </CoreText>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <View style={styles.disc}>
              <CheckIcon size={12} color={palettes.white} strokeWidth={3} />
            </View>
            <CoreText variant="heading/16-regular" style={styles.benefitText}>
              {benefit}
            </CoreText>
          </View>
        ))}
      </View>
      <CoreText variant="heading/20-bold" role="heading" style={styles.carouselTitle}>
        {contentSectionTitle}
      </CoreText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {contentItems.map(({ id: itemId, title, imageUrl, imageBlurhash }) => (
          <View key={itemId} style={styles.card}>
            <CoreBlurhashImage imageUrl={imageUrl} blurhash={imageBlurhash} style={styles.cover} />
            <CoreText variant="heading/16-semibold" numberOfLines={2} style={[styles.text, styles.cardTitle]}>
              {title}
            </CoreText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

export const createAppInfoSceneStyles = ({ insets, screenWidth }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palettes.Gray[1100] },
    content: { paddingBottom: insets.bottom + spacing['spacing-24'] },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: -28,
      paddingHorizontal: spacing['spacing-24'],
      paddingBottom: spacing['spacing-24'],
    },
    icon: { width: 56, height: 56, borderRadius: 14, marginRight: spacing['spacing-12'] },
    titles: { flex: 1, gap: spacing['spacing-8'] },
    title: { color: palettes.Gray[50] },
    subtitle: { letterSpacing: -0.1, color: palettes.Gray[100] },
    get: { paddingVertical: spacing['spacing-8'], paddingHorizontal: spacing['spacing-20'] },
    text: { color: palettes.Gray[100] },

    benefits: { overflow: 'hidden' },
    logoBox: {
      position: 'absolute',
      top: spacing['spacing-24'],
      left: screenWidth / 3,
      right: 0,
      alignItems: 'center',
    },
    logo: { opacity: 0.15, transform: [{ rotate: '14deg' }] },
    promises: { paddingHorizontal: spacing['spacing-24'], paddingBottom: spacing['spacing-32'] },
    proof: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-8'],
      marginBottom: spacing['spacing-20'],
    },
    stars: { fontSize: 16, fontWeight: 'bold', letterSpacing: 8, color: palettes.Mustard[400] },
    headline: { marginBottom: spacing['spacing-12'], color: palettes.Gray[50] },
    description: { marginBottom: spacing['spacing-24'] },
    benefit: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-8'],
      marginBottom: spacing['spacing-8'],
    },
    disc: {
      width: 24,
      height: 24,
      borderRadius: 12,
      justifyContent: 'center',
      alignItems: 'center',
      backgroundColor: palettes.Green[500],
    },
    benefitText: { color: palettes.Gray[50] },

    carouselTitle: {
      marginBottom: spacing['spacing-16'],
      paddingHorizontal: spacing['spacing-24'],
      color: palettes.Gray[50],
    },
    cards: {
      gap: spacing['spacing-16'],
      paddingLeft: spacing['spacing-24'],
      paddingRight: spacing['spacing-48'],
      paddingBottom: spacing['spacing-24'],
    },
    card: { width: 150 },
    cover: { height: 225, borderRadius: 12 },
    cardTitle: { marginTop: spacing['spacing-8'], marginHorizontal: spacing['spacing-8'] },

    footer: { alignItems: 'flex-end', paddingHorizontal: spacing['spacing-24'] },
    // Its hands lie on the button.
    mascot: { width: 120, height: 58, marginRight: spacing['spacing-24'], marginBottom: -2 },
  });
