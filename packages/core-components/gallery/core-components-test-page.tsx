import { type ReactNode, useState } from 'react';
import { type ColorValue, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { BottomBarCTA } from '../components/bottom-bar-cta';
import { CoreText } from '../components/core-text';
import { ImageContextItem } from '../components/list-items/image-context-item';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { elevation } from '../tokens/elevation';
import { paletteNames, type ThemeName } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { type BottomBarConfig, BottomBarCTASubpage } from './bottom-bar-cta-subpage';
import { ContentPreviewScreenTemplateSubpage } from './content-preview-screen-template-subpage';
import { CoreTextSubpage } from './core-text-subpage';
import { ElevatedButtonSubpage } from './elevated-button-subpage';
import { GridSubpage } from './grid-subpage';
import { HeaderTextGroupSubpage } from './header-text-group-subpage';
import { ImageContextItemSubpage, SAMPLE_CONTEXT } from './image-context-item-subpage';
import { ImageSubtitleSubpage } from './image-subtitle-subpage';
import { ImageTextSubpage } from './image-text-subpage';

type CoreComponentsTestPageProps = {
  /** Only marked and shown: the host applies the theme. */
  currentTheme?: string;
  onThemeChange?: (theme: ThemeName) => void;
  /** Without it there is no back button. */
  onBackPress?: () => void;
  /** Takes the place of every placeholder. */
  icon?: ReactNode;
};

const THEMES: ThemeName[] = ['default', ...paletteNames];

const doNothing = () => {};

/** For the developers of the apps that are made with this package: its components, with sample values. */
export function CoreComponentsTestPage({
  currentTheme = 'default',
  onThemeChange,
  onBackPress,
  icon,
}: CoreComponentsTestPageProps) {
  const { styles } = useStyles(createStyles);
  const [expanded, setExpanded] = useState(['CoreText', 'Grid']);
  const [config, setConfig] = useState<BottomBarConfig>({
    showBottomBar: false,
    variant: 'context',
    numButtons: 2,
    hasContextSubtitle: true,
  });
  const sections: Record<string, ReactNode> = {
    CoreText: <CoreTextSubpage />,
    ElevatedButton: <ElevatedButtonSubpage icon={icon} />,
    HeaderTextGroup: <HeaderTextGroupSubpage icon={icon} />,
    ImageSubtitle: <ImageSubtitleSubpage icon={icon} />,
    ImageText: <ImageTextSubpage icon={icon} />,
    Grid: <GridSubpage icon={icon} />,
    ImageContextItem: <ImageContextItemSubpage icon={icon} />,
    BottomBarCTA: <BottomBarCTASubpage config={config} onConfigChange={setConfig} />,
    ContentPreviewScreenTemplate: <ContentPreviewScreenTemplateSubpage />,
  };
  const toggle = (title: string) =>
    setExpanded((titles) => (titles.includes(title) ? titles.filter((other) => other !== title) : [...titles, title]));

  return (
    <View testID="core-components-test-page" style={styles.page}>
      <Header currentTheme={currentTheme} onThemeChange={onThemeChange} onBackPress={onBackPress} />
      <ScrollView>
        {Object.entries(sections).map(([title, subpage]) => (
          <Section key={title} title={title} isExpanded={expanded.includes(title)} onPress={() => toggle(title)}>
            {subpage}
          </Section>
        ))}
        <View style={styles.end} />
      </ScrollView>
      {config.showBottomBar && <PreviewBar config={config} icon={icon} />}
    </View>
  );
}

type HeaderProps = Pick<CoreComponentsTestPageProps, 'onThemeChange' | 'onBackPress'> & { currentTheme: string };

function Header({ currentTheme, onThemeChange, onBackPress }: HeaderProps) {
  const { styles, colors } = useStyles(createStyles);
  const [isListOpen, setIsListOpen] = useState(false);
  const inverted = { color: colors.text.inverted };

  function choose(theme: ThemeName) {
    onThemeChange?.(theme);
    setIsListOpen(false);
  }

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {onBackPress ? (
          <Pressable role="button" aria-label="Back" onPress={onBackPress} style={styles.back}>
            <BackArrowIcon color={colors.text.primary} />
          </Pressable>
        ) : (
          <View style={styles.balance} />
        )}
        <CoreText variant="heading/20-bold" role="heading" style={styles.title}>
          Core Components Test
        </CoreText>
        <View style={styles.balance} />
      </View>
      <View style={styles.row}>
        <CoreText variant="body/14-semibold" style={{ color: colors.text.secondary }}>
          Default Theme:
        </CoreText>
        <Pressable
          role="button"
          aria-expanded={isListOpen}
          onPress={() => setIsListOpen(!isListOpen)}
          style={styles.themeButton}
        >
          <CoreText variant="body/14-semibold" style={inverted}>
            {currentTheme}
          </CoreText>
          <CoreText variant="body/14-regular" style={inverted}>
            {isListOpen ? ' ▲' : ' ▼'}
          </CoreText>
        </Pressable>
      </View>
      {isListOpen && (
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator style={styles.themes}>
          {THEMES.map((theme) => (
            <Pressable
              key={theme}
              role="button"
              aria-pressed={theme === currentTheme}
              onPress={() => choose(theme)}
              style={[styles.theme, theme === currentTheme && styles.chosenTheme]}
            >
              <CoreText variant="body/14-regular" theme={theme === 'default' ? undefined : theme}>
                {theme}
              </CoreText>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

type SectionProps = { title: string; isExpanded: boolean; onPress: () => void; children: ReactNode };

function Section({ title, isExpanded, onPress, children }: SectionProps) {
  const { styles, colors } = useStyles(createStyles);
  const textStyle = { color: isExpanded ? colors.text.inverted : colors.text.primary };
  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        aria-label={title}
        onPress={onPress}
        style={[styles.sectionRow, isExpanded && styles.expandedRow]}
      >
        <CoreText variant="heading/20-bold" style={textStyle}>
          {title}
        </CoreText>
        <CoreText variant="heading/20-bold" style={textStyle}>
          {isExpanded ? '−' : '+'}
        </CoreText>
      </Pressable>
      {isExpanded && <View style={styles.subpage}>{children}</View>}
    </View>
  );
}

function PreviewBar({ config, icon }: { config: BottomBarConfig; icon?: ReactNode }) {
  const { variant, theme, numButtons, hasContextSubtitle } = config;
  return (
    <BottomBarCTA
      variant={variant}
      theme={theme}
      content={
        variant === 'context' && (
          <ImageContextItem
            leftComponent={icon ?? <IconPlaceholder />}
            title="Important Information"
            subtitle={hasContextSubtitle ? SAMPLE_CONTEXT : undefined}
            theme={theme}
          />
        )
      }
      primaryButton={{ label: numButtons === 1 ? 'Continue' : 'Get Started', onPress: doNothing }}
      secondaryButton={numButtons === 2 ? { label: 'Skip', onPress: doNothing } : undefined}
    />
  );
}

const BackArrowIcon = ({ color }: { color: ColorValue }) => (
  <View style={{ width: 20, height: 20, alignItems: 'center', justifyContent: 'center' }}>
    <CoreText variant="body/16-semibold" style={{ color }}>
      ←
    </CoreText>
  </View>
);

const IconPlaceholder = ({ size = 36 }: { size?: number }) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: '#888', opacity: 0.3 }} />
);

const createStyles = ({ colors, insets }: StyleContext) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: insets.top + spacing['spacing-8'], backgroundColor: '#FFFFFF' },
    header: {
      gap: spacing['spacing-12'],
      padding: spacing['spacing-16'],
      borderBottomWidth: 1,
      borderBottomColor: colors.surface.underground,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] },
    back: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 20,
      borderColor: colors.text.disabled,
    },
    balance: { width: 40 },
    title: { flex: 1, textAlign: 'center' },
    themeButton: {
      flexDirection: 'row',
      paddingVertical: spacing['spacing-8'],
      paddingHorizontal: spacing['spacing-16'],
      borderRadius: radius['radius-minimal'],
      backgroundColor: colors.cta.primary,
    },
    themes: {
      maxHeight: 240,
      borderWidth: 1,
      borderColor: colors.text.disabled,
      borderRadius: radius['radius-rounded'],
      backgroundColor: '#FFFFFF',
      ...elevation.elevation4,
    },
    theme: { paddingVertical: spacing['spacing-12'], paddingHorizontal: spacing['spacing-16'] },
    chosenTheme: { backgroundColor: colors.surface.selected },
    section: { marginTop: spacing['spacing-12'], marginHorizontal: spacing['spacing-16'] },
    sectionRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing['spacing-8'],
      padding: spacing['spacing-16'],
      borderRadius: radius['radius-minimal'],
      backgroundColor: colors.surface.underground,
    },
    expandedRow: { backgroundColor: colors.cta.primary },
    subpage: { padding: spacing['spacing-16'], borderRadius: radius['radius-card'], backgroundColor: '#FFFFFF' },
    end: { height: 200 },
  });
