/*
 * Shows the title of a character question and a grid of faces that fades in. A press goes through
 * `pick`, which is given the match's `onUserAnswer`; the scene itself neither scores nor moves on.
 * Faces take a press only once the fade-in makes them touchable and while nothing is picked.
 */
import type { CharacterPickerQuiz } from '@corvane/contract/quiz';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

import { CharacterGrid } from '../character-picker/character-grid';
import { useCharacterPick } from '../character-picker/use-character-pick';
import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '../quiz-scene-layout';
import { QuizzesSceneTitle } from '../quizzes-scene-title';
import { useAnswerFadeIn } from '../use-answer-fade-in';
import { useMatchAnswersContext } from './boss-battle-quizzes-scene-context';
import { MatchCharacterPickerCard } from './match-character-picker-card';

/**
 * In characters; a title of exactly 40 already gets the `longTitle` line height.
 */
const LONG_TITLE = 40;

/** Which historical figure is meant? The match tells whether the pick was right, and moves on. */
export function MatchCharacterPickerScene({ quiz }: { quiz: CharacterPickerQuiz }) {
  const { onUserAnswer } = useMatchAnswersContext();
  const { characters, selectedCardIndex, pick } = useCharacterPick(quiz, onUserAnswer);
  const { fadeStyle, isTouchable } = useAnswerFadeIn('bossBattle');
  // Must stay below the hooks, which have to run in the same order at each render. The match's
  // clock doesn't depend on this scene, so a question without characters still runs out of time.
  if (!characters.length) return null;

  return (
    <View style={styles.scene}>
      <QuizzesSceneTitle
        title={quiz.title}
        titleStyle={quiz.title.length >= LONG_TITLE && styles.longTitle}
        colorScheme="dark"
      />
      <Animated.View style={[fadeStyle, { pointerEvents: isTouchable ? 'auto' : 'none' }]} aria-hidden={!isTouchable}>
        <CharacterGrid characters={characters}>
          {(character, index) => (
            <MatchCharacterPickerCard
              key={character.id}
              character={character}
              isPicked={index === selectedCardIndex}
              disabled={!isTouchable || selectedCardIndex !== -1}
              onPress={() => pick(index)}
            />
          )}
        </CharacterGrid>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, paddingTop: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + 100 },
  longTitle: { lineHeight: scaleToFontSettings(spacing.xl) },
});
