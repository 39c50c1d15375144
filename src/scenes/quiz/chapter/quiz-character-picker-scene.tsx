import type { CharacterPickerQuiz } from '@corvane/contract/quiz';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { COMMON_STRINGS } from '@/texts/common-strings';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useStyles } from '@/ui/use-styles';

import { CharacterGrid } from '../character-picker/character-grid';
import { useCharacterPick } from '../character-picker/use-character-pick';
import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '../quiz-scene-layout';
import { QuizzesSceneTitle } from '../quizzes-scene-title';
import { QuizCharacterPickerCard } from './quiz-character-picker-card';
import { useQuizzesSceneContext } from './quizzes-scene-context';

/** Which historical figure is meant? The card that is picked turns over and tells. */
export function QuizCharacterPickerScene({ quiz }: { quiz: CharacterPickerQuiz }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { goToNext, onUserAnswer, isQuizAPreviousMistake } = useQuizzesSceneContext();
  const { characters, selectedCardIndex, pick } = useCharacterPick(quiz, onUserAnswer);
  const hasPicked = selectedCardIndex !== -1;
  if (!characters.length) return null;

  function goOn() {
    AppVibrations.triggerMediumVibration();
    goToNext();
  }

  return (
    <View style={styles.scene}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <QuizzesSceneTitle title={quiz.title} isPreviousMistake={isQuizAPreviousMistake(quiz.id)} />
        <CharacterGrid characters={characters}>
          {(character, index) => (
            <QuizCharacterPickerCard
              key={character.id}
              quiz={quiz}
              character={character}
              isPicked={index === selectedCardIndex}
              disabled={hasPicked}
              onPress={() => pick(index)}
            />
          )}
        </CharacterGrid>
      </ScrollView>
      {hasPicked && (
        <Animated.View entering={SlideInDown.duration(400)} style={styles.footer}>
          <PrimaryButton text={COMMON_STRINGS.continue.toUpperCase()} colorScheme={colorScheme} onPress={goOn} />
        </Animated.View>
      )}
    </View>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    scene: { flex: 1, paddingTop: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + spacing.m },
    /** The last cards can be scrolled clear of the button. */
    content: { paddingBottom: getPageBottomPaddingAndButtonHeight(bottom) },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingHorizontal: spacing.xxxl,
      paddingBottom: getPageBottomPadding(bottom),
    },
  });
