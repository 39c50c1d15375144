/*
 * Defines what the parts of a match share and offers it through two contexts. SceneFlowProps
 * describes what a flow is given from outside; MatchContextValue joins state, navigation, path and
 * multiplayer data with the refs and controls of the match. A smaller context repeats two of those
 * fields for the questions. Both have defaults, so their hooks also work where no provider is
 * above them.
 */
import type { BattleData, BattleTopic } from '@corvane/contract/battle';
import type { RiveHandle } from '@corvane/platform/rive-types';
import type { Quiz } from '@corvane/contract/quiz';
import type { Chapter, Story } from '@corvane/contract/story';
import { createContext, type ReactElement, type RefObject, use } from 'react';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import type { AnsweredQuiz, BossBattleResults } from '@/foundation/placeholder-content';

import type { QuizAnswer } from '../quiz-types';
import type { SceneNavigation, ScenePathData } from '@/scenes/shared/flow-props';
import { IDLE_MATCH, type MatchState } from './match-state';

/**
 * Reached through progressBarRef, so an animation starts with a call instead of a changed prop. A
 * mistake names its quiz, while the opponent's animation may be started without a result.
 */
export type ScoreboardHandle = {
  startProgressSuccessAnimation: () => void;
  startProgressErrorAnimation: (mistake: { quizId: number }) => void;
  startOpponentProgressAnimation: (isCorrect?: boolean) => void;
};

/** Numbers are added to the record, the quiz is appended, and the highest possible score is replaced. */
export type BossBattleResultsChange = Partial<Omit<BossBattleResults, 'quizzes'>> & { quiz?: AnsweredQuiz };

/**
 * Each field is optional, so callers must check for a callback before they use it.
 */
export type MultiplayerData = {
  isFromBattleScene?: boolean;
  battleData?: BattleData;
  selectedTopic?: BattleTopic;
  /** Tells the battle tab that a win was counted. */
  triggerBattleSceneRefresh?: () => void;
  /** Makes the battle tab look for another opponent on the same topic. */
  goBackToSearchOpponent?: () => void;
  resetBattleSceneToTopics?: () => void;
};

/**
 * The story and the chapter are complete here, whereas the context promises no more than their
 * ids.
 */
export type SceneFlowProps = {
  navigation: SceneNavigation;
  storyData: { story: Story; currentChapter: Chapter };
  bossBattleData: {
    bossBattleQuizzes: Quiz[];
    updateBossBattleResults: (change: BossBattleResultsChange) => void;
    resetBossBattleResults?: () => void;
  };
  multiplayerData?: MultiplayerData;
  pathData?: ScenePathData;
};

/**
 * The parts are merged flat, so readers take a field without knowing which part it came from. A
 * name that occurs in two parts must satisfy both types.
 */
export type MatchContextValue = MatchState &
  SceneNavigation &
  ScenePathData &
  MultiplayerData & {
    /** One quiz scene for each question. */
    componentsArray: ReactElement[];
    /** Above 0 only inside a running match. */
    numberOfContents: number;
    maxPossibleScore: number;
    showQuizContent: boolean;
    showInstructions: boolean;
    /**
     * The type asks only for close, so whatever has that method can be held here.
     */
    instructionsBottomSheetRef: RefObject<{ close: () => void } | null>;
    handleInstructionsClose: () => void;
    /**
     * This ref and the two below hold null until their targets have mounted, so current has to be
     * checked before each call.
     */
    progressBarRef: RefObject<ScoreboardHandle | null>;
    correctRiveRef: RefObject<RiveHandle | null>;
    wrongRiveRef: RefObject<RiveHandle | null>;
    onUserAnswer: (answer: QuizAnswer) => void;
    startTimer: () => void;
    stopTimer: () => void;
    resetTimer: () => void;
    exitBattle: () => void;
    forceQuizCompletion: () => void;
    updateBossBattleResults: (change: BossBattleResultsChange) => void;
    /**
     * Only the id is certain, as in the default { id: 0 }; other fields may be undefined.
     */
    story: Pick<Story, 'id'> & Partial<Story>;
    currentChapter: Pick<Chapter, 'id'> & Partial<Chapter>;
    bossBattleQuizzes: Quiz[];
    /**
     * Optional in MultiplayerData but required here, which leaves a plain boolean: readers needn't
     * handle undefined.
     */
    isFromBattleScene: boolean;
  };

/**
 * Without a provider, the controls can be called and do nothing, and numberOfContents is 0. A new
 * required field of MatchContextValue needs a default here before this compiles.
 */
export const BossBattleQuizzesSceneContext = createContext<MatchContextValue>({
  ...IDLE_MATCH,
  componentsArray: [],
  numberOfContents: 0,
  maxPossibleScore: 0,
  showQuizContent: false,
  showInstructions: false,
  instructionsBottomSheetRef: { current: null },
  handleInstructionsClose: EMPTY_FUNCTION,
  progressBarRef: { current: null },
  correctRiveRef: { current: null },
  wrongRiveRef: { current: null },
  onUserAnswer: EMPTY_FUNCTION,
  startTimer: EMPTY_FUNCTION,
  stopTimer: EMPTY_FUNCTION,
  resetTimer: EMPTY_FUNCTION,
  exitBattle: EMPTY_FUNCTION,
  forceQuizCompletion: EMPTY_FUNCTION,
  updateBossBattleResults: EMPTY_FUNCTION,
  moveToNextScene: EMPTY_FUNCTION,
  closePage: EMPTY_FUNCTION,
  story: { id: 0 },
  currentChapter: { id: 0 },
  bossBattleQuizzes: [],
  isFromBattleScene: false,
  isFromPath: false,
});

/**
 * Callers render again with each new context value, so a component that needs only the two answer
 * fields should use useMatchAnswersContext.
 */
export const useBossBattleQuizzesSceneContext = () => use(BossBattleQuizzesSceneContext);

/** The part that questions need. It stays the same while the clock ticks, so that they aren't drawn anew. */
export const MatchAnswersContext = createContext<Pick<MatchContextValue, 'numberOfContents' | 'onUserAnswer'>>({
  numberOfContents: 0,
  onUserAnswer: EMPTY_FUNCTION,
});

/**
 * Outside a provider this gives a count of 0 and an onUserAnswer that does nothing, so a question
 * can use it without first checking where it is.
 */
export const useMatchAnswersContext = () => use(MatchAnswersContext);
