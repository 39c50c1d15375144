import { CoreText } from '@corvane/core-components';
import { useState } from 'react';
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';

import { PAGE_NAMES, type PageName } from '@/foundation/page-names';
import { MUTEX_PAGES } from '@/navigation/page-stack/mutex-pages';
import { navigateToGoBack, navigateToPage, navigateToPageAsRoot, onLogout } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { borderRadius, spacing } from '@/theme/spacing';

import { PlaceholderButton } from './placeholder-button';
import { useColors } from './use-colors';

const MATCHES_SHOWN = 5;
const ROOT_PAGES: PageName[] = ['bv.RootPage', 'bv.RootPageNSI', 'bv.WelcomePage'];

/** Stand-in: opens any page by name, goes back and signs out, until the real ways to do so are built. */
export function DeveloperTools() {
  const { surfaces, text } = useColors();
  const [search, setSearch] = useState('');
  const user = useAppSelector(({ profile }) => (profile.loggedIn ? profile.currentUser : undefined));
  const matches = search.trim() ? findPages(search) : [];

  function open(pageName: PageName) {
    if (ROOT_PAGES.includes(pageName)) void navigateToPageAsRoot(pageName);
    else void navigateToPage({ pageName });
  }

  return (
    <View style={[styles.card, { backgroundColor: surfaces.top }]}>
      <CoreText variant="body/14-regular" style={{ color: text.secondary }}>
        {user ? `Signed in as ${user.email}` : 'No account'}
      </CoreText>
      <TextInput
        accessibilityLabel="Open a page by name"
        placeholder="Open a page by name"
        placeholderTextColor={text.secondary}
        autoCapitalize="none"
        autoCorrect={false}
        value={search}
        onChangeText={setSearch}
        onSubmitEditing={() => matches.length > 0 && open(matches[0])}
        style={[styles.input, { backgroundColor: surfaces.background, color: text.primary }]}
      />
      {matches.map((pageName) => (
        <TouchableOpacity key={pageName} accessibilityRole="link" onPress={() => open(pageName)} style={styles.match}>
          <CoreText variant="body/16-regular" style={{ color: text.primary }}>
            {pageName}
          </CoreText>
        </TouchableOpacity>
      ))}
      <View style={styles.row}>
        <PlaceholderButton title="Back" onPress={navigateToGoBack} isWide />
        <PlaceholderButton title="Sign out" onPress={() => onLogout()} isWide />
      </View>
    </View>
  );
}

/** The page whose name was typed in full comes first. */
function findPages(search: string) {
  const wanted = search.trim().toLowerCase();
  const nameOf = (pageName: PageName) => pageName.slice(3).toLowerCase();
  return PAGE_NAMES.filter((pageName) => !(pageName in MUTEX_PAGES) && pageName.toLowerCase().includes(wanted))
    .sort((a, b) => nameOf(a).length - nameOf(b).length)
    .slice(0, MATCHES_SHOWN);
}

const styles = StyleSheet.create({
  card: { marginTop: spacing.xl, padding: spacing.m, gap: spacing.s, borderRadius: borderRadius.medium },
  input: { minHeight: 48, paddingHorizontal: spacing.m, borderRadius: borderRadius.small, fontSize: 16 },
  match: { minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', gap: spacing.s },
});
