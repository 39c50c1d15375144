import { type ComponentRef, type Ref, useCallback, useRef, useState } from 'react';
import { type BlurEvent, type FocusEvent, TextInput } from 'react-native';

import { SheetTextInput } from './sheet-text-input';

type Field = ComponentRef<typeof TextInput>;

type BufferedTextInputOptions = {
  value?: string;
  onChangeText?: (text: string) => void;
  isInsideBottomSheet?: boolean;
  ref?: Ref<Field>;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
};

/**
 * A text field for pages and for sheets. In a sheet it keeps a copy of its text, so that a caller who answers late
 * doesn't undo what has been typed; a text that the caller sets on its own is taken over.
 */
export function useBufferedTextInput({
  value = '',
  onChangeText,
  isInsideBottomSheet = false,
  ref,
  onFocus,
  onBlur,
}: BufferedTextInputOptions) {
  const [text, setText] = useState(value);
  const [source, setSource] = useState({ value, isInsideBottomSheet });
  const [isFocused, setIsFocused] = useState(false);
  const currentField = useRef<Field>(null);
  if (source.value !== value || source.isInsideBottomSheet !== isInsideBottomSheet) {
    setSource({ value, isInsideBottomSheet });
    setText(value);
  }

  return {
    InputComponent: isInsideBottomSheet ? SheetTextInput : TextInput,
    inputValue: isInsideBottomSheet ? text : value,
    isFocused,
    setInputRef: useCallback(
      (field: Field | null) => {
        currentField.current = field;
        handOver(ref, field);
      },
      [ref],
    ),
    focusInput: () => currentField.current?.focus(),
    handleChangeText(newText: string) {
      setText(newText);
      onChangeText?.(newText);
    },
    handleFocus(event: FocusEvent) {
      setIsFocused(true);
      onFocus?.(event);
    },
    handleBlur(event: BlurEvent) {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
}

function handOver(ref: Ref<Field> | undefined, field: Field | null) {
  if (typeof ref === 'function') return ref(field);
  if (ref) ref.current = field;
}
