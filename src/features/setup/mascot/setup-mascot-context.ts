import { createContext, type RefObject, use } from 'react';

import { SETUP_NSI_SCENES } from '@/foundation/constants';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';

import { createEmptySetupBasics, type SetupBasics } from '../setup-basics';

export { SETUP_NSI_SCENES as SETUP_MASCOT_NSI_SCENES } from '@/foundation/constants';

export type SetupMascotScene = (typeof SETUP_NSI_SCENES)[number];

/** `id` is the place in the selection, `name` the id of a topic or category. */
export type SelectedTopic = { id: number; name: string };

export type SetupMascotPageProps = {
  /** Of an earlier visit. */
  initialScene?: SetupMascotScene;
  onSetRootCallback?: () => void;
  onPageClose?: () => void;
};

/** The answers live in references, so that a choice draws only its own scene anew. */
export type SetupMascotContextValue = SetupBasics &
  SetupMascotPageProps & {
    selectedMainFocus: RefObject<string>;
    setSelectedMainFocus: (mainFocus: string) => void;
    selectedAgeRef: RefObject<string>;
    selectedTopics: RefObject<SelectedTopic[]>;
    setSelectedTopics: (topics: SelectedTopic[]) => void;
    /** How often the topics were set, the same ones included. */
    onSelectedTopicsChangesCount: RefObject<number>;
    surveyAnswerRef: RefObject<string | undefined>;
    setSurveyAnswer: (answer: string) => void;
    surveyAnswerOtherRef: RefObject<string | undefined>;
    setSurveyAnswerOther: (text: string) => void;
  };

export const DEFAULT_MAIN_FOCUS = 'replace-social-media';
export const DEFAULT_AGE = '18 - 24';

const createDefaultValue = (): SetupMascotContextValue => ({
  ...createEmptySetupBasics(),
  selectedMainFocus: { current: DEFAULT_MAIN_FOCUS },
  setSelectedMainFocus: EMPTY_FUNCTION,
  selectedAgeRef: { current: DEFAULT_AGE },
  selectedTopics: { current: [] },
  setSelectedTopics: EMPTY_FUNCTION,
  onSelectedTopicsChangesCount: { current: 0 },
  surveyAnswerRef: { current: undefined },
  setSurveyAnswer: EMPTY_FUNCTION,
  surveyAnswerOtherRef: { current: undefined },
  setSurveyAnswerOther: EMPTY_FUNCTION,
});

export const SetupMascotContext = createContext(createDefaultValue());
export const useSetupMascotContext = () => use(SetupMascotContext);

/** Nobody provides it: what a setup's scene reads outside the setups. */
export const SetupContext = createContext(createDefaultValue());
export const useSetupContext = () => use(SetupContext);
