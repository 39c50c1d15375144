import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { radius, spacing } from '../../tokens/spacing';
import { CoreCloseIcon, CoreSearchIcon } from '../icons/core-icons';
import type { CoreTextInputProps } from './core-text-input';
import { fieldTextInRow } from './field-text';
import { useBufferedTextInput } from './use-buffered-text-input';

type SearchInputProps = Omit<
  CoreTextInputProps,
  'hasError' | 'errorMessage' | 'description' | 'unfocusedBorderColor'
> & {
  /** After the clear button has emptied the field. */
  onClear?: () => void;
  showClearButton?: boolean;
};

export const SearchInput = memo(function SearchInput({
  ref,
  value,
  onChangeText,
  placeholder = 'Search...',
  onClear,
  showClearButton = true,
  isInsideBottomSheet = false,
  disabled = false,
  containerStyle,
  inputStyle,
  theme,
  onFocus,
  onBlur,
  ...fieldProps
}: SearchInputProps) {
  const { styles, colors } = useStyles(createSearchInputStyles, theme);
  const { InputComponent, ...input } = useBufferedTextInput({
    value,
    onChangeText,
    isInsideBottomSheet,
    ref,
    onFocus,
    onBlur,
  });

  function clear() {
    input.handleChangeText('');
    onClear?.();
    input.focusInput();
  }

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={input.focusInput}
      style={[styles.field, { borderColor: input.isFocused ? colors.text.primary : 'transparent' }, containerStyle]}
    >
      <CoreSearchIcon color={colors.text.secondary} />
      <InputComponent
        aria-label={placeholder}
        ref={input.setInputRef}
        style={[styles.text, inputStyle]}
        value={input.inputValue}
        onChangeText={input.handleChangeText}
        onFocus={input.handleFocus}
        onBlur={input.handleBlur}
        placeholder={placeholder}
        placeholderTextColor={colors.text.disabled}
        editable={!disabled}
        returnKeyType="search"
        {...fieldProps}
      />
      {showClearButton && !disabled && !!input.inputValue && (
        <Pressable role="button" aria-label="Clear search" hitSlop={8} onPress={clear}>
          <CoreCloseIcon color={colors.text.primary} />
        </Pressable>
      )}
    </Pressable>
  );
});
SearchInput.displayName = 'SearchInput';

export const createSearchInputStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-12'],
      minHeight: 56,
      padding: spacing['spacing-16'],
      borderWidth: 2,
      borderRadius: radius['radius-card'],
      backgroundColor: colors.surface.top,
      overflow: 'hidden',
    },
    text: { ...fieldTextInRow, color: colors.text.primary },
  });
