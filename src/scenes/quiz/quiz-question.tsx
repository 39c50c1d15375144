import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { FocusedHeading } from '@/ui/focused-heading';

export type QuizQuestionProps = {
  title: string;
  description?: string | null;
  /** Labels a question that is asked again. */
  isPreviousMistake?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  colorScheme?: ColorScheme;
  /** Not yet, while it is faded out. */
  isVisible?: boolean;
};

/** The heading of a question. Long ones are set smaller. */
export function QuizQuestion({
  title,
  description,
  isPreviousMistake,
  containerStyle,
  titleStyle,
  colorScheme: forcedColorScheme,
  isVisible,
}: QuizQuestionProps) {
  const { styles } = useStyles(createStyleSheet, forcedColorScheme);
  return (
    <View style={containerStyle}>
      <FocusedHeading isVisible={isVisible}>
        {isPreviousMistake && (
          <CorvaneText type="body-16-semi-bold" style={styles.mistake}>
            {PAGES_STRINGS['bv.StoryPage'].quizMistakenAnswer}
          </CorvaneText>
        )}
        <CorvaneText type={getTitleType(title)} style={[styles.title, titleStyle]}>
          {title}
        </CorvaneText>
      </FocusedHeading>
      {description ? (
        <CorvaneText
          type={description.length > 90 ? 'subtext-14-regular' : 'body-16-regular'}
          style={styles.description}
        >
          {description}
        </CorvaneText>
      ) : null}
    </View>
  );
}

function getTitleType({ length }: string): CorvaneTextType {
  if (length <= 20) return 'heading-32-semi-bold';
  return length < 40 ? 'heading-24-semi-bold' : 'heading-20-semi-bold';
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text, error } = commonColor[colorScheme];
  return StyleSheet.create({
    // On a ground of its own: red can't be read on the blue of a dark scene.
    mistake: {
      alignSelf: 'flex-start',
      marginBottom: spacing.xxs,
      paddingHorizontal: spacing.xs,
      borderRadius: 6,
      backgroundColor: commonColor.white,
      color: error.primary,
      overflow: 'hidden',
    },
    title: { color: text.primary },
    description: { marginTop: spacing.m, color: text.primary },
  });
};
