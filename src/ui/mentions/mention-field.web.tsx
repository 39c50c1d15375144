import { StyleSheet, Text, TextInput, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';

import { useStyles } from '../use-styles';
import { LINE_KEEPER, type MentionFieldProps, MentionSegments } from './mention-segments';

/**
 * A browser's text field knows one style only. Its own text is invisible, so that a copy behind it can show the mentions
 * and links, which also gives the field its height.
 */
export function MentionField({ text, inputRef, style, ...props }: MentionFieldProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const caret: object = { caretColor: commonColor[colorScheme].text.primary };
  return (
    <View>
      <Text aria-hidden style={style}>
        <MentionSegments text={text} style={styles.mention} />
        {LINE_KEEPER}
      </Text>
      <TextInput {...props} ref={inputRef} value={text} style={[style, styles.field, caret]} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { primary } = commonColor[colorScheme].text;
  return StyleSheet.create({
    // Bolder letters would be wider than those that the caret stands between.
    mention: { color: primary, textShadowColor: primary, textShadowOffset: { width: 0.4, height: 0 } },
    field: {
      ...StyleSheet.absoluteFill,
      width: '100%',
      height: '100%',
      color: 'transparent',
      backgroundColor: 'transparent',
      overflow: 'hidden',
    },
  });
};
