import { BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ComponentProps, ComponentType } from 'react';
import { Platform, TextInput } from 'react-native';

type FieldProps = ComponentProps<typeof TextInput>;
const LibraryField = BottomSheetTextInput as ComponentType<FieldProps>;

/** A field that moves its sheet clear of the keyboard. The library's throws in a browser, and outside sheets everywhere. */
export function SheetTextInput(props: FieldProps) {
  const hasSheet = useBottomSheetInternal(true) !== null;
  return hasSheet && Platform.OS !== 'web' ? <LibraryField {...props} /> : <TextInput {...props} />;
}
