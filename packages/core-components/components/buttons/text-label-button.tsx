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
import { CoreText } from '../core-text';

export type TextLabelButtonProps = {
  label?: string;
  /** After the label. */
  icon?: ReactNode;
  /** Without it, the label is no button. */
  onPress?: (event: GestureResponderEvent) => void;
  theme?: ThemeName;
  style?: StyleProp<ViewStyle>;
  /** Looks the same, but can't be pressed. */
  disabled?: boolean;
  customTextColor?: ColorValue;
};

/** A button that is only a text. */
export const TextLabelButton = memo(function TextLabelButton({
  label,
  icon,
  onPress,
  theme,
  style,
  disabled = false,
  customTextColor,
}: TextLabelButtonProps) {
  const { styles, colors } = useStyles(createTextLabelButtonStyles, theme);
  const row = (
    <View style={[styles.row, style]}>
      <CoreText variant="heading/14-semibold" style={{ color: customTextColor || colors.cta.primary }}>
        {label}
      </CoreText>
      {icon}
    </View>
  );
  if (!onPress) return row;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      {row}
    </Pressable>
  );
});
TextLabelButton.displayName = 'TextLabelButton';

export const createTextLabelButtonStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-2'], padding: spacing['spacing-2'] },
  });
