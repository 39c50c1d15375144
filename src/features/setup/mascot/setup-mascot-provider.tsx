import { type ReactNode, useCallback, useRef } from 'react';

import { useStateWithRef } from '@/foundation/value-hooks';

import { useSetupBasics } from '../setup-basics';
import { SETUP_PERMISSION_LOCATION } from '../use-setup-dispatchers';
import {
  DEFAULT_AGE,
  DEFAULT_MAIN_FOCUS,
  type SelectedTopic,
  SetupMascotContext,
  type SetupMascotPageProps,
} from './setup-mascot-context';

/** Holds the answers of one visit. Nothing of them is kept. */
export function SetupMascotProvider({ children, ...pageProps }: SetupMascotPageProps & { children: ReactNode }) {
  const basics = useSetupBasics(SETUP_PERMISSION_LOCATION);
  const mainFocus = useSelectMainFocus();
  const { changesCount, ...topics } = useSetupChooseTopics();
  const selectedAgeRef = useRef<string>(DEFAULT_AGE);
  const [, setSurveyAnswer, surveyAnswerRef] = useStateWithRef<string | undefined>(undefined);
  const [, setSurveyAnswerOther, surveyAnswerOtherRef] = useStateWithRef<string | undefined>(undefined);

  return (
    <SetupMascotContext
      value={{
        ...basics,
        ...pageProps,
        ...mainFocus,
        ...topics,
        onSelectedTopicsChangesCount: changesCount,
        selectedAgeRef,
        surveyAnswerRef,
        setSurveyAnswer,
        surveyAnswerOtherRef,
        setSurveyAnswerOther,
      }}
    >
      {children}
    </SetupMascotContext>
  );
}

function useSelectMainFocus() {
  const selectedMainFocus = useRef<string>(DEFAULT_MAIN_FOCUS);
  const setSelectedMainFocus = useCallback((mainFocus: string) => {
    selectedMainFocus.current = mainFocus;
  }, []);
  return { selectedMainFocus, setSelectedMainFocus };
}

function useSetupChooseTopics() {
  const selectedTopics = useRef<SelectedTopic[]>([]);
  const changesCount = useRef(0);
  const setSelectedTopics = useCallback((topics: SelectedTopic[]) => {
    selectedTopics.current = topics;
    changesCount.current += 1;
  }, []);
  return { selectedTopics, setSelectedTopics, changesCount };
}
