/*
 * Chooses the scene element by quiz type: three types share QuizChoiceScene, which is told the
 * context, while the character picker has a separate scene for chapters.
 */
import type { Quiz } from '@corvane/contract/quiz';

import { QuizCharacterPickerScene } from './chapter/quiz-character-picker-scene';
import { QuizChoiceScene } from './choice/quiz-choice-scene';
import { MatchCharacterPickerScene } from './match/match-character-picker-scene';
import type { QuizContextKind } from './quiz-types';
import { QuizTrueFalseScene } from './true-false/quiz-true-false-scene';

/** The scene of a quiz, for either engine. */
export function getQuizComponent(quiz: Quiz, quizContext: QuizContextKind) {
  // There is no default, so a type without a case would yield undefined.
  switch (quiz.type) {
    case 'character-picker':
      // Whatever isn't a chapter gets the match picker, so a further context would land there too.
      return quizContext === 'chapter' ? (
        <QuizCharacterPickerScene quiz={quiz} />
      ) : (
        <MatchCharacterPickerScene quiz={quiz} />
      );
    case 'true-false':
      return <QuizTrueFalseScene quiz={quiz} quizContext={quizContext} />;
    case 'binary-choice':
    case 'multiple-choice':
    case 'timeline':
      return <QuizChoiceScene quiz={quiz} quizContext={quizContext} />;
  }
}
