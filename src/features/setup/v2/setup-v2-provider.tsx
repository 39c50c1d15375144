import { type ReactNode, useEffect, useState } from 'react';

import { prefetchImages } from '@/foundation/image-functions';
import { useStateWithRef } from '@/foundation/value-hooks';
import { navigationFinishOnboarding } from '@/navigation/navigation';

import { useSetupBasics } from '../setup-basics';
import { SETUP_V2_IMAGES } from './setup-v2-constants';
import { createSetupV2Answers, SetupV2Context } from './setup-v2-context';

/** Holds the answers of a third setup, whose scenes are still to come. Nothing of them is kept. */
export function SetupV2Provider({ children }: { children: ReactNode }) {
  const basics = useSetupBasics('setup-step-notification-time-v2');
  const [answers] = useState(createSetupV2Answers);
  const [, setSurveyAnswer, surveyAnswerRef] = useStateWithRef<string | undefined>(undefined);
  const [, setSurveyAnswerOther, surveyAnswerOtherRef] = useStateWithRef<string | undefined>(undefined);
  useEffect(() => prefetchImages({ images: SETUP_V2_IMAGES }), []);

  return (
    <SetupV2Context
      value={{
        ...basics,
        ...answers,
        setRootScreen: navigationFinishOnboarding,
        surveyAnswerRef,
        setSurveyAnswer,
        surveyAnswerOtherRef,
        setSurveyAnswerOther,
      }}
    >
      {children}
    </SetupV2Context>
  );
}
