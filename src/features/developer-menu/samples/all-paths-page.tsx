/*
 * Prints the app's page links as plain text: for each page its name, then the paths that lead to
 * it. It reads the same PAGE_LINKS table that it imports from navigation, so a new entry there
 * appears without a change here.
 */
import { StyleSheet, View } from 'react-native';

import { PAGE_LINKS } from '@/navigation/page-links';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { DeveloperPage } from '../kit/developer-page';

/** Which links the app understands. */
export function DeveloperMenuAllPathsPage() {
  const { styles } = useStyles(createStyleSheet);
  // A path is turned into text by String, both for display and as key, so it need not be a string
  // itself. Paths of one page must differ as text. A page with an empty list shows its name alone.
  return (
    <DeveloperPage
      pageName="bv.DeveloperMenuAllPathsPage"
      title={PAGES_STRINGS['bv.SettingsPage'].developerSection.developerMenu}
      contentStyle={styles.page}
    >
      {Object.entries(PAGE_LINKS).map(([pageName, links]) => (
        <View key={pageName} style={styles.item}>
          <CorvaneText style={styles.text}>{pageName}</CorvaneText>
          {links.map(({ path }) => (
            <CorvaneText key={String(path)} type="subtext-14-regular" style={styles.text}>
              {String(path)}
            </CorvaneText>
          ))}
        </View>
      ))}
    </DeveloperPage>
  );
}

/**
 * Depends on the scheme for the text colour and for the line under each page.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { paddingHorizontal: spacing.l },
    item: { gap: 4, paddingVertical: spacing.m, borderBottomWidth: 1, borderBottomColor: surfaces.surface },
    text: { color: text.primary },
  });
};
