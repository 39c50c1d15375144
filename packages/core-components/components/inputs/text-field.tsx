import type { ComponentProps, ComponentRef, ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextInput, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useSemanticColors } from '../../hooks/use-theme';
import type { ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { fieldText } from './field-text';
import { useBufferedTextInput } from './use-buffered-text-input';

type InputProps = ComponentProps<typeof TextInput>;

export type TextFieldProps = Omit<InputProps, 'ref' | 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  hasError?: boolean;
  isInsideBottomSheet?: boolean;
  disabled?: boolean;
  theme?: ThemeName;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: InputProps['style'];
};

/** A field that says what it is for, and the colour in which its border shows how it stands. */
export function useTextField({
  ref,
  value,
  onChangeText,
  onFocus,
  onBlur,
  isInsideBottomSheet,
  placeholder,
  hasError = false,
  disabled = false,
  theme,
  ...otherProps
}: Omit<TextFieldProps, 'containerStyle' | 'inputStyle'>) {
  const { text, destructive } = useSemanticColors(theme);
  const buffered = useBufferedTextInput({ value, onChangeText, isInsideBottomSheet, ref, onFocus, onBlur });
  return {
    ...buffered,
    borderColor: hasError ? destructive.primary : buffered.isFocused ? text.primary : undefined,
    fieldProps: {
      'aria-label': placeholder,
      'aria-invalid': hasError,
      ref: buffered.setInputRef,
      value: buffered.inputValue,
      onChangeText: buffered.handleChangeText,
      onFocus: buffered.handleFocus,
      onBlur: buffered.handleBlur,
      placeholder,
      placeholderTextColor: text.disabled,
      editable: !disabled,
      ...otherProps,
    },
  };
}

type FieldRowProps = {
  field: ReturnType<typeof useTextField>;
  inputStyle: TextFieldProps['inputStyle'];
  /** Before the text, and after it. */
  left: ReactNode;
  right?: ReactNode;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  theme?: ThemeName;
};

/** A field among other things, all of which lead into it. */
export function FieldRow({ field, inputStyle, left, right, disabled, style, theme }: FieldRowProps) {
  const { styles } = useStyles(createFieldRowStyles, theme);
  const { InputComponent, fieldProps, borderColor = 'transparent', focusInput } = field;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={focusInput}
      style={[styles.row, { borderColor }, style]}
    >
      {left}
      <InputComponent {...fieldProps} style={[styles.text, inputStyle]} />
      {right}
    </Pressable>
  );
}

const createFieldRowStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-12'],
      minHeight: 56,
      paddingHorizontal: spacing['spacing-16'],
      borderWidth: 2,
      borderRadius: radius['radius-card'],
      backgroundColor: colors.surface.top,
      overflow: 'hidden',
    },
    text: { ...fieldText, flex: 1, minWidth: 0, padding: 0, color: colors.text.primary },
  });
