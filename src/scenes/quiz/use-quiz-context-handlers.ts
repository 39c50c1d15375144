import { useQuizzesSceneContext } from './chapter/quizzes-scene-context';
import { useMatchAnswersContext } from './match/boss-battle-quizzes-scene-context';
import type { QuizAnswer, QuizContextKind } from './quiz-types';

type QuizCallbacks = {
  quizContext: QuizContextKind;
  onUserAnswerProp?: (answer: QuizAnswer) => void;
  onContinue?: () => void;
};

/** Sends answers to the engine that runs, else to the caller. A match moves on by itself. */
export function useQuizContextHandlers({ quizContext, onUserAnswerProp, onContinue }: QuizCallbacks) {
  const chapterContext = useQuizzesSceneContext();
  const matchContext = useMatchAnswersContext();
  const isInMatch = quizContext === 'bossBattle' && matchContext.numberOfContents > 0;
  const isInChapterContext = quizContext === 'chapter' && chapterContext.numberOfContents > 0;

  function onUserAnswer(record: QuizAnswer) {
    const { quiz, answer, isCorrect, readableCorrectAnswer } = record;
    if (isInMatch) {
      const readable = readableCorrectAnswer || String(answer);
      matchContext.onUserAnswer({ quiz, answer, isCorrect, readableCorrectAnswer: readable });
    } else if (isInChapterContext) {
      chapterContext.onUserAnswer({ quiz, answer, isCorrect });
    } else {
      onUserAnswerProp?.(record);
    }
  }

  const onContinueCallback = () => (isInChapterContext ? chapterContext.goToNext() : onContinue?.());

  return { onUserAnswer, onContinueCallback, isInChapterContext, chapterContext };
}
