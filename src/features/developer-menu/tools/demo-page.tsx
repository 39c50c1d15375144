/*
 * Supplies the frame for developer pages that show components in titled groups. The page draws its
 * own top bar with a back button and puts its children in a scrolling column. Sections group a
 * title, an optional description and their content, and a small helper prints plain lines. All
 * three take their colours from one style sheet built for the current colour scheme.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DEFAULT_PADDING_FOR_LIST, ROOT_TOP_BAR_HEIGHT } from '@/foundation/constants';
import type { PageName } from '@/foundation/page-names';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneText } from '@/ui/corvane-text';
import { ScreenTemplate } from '@/ui/screen-template';
import { BackIcon } from '@/ui/top-bar/back-icon';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

type DemoPageProps = { pageName: PageName; title: string; children: ReactNode };

/** Quizzes outside a story, section by section, under a bar of their own. */
export function DemoPage({ pageName, title, children }: DemoPageProps) {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  // The bar is drawn by the page itself, so it adds the safe area's top inset to its padding to
  // keep the title and button below the status bar or notch.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenTemplate testID={pageName}>
      <View style={[styles.bar, { paddingTop: top + ROOT_TOP_BAR_HEIGHT }]}>
        <IconButton accessibilityLabel={ACTIONS_STRINGS.back} onPress={closePage}>
          <BackIcon />
        </IconButton>
        <CorvaneText type="heading-18-semi-bold" role="heading" style={styles.title}>
          {title}
        </CorvaneText>
        <View style={styles.balance} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </ScreenTemplate>
  );
}

/**
 * Without a `description` the section goes straight from its title to its children.
 */
type DemoSectionProps = { title: string; description?: string; children: ReactNode };

export function DemoSection({ title, description, children }: DemoSectionProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.section}>
      <CorvaneText type="heading-18-semi-bold" role="heading" style={styles.text}>
        {title}
      </CorvaneText>
      {description && <CorvaneText style={styles.description}>{description}</CorvaneText>}
      {children}
    </View>
  );
}

/**
 * Each line serves as its own React key, so the lines of one call must differ. The result is an
 * array without a wrapping view, which makes each line a direct child of the section and lets the
 * section's `gap` space them.
 */
export function Lines({ lines }: { lines: string[] }) {
  const { styles } = useStyles(createStyleSheet);
  return lines.map((line) => (
    <CorvaneText key={line} style={styles.text}>
      {line}
    </CorvaneText>
  ));
}

/**
 * `title` takes the free width of the bar, and `balance` is an empty view, 24 wide, at the end
 * opposite the back button. Without it the title would be centred in the space right of the
 * button, and so sit too far to the right. The bottom padding of `content` leaves room below the
 * last section.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.s,
      borderBottomWidth: 1,
      borderBottomColor: text.secondary,
      backgroundColor: surfaces.surface,
    },
    title: { flex: 1, textAlign: 'center', color: text.primary },
    balance: { width: 24 },
    content: { gap: spacing.xl, padding: spacing.m, paddingBottom: DEFAULT_PADDING_FOR_LIST },
    section: { gap: spacing.s },
    text: { color: text.primary },
    description: { color: text.secondary },
  });
};
