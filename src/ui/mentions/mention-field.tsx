import { StyleSheet, TextInput } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';

import { useStyles } from '../use-styles';
import { type MentionFieldProps, MentionSegments } from './mention-segments';

/** A text field whose mentions and links stand out. */
export function MentionField({ text, inputRef, ...props }: MentionFieldProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <TextInput {...props} ref={inputRef}>
      <MentionSegments text={text} style={styles.mention} />
    </TextInput>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ mention: { fontWeight: '600', color: commonColor[colorScheme].text.primary } });
