import { type ComponentProps, type ComponentRef, memo, type Ref, useMemo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { type ColorMode, palettes, type ThemeName } from '../../tokens/palettes';
import { radius, spacing } from '../../tokens/spacing';
import { fieldText } from './field-text';
import { InputNotes } from './input-notes';
import { useBufferedTextInput } from './use-buffered-text-input';

type FieldProps = ComponentProps<typeof TextInput>;

export type CoreTextInputProps = Omit<FieldProps, 'ref' | 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  hasError?: boolean;
  errorMessage?: string;
  isInsideBottomSheet?: boolean;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: FieldProps['style'];
  /** A line under the field. */
  description?: string;
  theme?: ThemeName;
  unfocusedBorderColor?: ColorValue;
};

/** A tall text field. */
export const CoreTextInput = memo(function CoreTextInput({
  ref,
  value,
  onChangeText,
  placeholder,
  hasError = false,
  errorMessage,
  isInsideBottomSheet = false,
  disabled = false,
  containerStyle,
  inputStyle,
  description,
  theme,
  unfocusedBorderColor,
  onFocus,
  onBlur,
  ...fieldProps
}: CoreTextInputProps) {
  const { colorMode } = useCoreConfig();
  const createStyles = useMemo(
    () => (context: StyleContext) => createCoreTextInputStyles(context, { colorMode }),
    [colorMode],
  );
  const { styles, colors } = useStyles(createStyles, theme);
  const { InputComponent, ...input } = useBufferedTextInput({
    value,
    onChangeText,
    isInsideBottomSheet,
    ref,
    onFocus,
    onBlur,
  });

  const borderColor = hasError
    ? colors.destructive.primary
    : input.isFocused
      ? colors.text.primary
      : unfocusedBorderColor || 'transparent';

  return (
    <View style={[styles.container, containerStyle]}>
      <InputComponent
        aria-label={placeholder}
        aria-invalid={hasError}
        ref={input.setInputRef}
        style={[styles.input, { borderColor }, inputStyle]}
        value={input.inputValue}
        onChangeText={input.handleChangeText}
        onFocus={input.handleFocus}
        onBlur={input.handleBlur}
        placeholder={placeholder}
        placeholderTextColor={colors.text.disabled}
        editable={!disabled}
        {...fieldProps}
      />
      <InputNotes description={description} hasError={hasError} errorMessage={errorMessage} theme={theme} />
    </View>
  );
});
CoreTextInput.displayName = 'CoreTextInput';

export const createCoreTextInputStyles = ({ colors }: StyleContext, { colorMode }: { colorMode?: ColorMode }) =>
  StyleSheet.create({
    container: { width: '100%' },
    input: {
      minHeight: 56,
      padding: spacing['spacing-16'],
      borderWidth: 2,
      borderRadius: radius['radius-card'],
      backgroundColor: colorMode === 'dark' ? palettes.Gray[1000] : palettes.white,
      ...fieldText,
      color: colors.text.primary,
    },
  });
