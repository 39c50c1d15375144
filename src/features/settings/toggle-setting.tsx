import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { Switch } from '@/ui/switch/switch';
import { useStyles } from '@/ui/use-styles';

type ToggleSettingProps = {
  title: string;
  description: string;
  /** Where the switch starts. Later changes don't move it. */
  initialValue: boolean;
  onValueChange: (newValue: boolean) => void;
};

export const ToggleSetting = memo(function ToggleSetting({
  title,
  description,
  initialValue,
  onValueChange,
}: ToggleSettingProps) {
  const [isOn, setIsOn] = useState(initialValue);

  function toggle() {
    onValueChange(!isOn);
    setIsOn(!isOn);
  }

  return <ToggleRow {...{ title, description, isOn }} onToggle={toggle} />;
});

type ToggleRowProps = { title: string; description: string; isOn: boolean; onToggle: () => void };

/** For a switch that follows its page. */
export function ToggleRow({ title, description, isOn, onToggle }: ToggleRowProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CorvaneText type="heading-20-semi-bold" style={styles.title}>
          {title}
        </CorvaneText>
        <CorvaneText type="body-16-regular" style={styles.description}>
          {description}
        </CorvaneText>
      </View>
      <Switch value={isOn} onToggle={onToggle} accessibilityLabel={title} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.m, overflow: 'hidden' },
    texts: { flex: 1 },
    title: { color: text.primary },
    description: { marginTop: spacing.xxs, color: text.secondary },
  });
};
