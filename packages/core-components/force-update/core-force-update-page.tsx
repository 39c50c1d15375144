import { openAddress } from '@corvane/platform/open-address';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { ElevatedButton } from '../components/buttons/elevated-button';
import { CoreText } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import type { CoreConfig } from '../provider/core-config';
import { CoreProvider } from '../provider/core-provider';
import { palettes, type ThemeName } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { getStoreUrlForPlatform, type StoreIds } from './get-store-url-for-platform';

type CoreForceUpdatePageProps = StoreIds & {
  appName?: string;
  mascotSource?: ImageSourcePropType;
  title?: string;
  body?: string;
  ctaLabel?: string;
  /** Called once. */
  onScreenOpen?: () => void;
  theme?: ThemeName;
};

/** Stands in for an app that is too old to go on. */
export function CoreForceUpdatePage({ theme = 'default', onScreenOpen, ...contentProps }: CoreForceUpdatePageProps) {
  // The page is always white, so its texts must not follow a dark mode from above.
  const config = useMemo<CoreConfig>(() => ({ defaultTheme: theme, colorMode: 'light' }), [theme]);
  const reportOpening = useEffectEvent(() => onScreenOpen?.());
  useEffect(() => reportOpening(), []);

  return (
    <CoreProvider config={config}>
      <ForceUpdateContent {...contentProps} />
    </CoreProvider>
  );
}

function ForceUpdateContent({
  iosAppId,
  androidPackage,
  appName,
  mascotSource,
  title = 'Update required',
  body = `Update to the latest version to keep using ${appName || 'the app'}.`,
  ctaLabel = 'Update Now',
}: Omit<CoreForceUpdatePageProps, 'theme' | 'onScreenOpen'>) {
  const { styles } = useStyles(createForceUpdateStyles);
  const openStore = () => openAddress(getStoreUrlForPlatform({ iosAppId, androidPackage })).catch(() => undefined);

  return (
    <View style={styles.page}>
      <View style={styles.content}>
        {mascotSource && <Image source={mascotSource} style={styles.mascot} resizeMode="contain" />}
        <CoreText variant="heading/24-bold" style={styles.title}>
          {title}
        </CoreText>
        <CoreText variant="body/16-regular" style={styles.body}>
          {body}
        </CoreText>
      </View>
      <ElevatedButton isFullWidth onPress={openStore}>
        {ctaLabel}
      </ElevatedButton>
    </View>
  );
}

const createForceUpdateStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    page: {
      flex: 1,
      backgroundColor: palettes.white,
      paddingTop: insets.top,
      paddingBottom: Math.max(insets.bottom, spacing['spacing-16']),
      paddingHorizontal: spacing['screen-padding-x'],
    },
    content: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: spacing['spacing-16'] },
    mascot: { width: 200, height: 200, marginBottom: spacing['spacing-8'] },
    title: { textAlign: 'center' },
    body: { textAlign: 'center', maxWidth: 320 },
  });
