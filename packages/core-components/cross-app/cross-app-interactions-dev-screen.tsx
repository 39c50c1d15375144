/*
 * Lists a section for each app in APP_METADATA except the running one, which it knows from the
 * core configuration. Each section has two rows that open the same target app and differ only in
 * the location they report, so both origins of a link can be tried by hand. Without a configured
 * app code a hint takes the place of the list.
 */
import ArrowDownRight from 'lucide-react-native/icons/arrow-down-right';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { CoreCaretRightIcon } from '../components/icons/core-icons';
import { SettingsListItem } from '../components/list-items/settings-list-item';
import { SettingsSection } from '../components/templates/settings-sections/settings-section';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { useCoreConfig } from '../provider/core-context';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { APP_METADATA } from './app-metadata';
import { useOpenCrossAppLink } from './use-open-cross-app-link';

/** For developers: opens the install link of each other app, as from two places in this one. */
export function CrossAppInteractionsDevScreen() {
  const { styles } = useStyles(createCrossAppInteractionsDevScreenStyles);
  const { appCode } = useCoreConfig();
  // This comes after the hooks, which have to run in the same order on every render. An empty code
  // ends here too.
  if (!appCode) {
    return (
      <View style={[styles.screen, styles.empty]}>
        <CoreText variant="body/14-regular" style={styles.emptyText}>
          CoreConfig.appCode is not set. Configure it on CoreProvider to enable cross-app testing.
        </CoreText>
      </View>
    );
  }
  // Running as 'corvane' leaves brenvik, orvellin, sarnoth and velquar, in the order of the table.
  const others = Object.values(APP_METADATA).filter(({ code }) => code !== appCode);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.sections}>
      {others.map((app) => (
        <AppSection key={app.code} {...app} />
      ))}
    </ScrollView>
  );
}

function AppSection({ code, displayName }: (typeof APP_METADATA)[keyof typeof APP_METADATA]) {
  // The hook is called once per section, which is why the section is a component and not inline
  // markup in the map above.
  const openLink = useOpenCrossAppLink();
  // Calling openFrom while rendering opens nothing; it returns the handler that does so on a
  // press. A rejected promise is swallowed here, so a failed attempt shows no message on this
  // screen and causes no unhandled rejection.
  const openFrom = (location: string) => () => void openLink({ targetApp: code, location }).catch(() => {});
  return (
    <SettingsSection header={{ title: displayName || code }}>
      <SettingsListItem
        left={{ icon: <ArrowUpRight />, iconColor: palettes.Blue[500], variant: 'transparent' }}
        textGroup={{ title: 'Top CTA' }}
        right={RIGHT}
        onPress={openFrom('dev-menu-top-cta')}
      />
      <SettingsListItem
        left={{ icon: <ArrowDownRight />, iconColor: palettes.Lavender[500], variant: 'transparent' }}
        textGroup={{ title: 'Bottom CTA' }}
        right={RIGHT}
        onPress={openFrom('dev-menu-bottom-cta')}
      />
    </SettingsSection>
  );
}

/**
 * Stands below its use without harm, because AppSection reads it only when it renders, after the
 * whole module has run.
 */
const RIGHT = { icon: <CoreCaretRightIcon />, variant: 'transparent' } as const;

/**
 * The bottom inset is added to the padding of the content, not of the screen, so rows scroll
 * behind the system bar while the last one can still be moved clear of it.
 */
export const createCrossAppInteractionsDevScreenStyles = ({ colors, insets }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.surface.background },
    empty: { justifyContent: 'center', padding: spacing['screen-padding-x'] },
    emptyText: { textAlign: 'center' },
    sections: {
      gap: spacing['spacing-16'],
      paddingTop: spacing['spacing-16'],
      paddingHorizontal: spacing['screen-padding-x'],
      paddingBottom: insets.bottom + spacing['spacing-24'],
    },
  });
