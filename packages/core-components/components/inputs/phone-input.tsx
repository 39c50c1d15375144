import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { radius, spacing } from '../../tokens/spacing';
import { CoreText } from '../core-text';
import type { CoreTextInputProps } from './core-text-input';
import { fieldTextInRow } from './field-text';
import { InputNotes } from './input-notes';
import { useBufferedTextInput } from './use-buffered-text-input';

type PhoneInputProps = Omit<CoreTextInputProps, 'unfocusedBorderColor'> & {
  /** Shown only: the text is the number without it. */
  dialingCode?: string;
  flag?: ReactNode;
};

export const PhoneInput = memo(function PhoneInput({
  ref,
  value,
  onChangeText,
  dialingCode = '+40',
  flag,
  placeholder = 'Your phone number',
  hasError = false,
  errorMessage,
  isInsideBottomSheet = false,
  disabled = false,
  containerStyle,
  inputStyle,
  description,
  theme,
  onFocus,
  onBlur,
  ...fieldProps
}: PhoneInputProps) {
  const { styles, colors } = useStyles(createPhoneInputStyles, theme);
  const { InputComponent, ...input } = useBufferedTextInput({
    value,
    onChangeText,
    isInsideBottomSheet,
    ref,
    onFocus,
    onBlur,
  });
  const borderColor = hasError ? colors.destructive.primary : input.isFocused ? colors.text.primary : 'transparent';

  return (
    <View style={[styles.container, containerStyle]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={disabled}
        onPress={input.focusInput}
        style={[styles.field, { borderColor }]}
      >
        <View style={styles.prefix}>
          {flag}
          <CoreText variant="heading/16-semibold" style={styles.dialingCode}>
            {dialingCode}
          </CoreText>
        </View>
        <View style={styles.divider} />
        <InputComponent
          aria-label={placeholder}
          aria-invalid={hasError}
          ref={input.setInputRef}
          style={[styles.text, inputStyle]}
          value={input.inputValue}
          onChangeText={input.handleChangeText}
          onFocus={input.handleFocus}
          onBlur={input.handleBlur}
          placeholder={placeholder}
          placeholderTextColor={colors.text.disabled}
          editable={!disabled}
          keyboardType="phone-pad"
          {...fieldProps}
        />
      </Pressable>
      <InputNotes description={description} hasError={hasError} errorMessage={errorMessage} theme={theme} />
    </View>
  );
});
PhoneInput.displayName = 'PhoneInput';

export const createPhoneInputStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { width: '100%' },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-12'],
      height: 56,
      paddingHorizontal: spacing['spacing-16'],
      borderWidth: 2,
      borderRadius: radius['radius-card'],
      backgroundColor: colors.surface.top,
      overflow: 'hidden',
    },
    prefix: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-8'] },
    dialingCode: { color: colors.text.secondary },
    divider: {
      width: 1,
      height: 24,
      borderRadius: radius['radius-extra-rounded'],
      backgroundColor: colors.surface.underground,
    },
    text: { ...fieldTextInRow, color: colors.text.primary },
  });
