import { memo } from 'react';
import { Pressable } from 'react-native';

import { useSemanticColors } from '../../hooks/use-theme';
import { spacing } from '../../tokens/spacing';
import { CoreCloseIcon, CoreSearchIcon } from '../icons/core-icons';
import { FieldRow, type TextFieldProps, useTextField } from './text-field';

type SearchInputProps = Omit<TextFieldProps, 'hasError'> & {
  /** After the clear button has emptied the field. */
  onClear?: () => void;
  showClearButton?: boolean;
};

export const SearchInput = memo(function SearchInput({
  placeholder = 'Search...',
  onClear,
  showClearButton = true,
  containerStyle,
  inputStyle,
  ...props
}: SearchInputProps) {
  const { disabled, theme } = props;
  const { text } = useSemanticColors(theme);
  const field = useTextField({ placeholder, returnKeyType: 'search', ...props });

  function clear() {
    field.handleChangeText('');
    onClear?.();
    field.focusInput();
  }

  return (
    <FieldRow
      {...{ field, inputStyle, disabled, theme }}
      style={[{ paddingVertical: spacing['spacing-16'] }, containerStyle]}
      left={<CoreSearchIcon color={text.secondary} />}
      right={
        showClearButton &&
        !disabled &&
        !!field.inputValue && (
          <Pressable role="button" aria-label="Clear search" hitSlop={8} onPress={clear}>
            <CoreCloseIcon color={text.primary} />
          </Pressable>
        )
      }
    />
  );
});
SearchInput.displayName = 'SearchInput';
