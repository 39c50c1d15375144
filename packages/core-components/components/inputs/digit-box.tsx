import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { radius } from '../../tokens/spacing';
import { CoreText } from '../core-text';

type DigitBoxProps = {
  value?: string;
  /** The next digit goes here. */
  isSelected?: boolean;
  hasError?: boolean;
  disabled?: boolean;
  onPress?: () => void;
};

/** One cell of a code. The field over the cells speaks for them. */
export const DigitBox = memo(function DigitBox({
  value,
  isSelected = false,
  hasError = false,
  disabled = false,
  onPress,
}: DigitBoxProps) {
  const { styles } = useStyles(createDigitBoxStyles);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, hasError && styles.error, isSelected && styles.selected, disabled && styles.disabled]}
    >
      <CoreText variant="heading/20-bold" style={value ? styles.digit : styles.placeholder}>
        {value || (isSelected ? '' : '_')}
      </CoreText>
    </Pressable>
  );
});
DigitBox.displayName = 'DigitBox';

export const createDigitBoxStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    box: {
      flexShrink: 1, // six of them are wider than the narrowest phones
      width: 44,
      height: 56,
      justifyContent: 'center',
      alignItems: 'center',
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: radius['radius-card'],
      backgroundColor: colors.surface.top,
    },
    error: { borderColor: colors.destructive.primary },
    selected: { borderColor: colors.text.primary },
    disabled: { opacity: 0.5 },
    digit: { color: colors.text.primary },
    placeholder: { color: colors.text.disabled },
  });
