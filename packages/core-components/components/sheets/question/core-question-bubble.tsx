import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { palettes, type ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { CoreText } from '../../core-text';

export const SHARKTOOTH_WIDTH = 42;
export const SHARKTOOTH_HEIGHT = 25;
export const BUBBLE_BACKGROUND = palettes.Gray[50];

type CoreQuestionBubbleProps = { question: string; theme?: ThemeName };

/** What a mascot asks. */
export const CoreQuestionBubble = memo(function CoreQuestionBubble({ question, theme }: CoreQuestionBubbleProps) {
  const { styles } = useStyles(createQuestionBubbleStyles, theme);
  return (
    <View style={styles.container}>
      <View style={styles.bubble}>
        <CoreText variant="heading/20-bold" theme={theme} style={styles.questionText}>
          {question}
        </CoreText>
      </View>
      <View style={styles.sharktoothContainer}>
        <Svg width={SHARKTOOTH_WIDTH} height={SHARKTOOTH_HEIGHT} viewBox="0 0 42 25">
          <Path d="M0 0L21 25L42 0Z" fill={BUBBLE_BACKGROUND} />
        </Svg>
      </View>
    </View>
  );
});
CoreQuestionBubble.displayName = 'CoreQuestionBubble';

export const createQuestionBubbleStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    container: { width: '100%', alignItems: 'center' },
    bubble: {
      width: '100%',
      justifyContent: 'center',
      alignItems: 'center',
      paddingHorizontal: spacing['spacing-16'],
      paddingVertical: spacing['spacing-24'],
      borderRadius: spacing['spacing-24'],
      backgroundColor: palettes.white,
    },
    questionText: { textAlign: 'center', letterSpacing: -0.2, color: colors.text.primary },
    sharktoothContainer: { marginTop: -1, marginLeft: 200 },
  });
