import type { Chapter, Story } from '@corvane/contract/story';
import { createContext, type ReactElement, type RefObject, use } from 'react';

import { EMPTY_FUNCTION, EMPTY_TRUE_FUNCTION } from '@/foundation/default-callbacks';

import type { AnswerValue, QuizAnswer } from '../quiz-types';
import type { ScenePathData } from '@/scenes/shared/flow-props';

export type QuizzesProgressBarHandle = {
  startProgressSuccessAnimation: () => void;
  startProgressErrorAnimation: (mistake: { quizId: number; answer: AnswerValue }) => void;
  startStreakAnimation: () => void;
};

export type QuizzesSceneContextValue = ScenePathData & {
  /** One quiz scene for each position, those asked again included. */
  componentsArray: ReactElement[];
  /** Quizzes of the chapter, each counted once; above 0 only inside a running engine. */
  numberOfContents: number;
  currentQuizIndex: number;
  /** The position before this one; nothing at the first. */
  prevQuizIndex?: number;
  correctQuizIds: readonly number[];
  /** Right answers in a row. */
  currentStreak: number;
  progressBarRef: RefObject<QuizzesProgressBarHandle | null>;
  /** Counts once at each position, after the answer there. */
  goToNext: () => void;
  goToPrevious: () => void;
  onUserAnswer: (answer: Omit<QuizAnswer, 'readableCorrectAnswer'>) => void;
  /** True while a quiz is shown again after a wrong answer. */
  isQuizAPreviousMistake: (quizId: number) => boolean;
  story: Pick<Story, 'id'> & Partial<Story>;
  currentChapter: Pick<Chapter, 'id'> & Partial<Chapter>;
  chapters: Chapter[];
  isCurrentChapterTheLastOne: boolean;
  nextChapter?: Chapter;
  showSoundSettings: () => void;
  closePage: () => void;
};

export const QuizzesSceneContext = createContext<QuizzesSceneContextValue>({
  componentsArray: [],
  numberOfContents: 0,
  currentQuizIndex: 0,
  correctQuizIds: [],
  currentStreak: 0,
  progressBarRef: { current: null },
  goToNext: EMPTY_FUNCTION,
  goToPrevious: EMPTY_FUNCTION,
  onUserAnswer: EMPTY_FUNCTION,
  isQuizAPreviousMistake: EMPTY_TRUE_FUNCTION,
  story: { id: 0 },
  currentChapter: { id: 0 },
  chapters: [],
  isCurrentChapterTheLastOne: false,
  showSoundSettings: EMPTY_FUNCTION,
  closePage: EMPTY_FUNCTION,
  isFromPath: false,
});

export const useQuizzesSceneContext = () => use(QuizzesSceneContext);
