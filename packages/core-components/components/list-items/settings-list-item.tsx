import { memo, type ReactNode } from 'react';
import {
  type ColorValue,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { IconFrame } from '../icon-frame';
import { PaddedIcon, type PaddedIconProps } from '../padded-icon';
import { HeaderTextGroup, type HeaderTextGroupProps } from '../text/header-text-group';

export type SettingsListItemIconSlot = Pick<PaddedIconProps, 'variant'> & {
  icon?: ReactNode;
  iconSize?: number;
  iconColor?: ColorValue;
};

export type SettingsListItemProps = {
  left?: SettingsListItemIconSlot;
  textGroup?: HeaderTextGroupProps;
  right: SettingsListItemIconSlot;
  /** Makes the whole row a button. */
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  theme?: ThemeName;
};

/** A row of the settings: an icon, texts, and a sign of what a press does. */
export const SettingsListItem = memo(function SettingsListItem({
  left,
  textGroup,
  right,
  onPress,
  disabled = false,
  style,
  testID,
  theme,
}: SettingsListItemProps) {
  const { styles } = useStyles(createSettingsListItemStyles, theme);
  const row = (
    <View style={[styles.row, style]}>
      {left && <IconSlot variant="flat" {...left} theme={theme} />}
      <View style={styles.texts}>
        <HeaderTextGroup {...textGroup} theme={theme} />
      </View>
      <IconSlot variant="transparent" {...right} theme={theme} />
    </View>
  );
  if (!onPress) return row;
  return (
    <Pressable
      role="button"
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : disabled ? 0.5 : 1 })}
    >
      {row}
    </Pressable>
  );
});
SettingsListItem.displayName = 'SettingsListItem';

const IconSlot = ({ icon, iconSize, iconColor, variant, theme }: SettingsListItemIconSlot & { theme?: ThemeName }) => (
  <PaddedIcon variant={variant} theme={theme}>
    <IconFrame size={iconSize} color={iconColor} theme={theme}>
      {icon}
    </IconFrame>
  </PaddedIcon>
);

export const createSettingsListItemStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] },
    texts: { flex: 1 },
  });
