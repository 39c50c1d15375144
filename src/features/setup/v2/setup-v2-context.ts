import { createContext, type RefObject, use } from 'react';

import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';

import { createEmptySetupBasics, type SetupBasics } from '../setup-basics';
import type {
  SETUP_V2_CHARACTER_PICKER_OPTIONS,
  SETUP_V2_CHOOSE_TOPICS_OPTIONS,
  SETUP_V2_QUIZ_POLL_OPTIONS,
  SETUP_V2_SOURCE_OF_INFORMATION_OPTIONS,
  SetupV2Goal,
} from './setup-v2-constants';

/** The answers live in references, so that a choice draws only its own scene anew. */
export type SetupV2Answers = {
  selectGoalResponseRef: RefObject<SetupV2Goal | undefined>;
  topicsSelectedRef: RefObject<typeof SETUP_V2_CHOOSE_TOPICS_OPTIONS>;
  sourcesOfInformationSelectedRef: RefObject<typeof SETUP_V2_SOURCE_OF_INFORMATION_OPTIONS>;
  quizCharacterPickerOptionRef: RefObject<(typeof SETUP_V2_CHARACTER_PICKER_OPTIONS)[number] | undefined>;
  quizPollOptionRef: RefObject<(typeof SETUP_V2_QUIZ_POLL_OPTIONS)[number] | undefined>;
  /** Whether the reference event was said to come first. */
  quizTimelineAnswerRef: RefObject<boolean | undefined>;
  quizTrueFalseAnswerRef: RefObject<boolean | undefined>;
  setRootCalled: RefObject<boolean>;
};

export const createSetupV2Answers = (): SetupV2Answers => ({
  selectGoalResponseRef: { current: undefined },
  topicsSelectedRef: { current: [] },
  sourcesOfInformationSelectedRef: { current: [] },
  quizCharacterPickerOptionRef: { current: undefined },
  quizPollOptionRef: { current: undefined },
  quizTimelineAnswerRef: { current: undefined },
  quizTrueFalseAnswerRef: { current: undefined },
  setRootCalled: { current: false },
});

export type SetupV2ContextValue = Omit<SetupBasics, 'updateBackgroundAnimatedColor'> &
  Partial<Pick<SetupBasics, 'updateBackgroundAnimatedColor'>> &
  SetupV2Answers & {
    setRootScreen: () => void;
    surveyAnswerRef: RefObject<string | undefined>;
    setSurveyAnswer: (answer: string) => void;
    surveyAnswerOtherRef: RefObject<string | undefined>;
    setSurveyAnswerOther: (text: string) => void;
  };

export const SetupV2Context = createContext<SetupV2ContextValue>({
  ...createEmptySetupBasics(),
  ...createSetupV2Answers(),
  updateBackgroundAnimatedColor: undefined,
  setRootScreen: EMPTY_FUNCTION,
  surveyAnswerRef: { current: undefined },
  setSurveyAnswer: EMPTY_FUNCTION,
  surveyAnswerOtherRef: { current: undefined },
  setSurveyAnswerOther: EMPTY_FUNCTION,
});

export const useSetupV2Context = () => use(SetupV2Context);
