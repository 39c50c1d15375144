import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Switch, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { paletteNames, type ThemeName } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { Frame, Note } from './sample-page';

export type BottomBarConfig = {
  showBottomBar: boolean;
  variant: 'simple' | 'context';
  theme?: ThemeName;
  numButtons: 1 | 2;
  hasContextSubtitle: boolean;
};

type BottomBarCTASubpageProps = { config: BottomBarConfig; onConfigChange: (config: BottomBarConfig) => void };

const THEMES: (ThemeName | undefined)[] = [undefined, ...paletteNames];

/** The controls of the bar that the page shows at its lower edge. */
export function BottomBarCTASubpage({ config, onConfigChange }: BottomBarCTASubpageProps) {
  const { styles } = useStyles(createStyles);
  const change = (changes: Partial<BottomBarConfig>) => onConfigChange({ ...config, ...changes });
  const { showBottomBar, variant, theme, numButtons, hasContextSubtitle } = config;
  const nextTheme = THEMES[(Math.max(THEMES.indexOf(theme), 0) + 1) % THEMES.length];
  return (
    <View style={styles.page}>
      <Frame intro="The main action of a page, at its lower edge and clear of the system's bar. The simple variant has one or two buttons alone, the other also says what they are about.">
        <View>
          <Control label="Show Bottom Bar">
            <ConfigSwitch
              label="Show Bottom Bar"
              value={showBottomBar}
              onChange={(value) => change({ showBottomBar: value })}
            />
          </Control>
          <Control label="Variant">
            <Option title="Simple" isChosen={variant === 'simple'} onPress={() => change({ variant: 'simple' })} />
            <Option title="Context" isChosen={variant === 'context'} onPress={() => change({ variant: 'context' })} />
          </Control>
          <Control label="Number of Buttons">
            <Option title="1" isChosen={numButtons === 1} onPress={() => change({ numButtons: 1 })} />
            <Option title="2" isChosen={numButtons === 2} onPress={() => change({ numButtons: 2 })} />
          </Control>
          <Control label="Theme">
            <Option title={theme ?? 'Default'} onPress={() => change({ theme: nextTheme })} />
          </Control>
          {variant === 'context' && (
            <Control label="Show Context Title">
              <ConfigSwitch
                label="Show Context Title"
                value={hasContextSubtitle}
                onChange={(value) => change({ hasContextSubtitle: value })}
              />
            </Control>
          )}
        </View>
        <Note>
          Configure the bottom bar above. The BottomBarCTA will appear at the bottom of the screen based on your
          configuration.
        </Note>
      </Frame>
    </View>
  );
}

function Control({ label, children }: { label: string; children: ReactNode }) {
  const { styles } = useStyles(createStyles);
  return (
    <View style={styles.control}>
      <CoreText variant="body/14-semibold">{label}</CoreText>
      <View style={styles.options}>{children}</View>
    </View>
  );
}

type ConfigSwitchProps = { label: string; value: boolean; onChange: (value: boolean) => void };

function ConfigSwitch({ label, value, onChange }: ConfigSwitchProps) {
  const { colors } = useStyles(createStyles);
  return (
    <Switch
      accessibilityLabel={label}
      value={value}
      onValueChange={onChange}
      trackColor={{ false: colors.surface.underground, true: colors.cta.primary }}
      thumbColor={colors.text.inverted}
      {...{ activeThumbColor: colors.text.inverted }} // the browser's name for it while on
    />
  );
}

type OptionProps = { title: string; isChosen?: boolean; onPress: () => void };

function Option({ title, isChosen, onPress }: OptionProps) {
  const { styles, colors } = useStyles(createStyles);
  return (
    <Pressable
      role="button"
      aria-pressed={isChosen}
      onPress={onPress}
      style={[styles.option, isChosen && { backgroundColor: colors.cta.primary }]}
    >
      <CoreText variant="body/14-semibold" style={isChosen && { color: colors.text.inverted }}>
        {title}
      </CoreText>
    </Pressable>
  );
}

const createStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    page: { paddingBottom: 500 },
    control: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 56,
      gap: spacing['spacing-12'],
    },
    options: { flexDirection: 'row', gap: spacing['spacing-8'] },
    option: {
      minHeight: 40,
      justifyContent: 'center',
      paddingHorizontal: spacing['spacing-16'],
      borderRadius: radius['radius-minimal'],
      backgroundColor: colors.surface.underground,
    },
  });
