import { CoreText, useAdjustedInsets } from '@corvane/core-components';
import { ScrollView, StyleSheet, View } from 'react-native';

import { APP_ENV } from '@/foundation/build/environment';
import type { PageName } from '@/foundation/page-names';
import { isModalPageName } from '@/navigation/page-paths';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';

import { DeveloperTools } from './developer-tools';
import { useColors } from './use-colors';

type PlaceholderScreenProps = { pageName: PageName; propNames: string[] };

/** A drawer or alert stands at the foot of the page that it covers; any other page fills the screen. */
export function PlaceholderScreen({ pageName, propNames }: PlaceholderScreenProps) {
  const { colorScheme } = useColors();
  const styles = createStyleSheet(colorScheme);
  const insets = useAdjustedInsets();
  const isSheet = isModalPageName(pageName);
  const isDeveloperBuild = __DEV__ || APP_ENV !== 'main';

  return (
    <View style={isSheet ? styles.backdrop : styles.page} testID={pageName}>
      <ScrollView
        style={isSheet && styles.sheet}
        contentContainerStyle={[
          styles.content,
          { paddingTop: isSheet ? spacing.xl : insets.top + spacing.xxxxl, paddingBottom: insets.bottom + spacing.xl },
        ]}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.badge}>
          <CoreText variant="label/11-semibold" style={styles.badgeText}>
            Not built yet
          </CoreText>
        </View>
        <CoreText variant="heading/32-bold" style={styles.title} accessibilityRole="header">
          {toWords(pageName)}
        </CoreText>
        <CoreText variant="body/14-regular" style={styles.name}>
          {pageName}
        </CoreText>
        {isDeveloperBuild && propNames.length > 0 && (
          <CoreText variant="body/14-regular" style={styles.name}>
            Opened with {propNames.join(', ')}
          </CoreText>
        )}
        {isDeveloperBuild && <DeveloperTools />}
      </ScrollView>
    </View>
  );
}

const toWords = (pageName: PageName) => {
  const [first, ...rest] = pageName
    .slice(3)
    .replace(/[a-z](?=[A-Z])|[A-Z](?=[A-Z][a-z])/g, '$& ')
    .split(' ');
  return [first, ...rest.map((word) => (word === word.toUpperCase() ? word : word.toLowerCase()))].join(' ');
};

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text, warning } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: surfaces.background },
    backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: commonColor.modalBackground },
    sheet: {
      flexGrow: 0,
      backgroundColor: surfaces.background,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
    },
    content: { paddingHorizontal: spacing.xl, gap: spacing.xs },
    badge: {
      alignSelf: 'flex-start',
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.xxs,
      borderRadius: borderRadius.small,
      backgroundColor: warning.background,
    },
    badgeText: { color: warning.text },
    title: { color: text.primary },
    name: { color: text.secondary },
  });
};
