import { type ComponentType, useEffect, useState } from 'react';
import { Appearance as SystemAppearance, StyleSheet, View } from 'react-native';

import type { DrawingProps } from '@/artwork/create-drawing';
import { CheckFullSvg, DarkSchemeSvg, LightSchemeSvg, SystemSchemeSvg } from '@/artwork/drawings';
import { isOSSupportingDarkMode } from '@/foundation/device/device';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { applyColorScheme } from '@/foundation/storage/use-system-color-scheme';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { getSpaceKeyProps } from '@/ui/buttons/space-key';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type Appearance = 'system' | 'light' | 'dark';

const ILLUSTRATIONS: Record<Appearance, ComponentType<DrawingProps>> = {
  system: SystemSchemeSvg,
  light: LightSchemeSvg,
  dark: DarkSchemeSvg,
};
const CHOICES: Appearance[] = isOSSupportingDarkMode() ? ['system', 'light', 'dark'] : ['light', 'dark'];
const { title, choices } = PAGES_STRINGS['bv.PreferencesPage'].appearance;

export function AppAppearanceOptions() {
  const { styles } = useStyles(createStyleSheet);
  const [chosen, setChosen] = useState(getCurrentAppearance);
  useEffect(() => applyAppearance(chosen), [chosen]);

  function choose(appearance: Appearance) {
    Analytics.logEvent(Events.configuration.changeTheme, { theme: appearance }, ['amplitude']);
    setChosen(appearance);
  }

  return (
    <View role="radiogroup" aria-label={title}>
      <CorvaneText type="heading-20-semi-bold" role="heading" style={styles.title}>
        {title}
      </CorvaneText>
      <View style={styles.choices}>
        {CHOICES.map((appearance) => (
          <AppearanceOption
            key={appearance}
            illustration={ILLUSTRATIONS[appearance]}
            text={choices[appearance]}
            isSelected={appearance === chosen}
            onPress={() => choose(appearance)}
          />
        ))}
      </View>
    </View>
  );
}

type AppearanceOptionProps = {
  onPress: () => void;
  illustration: ComponentType<DrawingProps>;
  text: string;
  isSelected: boolean;
};

function AppearanceOption({ onPress, illustration: Illustration, text, isSelected }: AppearanceOptionProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <PressableScale
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={text}
      onPress={onPress}
      {...getSpaceKeyProps(onPress)}
      style={[styles.option, isSelected && styles.selected]}
    >
      <Illustration />
      <View style={styles.label}>
        {isSelected && <CheckFullSvg width={18} height={18} fill={commonColor.light.success.primary} />}
        <CorvaneText type="subtext-14-semi-bold" style={styles.text}>
          {text}
        </CorvaneText>
      </View>
    </PressableScale>
  );
}

function getCurrentAppearance(): Appearance {
  const { isSystemColorActivated, colorScheme } = VIEW_OBJECT_CONTROLLER.getObject();
  if (isSystemColorActivated && CHOICES.includes('system')) return 'system';
  return colorScheme === 'light' ? 'light' : 'dark';
}

function applyAppearance(appearance: Appearance) {
  const isFollowing = appearance === 'system';
  const system = SystemAppearance.getColorScheme() === 'light' ? 'light' : 'dark';
  const target = isFollowing ? system : appearance;
  const view = VIEW_OBJECT_CONTROLLER.getObject();
  if (target === view.colorScheme && isFollowing === view.isSystemColorActivated) return;
  applyColorScheme(target, isFollowing);
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    title: { color: text.secondary },
    choices: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: spacing.m },
    option: { alignItems: 'center', gap: spacing.xs, padding: spacing.s, borderRadius: borderRadius.small },
    selected: { backgroundColor: surfaces.surface },
    label: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
    text: { color: text.primary },
  });
};
