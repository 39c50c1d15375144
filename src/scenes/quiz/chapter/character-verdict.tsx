import type { CharacterPickerQuiz } from '@corvane/contract/quiz';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckFullSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { useFocusOnAppear } from '@/ui/use-focus-on-appear';
import { NAME_MARGIN, NAME_TYPE } from '../character-picker/character-card-size';
import { characterCardStyles } from '../character-picker/character-face';
import { getReadableCorrectAnswer } from '../judging';
import { pickTitle } from '../pick-title';

const { correctTitle, quizCharacterPicker } = PAGES_STRINGS['bv.StoryPage'];

/** The back of a card. */
export function CharacterVerdict({ quiz, isCorrect }: { quiz: CharacterPickerQuiz; isCorrect: boolean }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const [title] = useState(() => pickTitle(correctTitle));
  const focusRef = useFocusOnAppear();
  const { success } = commonColor[colorScheme];

  return (
    <View
      ref={focusRef}
      accessible
      role="alert"
      tabIndex={-1}
      style={[characterCardStyles.shadow, styles.back, isCorrect ? styles.right : styles.wrong]}
    >
      {isCorrect ? (
        <>
          <CheckFullSvg width={24} height={24} fill={success.text} />
          <CorvaneText type="heading-16-semi-bold" style={styles.rightText}>
            {title}
          </CorvaneText>
        </>
      ) : (
        <CorvaneText type="heading-16-regular" style={styles.wrongText}>
          {quizCharacterPicker.incorrectAnswerPrefix}
          <CorvaneText type={NAME_TYPE}>{getReadableCorrectAnswer(quiz)}</CorvaneText>
          {quizCharacterPicker.incorrectAnswerSuffix}
        </CorvaneText>
      )}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { success, error } = commonColor[colorScheme];
  return StyleSheet.create({
    back: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      paddingHorizontal: Math.min(spacing.s, NAME_MARGIN),
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    right: { backgroundColor: success.background },
    wrong: { backgroundColor: error.background },
    rightText: { color: success.text, textAlign: 'center' },
    wrongText: { color: error.text, textAlign: 'center' },
  });
};
