import type { ComponentRef, Ref } from 'react';
import { type StyleProp, Text, type TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { normalizeMentionsStrings } from '@/foundation/texts/mentions';

export type MentionFieldProps = Omit<TextInputProps, 'value' | 'children'> & {
  text: string;
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
};

/** At the end of a text that is measured: without it, an empty last line would not count. */
export const LINE_KEEPER = '\u200b';

/** The pieces of a text, with its mentions and links in a style of their own. */
export const MentionSegments = ({ text, style }: { text: string; style: StyleProp<TextStyle> }) =>
  normalizeMentionsStrings(text).map(({ value, type }, index) => (
    <Text key={index} style={type !== 'normal' && style}>
      {value}
    </Text>
  ));
