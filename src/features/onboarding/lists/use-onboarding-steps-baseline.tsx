import {
  AgeSelectSvg,
  BenefitFunSvg,
  BenefitInteractiveSvg,
  MainFocusSvg,
  TopicsSelectedSvg,
} from '@/artwork/drawings';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { AGE_ROWS, MAIN_FOCUS_CARDS } from '@/ui/onboarding/answer-options';
import { OnboardingBenefitUncovering } from '@/ui/onboarding/onboarding-benefit-uncovering';
import { OnboardingChooseTopicsStep } from '@/ui/onboarding/onboarding-choose-topics-step';
import { OnboardingFullRowCards } from '@/ui/onboarding/onboarding-full-row-cards';
import { OnboardingLargeCards } from '@/ui/onboarding/onboarding-large-cards';
import { OnboardingSurveyComingStep } from '@/ui/onboarding/onboarding-survey-coming-step';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';
import { OnboardingWelcome } from '@/ui/onboarding/onboarding-welcome';
import { FEWEST_TOPICS } from '@/ui/onboarding/topic-selection';
import { useTimers } from '@/ui/use-timers';

import { BENEFIT_CORVANE } from '../list-parts/benefit-corvane';
import { BenefitStep } from '../list-parts/benefit-step';
import { useDemoSteps } from '../list-parts/use-demo-steps';
import { useGuideSteps } from '../list-parts/use-guide-steps';
import { useHourStep } from '../list-parts/use-hour-step';
import { useStoryQuestions } from '../list-parts/use-story-questions';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import type { OnboardingStep, OnboardingStepList } from './onboarding-step';
import { useFinishOnboarding } from './use-finish-onboarding';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'];
/** Lets the reader see the press. */
const SKIP_DELAY_MS = 100;

/** For somebody who comes straight from the welcome page. */
export function useOnboardingStepsBaseline(): OnboardingStepList {
  const { isDemoStoryExperimentEnabled: hasDemo } = useShowDemoStoryExperiment();
  const helpers = useOnboardingStepHelpers();
  const { onboardingSelectedValues: answers, setSelectedValue, setContinueButtonDisabled, goToNextStep } = helpers;
  const { later } = useTimers();
  const finish = useFinishOnboarding();

  const mainFocus: OnboardingStep = {
    stepKey: 'main-focus-step',
    isHeaderVisible: true,
    continueButton: { disabled: !answers.mainFocus },
    amplitudePropEvent: ['mainFocus', 'isSkipped'],
    step: (
      <OnboardingTitleWithContentStep
        title={TEXTS.mainFocus.title}
        subtitle={TEXTS.mainFocus.subtitle}
        icon={<MainFocusSvg />}
        contentAlign="center"
        content={
          <OnboardingLargeCards
            cardSize={160}
            options={MAIN_FOCUS_CARDS}
            selectedValue={answers.mainFocus ?? null}
            onPress={(focus) => {
              setContinueButtonDisabled(false);
              setSelectedValue('mainFocus', focus);
            }}
          />
        }
        onSkipPress={() => {
          setContinueButtonDisabled(false);
          setSelectedValue('isSkipped', true);
          setSelectedValue('mainFocus', null);
          later(goToNextStep, SKIP_DELAY_MS);
        }}
      />
    ),
  };

  const age: OnboardingStep = {
    stepKey: 'age-step',
    isHeaderVisible: true,
    continueButton: { disabled: !answers.age },
    amplitudePropEvent: ['age'],
    step: (
      <OnboardingTitleWithContentStep
        title={TEXTS.age.title}
        subtitle={TEXTS.age.description}
        icon={<AgeSelectSvg />}
        contentAlign="center"
        content={
          <OnboardingFullRowCards
            options={AGE_ROWS}
            selectedValue={answers.age ?? null}
            onPress={(value) => {
              setContinueButtonDisabled(false);
              setSelectedValue('age', value);
            }}
          />
        }
      />
    ),
  };

  const chosenTopics = (answers.chooseTopics ?? []).map(({ name }) => name);
  const topics: OnboardingStep = {
    stepKey: 'choose-topics-step',
    isHeaderVisible: true,
    continueButton: { disabled: chosenTopics.length < FEWEST_TOPICS },
    footerSecondaryButton: {
      title: COMMON_STRINGS.skip.toLocaleUpperCase(),
      onPress() {
        AppVibrations.triggerMediumVibration();
        setContinueButtonDisabled(false);
        setSelectedValue('isTopicsSkipped', true);
        later(goToNextStep, SKIP_DELAY_MS);
      },
    },
    amplitudePropEvent: ['chooseTopics', 'isTopicsSkipped'],
    step: (
      <OnboardingChooseTopicsStep
        initialTopics={chosenTopics}
        setTopics={(chosen) => {
          setContinueButtonDisabled(chosen.length < FEWEST_TOPICS);
          setSelectedValue('chooseTopics', chosen);
        }}
      />
    ),
  };

  const survey: OnboardingStep = {
    stepKey: 'survey-coming-step',
    isHeaderVisible: true,
    continueButton: { disabled: !answers.surveyAnswer, onContinuePress: finish },
    amplitudePropEvent: ['surveyAnswer', 'surveyAnswerOther'],
    step: (
      <OnboardingSurveyComingStep
        initialAnswer={answers.surveyAnswer}
        initialOtherAnswer={answers.surveyAnswerOther}
        onSelectedAnswerCallback={(answer) => {
          setSelectedValue('surveyAnswer', answer);
          setContinueButtonDisabled(false);
        }}
        onInputOtherAnswerCallback={(text) => setSelectedValue('surveyAnswerOther', text)}
      />
    ),
  };

  const questions = useStoryQuestions();
  const guide = useGuideSteps({ leaveChoice: () => helpers.goToIndexStep(steps.length - 1) });
  const demo = useDemoSteps();
  const hour = useHourStep({ isHeaderVisible: !hasDemo, moveOn: goToNextStep });
  const steps: OnboardingStep[] = [
    WELCOME,
    mainFocus,
    age,
    topics,
    ...BENEFITS,
    ...(hasDemo ? [] : [hour]),
    UNCOVERING,
    BENEFIT_CORVANE,
    ...questions,
    ...guide,
    ...(hasDemo ? [...demo, hour] : []),
    survey,
  ];
  return { onboardingType: 'baseline', steps };
}

const WELCOME: OnboardingStep = { stepKey: 'welcome-step', isHeaderVisible: false, step: <OnboardingWelcome /> };

const BENEFITS: OnboardingStep[] = [
  {
    stepKey: 'topics-selected-step',
    isHeaderVisible: false,
    step: <BenefitStep {...TEXTS.topicsSelected} Drawing={TopicsSelectedSvg} />,
  },
  {
    stepKey: 'benefit-interactive-step',
    isHeaderVisible: false,
    step: <BenefitStep {...TEXTS.benefitInteractive} Drawing={BenefitInteractiveSvg} />,
  },
  {
    stepKey: 'benefit-fun-step',
    isHeaderVisible: false,
    step: <BenefitStep {...TEXTS.benefitFun} Drawing={BenefitFunSvg} />,
  },
];

const UNCOVERING: OnboardingStep = { stepKey: 'benefit-uncovering-step', step: <OnboardingBenefitUncovering /> };
