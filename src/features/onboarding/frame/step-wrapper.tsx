import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { updateProfileInfo } from '@/api/user-calls';
import { Analytics, Events } from '@/foundation/reports/analytics';
import type { OnboardingSelectedValues, OnboardingType } from '@/store/onboarding/stored-funnel';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';
import { store } from '@/store/store';
import { useLatest } from '@/ui/use-latest';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingContext, useOnboardingStepHelpers } from '../state/onboarding-context';

type StepSettings = Omit<OnboardingStep, 'step'> & { onboardingType: OnboardingType };

type StepOfList = { onboardingType: OnboardingType; onboardingStep: OnboardingStep };

export const withOnboardingStepController = ({ onboardingType, onboardingStep: { step, ...settings } }: StepOfList) => (
  <StepWrapperComponent onboardingType={onboardingType} {...settings}>
    {step}
  </StepWrapperComponent>
);

/** Sets header and footer as its step wants them, and reports the step's answers when it is left. */
function StepWrapperComponent({ children, ...step }: StepSettings & { children: ReactNode }) {
  const { getLatestAnswers } = useOnboardingContext();
  const helpers = useOnboardingStepHelpers();
  const latestContinue = useLatest(step.continueButton?.onContinuePress ?? helpers.goToNextStep);

  const enter = useEffectEvent(() => {
    const { continueButton, isHeaderVisible, isTopPaddingEnabled, footerSecondaryButton = null } = step;
    helpers.setContinueCallback(() => latestContinue.current());
    helpers.setContinueButtonVisibility(continueButton?.visibility ?? 'enabled');
    helpers.setContinueButtonDisabled(continueButton?.disabled ?? false);
    if (isHeaderVisible !== undefined) helpers.setHeaderVisibility(isHeaderVisible);
    helpers.setIsHeaderOverPicture(false);
    if (isTopPaddingEnabled !== undefined) helpers.setTopPaddingVisibility(isTopPaddingEnabled);
    helpers.setFooterSecondaryButton(footerSecondaryButton);
    return () => reportStep({ ...step, stepIndex: helpers.currentStepIndex, answers: getLatestAnswers() });
  });
  useEffect(() => enter(), []);

  return children;
}

type LeftStep = StepSettings & { stepIndex: number; answers: OnboardingSelectedValues };

function reportStep({ stepKey, stepIndex, onboardingType, amplitudePropEvent = [], answers }: LeftStep) {
  const reported: OnboardingSelectedValues = Object.fromEntries(amplitudePropEvent.map((key) => [key, answers[key]]));
  if (reported.surveyAnswer || reported.surveyAnswerOther) reportSurvey(reported);
  const properties = { step: stepKey, stepIndex, ...(stepIndex === 0 && { onboardingType }), ...reported };
  Analytics.logEvent(Events.onboarding.onboardingStep, properties, ['amplitude']);
}

function reportSurvey({ surveyAnswer: option, surveyAnswerOther }: OnboardingSelectedValues) {
  const isOther = option === 'Other';
  const properties = { option, ...(isOther && { otherAnswer: surveyAnswerOther }) };
  Analytics.logEvent(Events.payments.answerFindSurvey, properties, ['amplitude']);
  const userId = selectCurrentUserId(store.getState());
  if (!userId) return; // signed out meanwhile
  updateProfileInfo(userId, { hdyhau_answer: isOther ? surveyAnswerOther : option }).catch(() => undefined);
}
