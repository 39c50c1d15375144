import { Analytics, Events } from '@/foundation/reports/analytics';

import type { SelectedTopic, SetupMascotScene } from './setup-mascot-context';

type Properties = Record<string, string | number | boolean | string[]>;

const { afterSiSetupMascot, setupNSIMascot } = Events.onboarding;

const logStep = (step: SetupMascotScene, properties: Properties = {}, event: string = setupNSIMascot) =>
  Analytics.logEvent(event, { step, ...properties }, ['amplitude']);

const LOGGERS = {
  onPersonalizedHiSceneAnalytics: () => logStep('personalized-hi-mascot', {}, afterSiSetupMascot),
  onMainFocusSceneAnalytics: ({ mainFocus }: { mainFocus: string }) =>
    logStep('main-focus-mascot', { main_focus: mainFocus }),
  onSkipMainFocusSceneAnalytics: () => logStep('main-focus-mascot', { is_skip: true }),
  onAgeSceneAnalytics: ({ age }: { age: string }) => logStep('age-mascot', { selectedAge: age }),
  onChooseTopicsSceneAnalytics: ({ topics, changesCount }: { topics: SelectedTopic[]; changesCount: number }) =>
    logStep('choose-topics-mascot', {
      totalTopic: topics.length,
      topics: topics.map(({ name }) => name),
      changesCount,
    }),
  onTopicsSelectedAnalytics: () => logStep('topics-selected-mascot'),
  onBenefitInteractiveAnalytics: () => logStep('benefit-interactive-mascot'),
  onBenefitFunAnalytics: () => logStep('benefit-fun-mascot'),
  onNotificationTimeQuestionSceneAnalytics: ({ hour }: { hour: number }) =>
    logStep('notification-time-question-mascot', { hour }),
  onBenefitUncoveringSceneAnalytics: () => logStep('benefit-uncovering-mascot'),
  onSurveyComingSceneAnalytics: () => logStep('survey-coming-mascot'),
};

/** One logger for each scene that is left. */
export const useSetupMascotNSIPageAnalytics = () => LOGGERS;
