/*
 * Keeps a quiz's figures in shuffled order and lets one of them be picked. The pick is judged and
 * reported at once, while the vibration that tells right from wrong follows half a second later.
 */
import type { CharacterPickerQuiz } from '@corvane/contract/quiz';
import { useEffect, useRef, useState } from 'react';

import { AppVibrations } from '@/foundation/device/app-vibrations';
import { shuffleArray } from '@/foundation/shuffle-array';

import { judgeCharacter } from '../judging';
import type { QuizAnswer } from '../quiz-types';

const VERDICT_DELAY = 500;

/** The figures in the order of this appearance, of which the first one tapped counts. */
export function useCharacterPick(quiz: CharacterPickerQuiz, onAnswer: (answer: QuizAnswer) => void) {
  const [characters] = useState(() => shuffleArray(quiz.data.answers));
  const [selectedCardIndex, setSelectedCardIndex] = useState(-1);
  // A ref changes at once, whereas the state would still read -1 for a second tap before the next
  // render.
  const hasPicked = useRef(false);

  function pick(index: number) {
    // Two taps may arrive before the first one has been drawn.
    if (hasPicked.current) return;
    hasPicked.current = true;
    setSelectedCardIndex(index);
    AppVibrations.triggerMediumVibration();
    onAnswer(judgeCharacter(quiz, characters[index]));
  }

  // At -1 the lookup finds no figure, and the optional chaining yields undefined instead of
  // throwing.
  const isCorrect = characters[selectedCardIndex]?.id === quiz.data.correct_answer;
  useEffect(() => {
    if (selectedCardIndex === -1) return undefined;
    const timer = setTimeout(() => {
      if (isCorrect) AppVibrations.triggerNotificationSuccessVibration();
      else AppVibrations.triggerNotificationErrorVibration();
    }, VERDICT_DELAY);
    // Leaving the scene within the delay cancels the vibration.
    return () => clearTimeout(timer);
  }, [selectedCardIndex, isCorrect]);

  return { characters, selectedCardIndex, pick };
}
