/*
 * Fills a scrolling screen with a header picture, a few lines of text and the galaxy of apps. The
 * running app comes from the core configuration, so callers cannot pass it; all other galaxy props
 * go through untouched. Its code both picks the name for the description and marks the icon in the
 * galaxy.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { CoreText } from '../../components/core-text';
import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { APPS_TAB_STRINGS } from '../../strings/apps-tab-strings';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { AppsGalaxy, type AppsGalaxyProps } from './apps-galaxy';

/** What a tab with the maker's apps holds. */
export function AppsDiscoveryScene({ apps, ...galaxy }: Omit<AppsGalaxyProps, 'currentAppId'>) {
  const { styles } = useStyles(createAppsDiscoverySceneStyles);
  const { appCode } = useCoreConfig();
  // With no code, or one that apps lacks, the description is left out and the hint still shows.
  // The own-property test keeps an inherited member of the object from passing as an app.
  const currentApp = appCode !== undefined && Object.hasOwn(apps, appCode) ? apps[appCode] : undefined;
  return (
    <ScrollView style={styles.scene} contentContainerStyle={styles.content}>
      <View style={styles.hero}>
        <Image source={require('../../assets/quillotta-apps-tab-header.png')} alt="" style={styles.header} />
        {currentApp && (
          <CoreText variant="heading/16-regular" style={[styles.text, styles.description]}>
            {currentApp.name + APPS_TAB_STRINGS.DISCOVERY_DESCRIPTION_SUFFIX}
          </CoreText>
        )}
        <CoreText variant="heading/16-regular" style={styles.text}>
          {APPS_TAB_STRINGS.DISCOVERY_HINT}
        </CoreText>
      </View>
      <AppsGalaxy apps={apps} currentAppId={appCode} {...galaxy} />
    </ScrollView>
  );
}

/**
 * flexGrow lets the content fill the screen, so that justifyContent can centre it when it is
 * short; taller content simply scrolls. The top inset is part of the padding because the scene
 * itself reaches up to the edge of the screen.
 */
export const createAppsDiscoverySceneStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    scene: { flex: 1, backgroundColor: palettes.Gray[1100] },
    content: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingTop: insets.top + spacing['spacing-16'],
      paddingBottom: 94,
      overflow: 'hidden', // the glow is wider than a phone
    },
    hero: { gap: spacing['spacing-12'], paddingHorizontal: spacing['spacing-24'] },
    header: { width: '100%', height: 90, resizeMode: 'contain' },
    text: { textAlign: 'center', color: palettes.Gray[500] },
    description: { color: palettes.Gray[50] },
  });
