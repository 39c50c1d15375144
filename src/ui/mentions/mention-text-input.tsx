import { type ComponentRef, type Ref, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, type TextInputProps, View } from 'react-native';

import { type ChangedMention, hasChangedInsideMention } from '@/foundation/texts/mentions';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { typography } from '@/theme/typography';

import { useLatest } from '../use-latest';
import { useStyles } from '../use-styles';
import { useTimers } from '../use-timers';
import { MentionField } from './mention-field';
import { LINE_KEEPER } from './mention-segments';

/** A mention with the place of its line on the screen: from its upper left corner to its lower right one. */
export type MentionReport = ChangedMention & { x: number; y: number; pageX: number; pageY: number };

type MentionTextInputProps = TextInputProps & {
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
  text?: string;
  /** Tells of the mention that is being written, or that there is none. */
  onMentionInputChange?: (mention?: MentionReport) => void;
};

/** By then the field also knows where its caret is. */
const CHECK_DELAY = 100;

/** A text field that shows mentions and links, and says when somebody is being mentioned. */
export function MentionTextInput({
  inputRef,
  text = '',
  style,
  onMentionInputChange,
  onChangeText,
  onSelectionChange,
  value: _shownAsText,
  ...inputProps
}: MentionTextInputProps) {
  const { styles } = useStyles(createStyleSheet);
  const { later } = useTimers();
  const [selection, setSelection] = useState({ start: 0, end: 0 });
  const latest = useLatest({ text, selection, onMentionInputChange });
  const textToCaret = useRef<ComponentRef<typeof Text>>(null);

  function reportMention(checkedText: string) {
    const isCurrent = () => latest.current.text === checkedText;
    if (!isCurrent()) return;
    const mention = hasChangedInsideMention(checkedText, latest.current.selection.start);
    if (!mention) return latest.current.onMentionInputChange?.();
    textToCaret.current?.measureInWindow((x, y, width, height) => {
      if (!isCurrent()) return;
      latest.current.onMentionInputChange?.({ ...mention, x, y, pageX: x + width, pageY: y + height });
    });
  }
  return (
    <View style={styles.box}>
      <MentionField
        multiline
        allowFontScaling={false} // its type style has grown already
        {...inputProps}
        testID="mention-text-input"
        text={text}
        inputRef={inputRef}
        style={[styles.text, style]}
        onChangeText={(next) => {
          onChangeText?.(next);
          later(() => reportMention(next), CHECK_DELAY);
        }}
        onSelectionChange={(event) => {
          setSelection(event.nativeEvent.selection);
          onSelectionChange?.(event);
        }}
      />
      <Text aria-hidden ref={textToCaret} allowFontScaling={false} style={[styles.text, style, styles.textToCaret]}>
        {text.slice(0, selection.end)}
        {LINE_KEEPER}
      </Text>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    box: { flexGrow: 1, flexShrink: 1 },
    text: {
      ...typography['heading-19-regular'],
      textAlignVertical: 'top',
      color: commonColor[colorScheme].text.secondary,
    },
    textToCaret: {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      minHeight: 0,
      opacity: 0,
      pointerEvents: 'none',
    },
  });
