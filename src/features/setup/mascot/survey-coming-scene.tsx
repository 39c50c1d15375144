import { useEffect } from 'react';

import { OnboardingSurveyComingStep } from '@/ui/onboarding/onboarding-survey-coming-step';

import { useSetupMascotContext } from './setup-mascot-context';

export function SurveyComingScene() {
  const { footerRef, setSurveyAnswer, setSurveyAnswerOther } = useSetupMascotContext();
  useEffect(() => footerRef.current?.changeButtonState('disabled'), [footerRef]);

  function answer(text: string) {
    setSurveyAnswer(text);
    footerRef.current?.changeButtonState('enabled');
  }
  return (
    <OnboardingSurveyComingStep onSelectedAnswerCallback={answer} onInputOtherAnswerCallback={setSurveyAnswerOther} />
  );
}
