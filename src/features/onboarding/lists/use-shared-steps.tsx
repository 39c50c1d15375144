import { NotificationService } from '@/api/notification-service';
import {
  BenefitCorvaneSvg,
  ChallengeInstinctSvg,
  MainFocusSvg,
  MostProudSvg,
  TopicsSelectedSvg,
} from '@/artwork/drawings';
import { isOverAndroid13 } from '@/foundation/device/device';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { useShowDemoStoryExperiment } from '@/store/onboarding/switches';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import {
  STORY_QUESTION_1_ANSWERS,
  STORY_QUESTION_2_ANSWERS,
  STORY_QUESTION_3_ANSWERS,
} from '@/ui/onboarding/content/onboarding-content';
import { OnboardingCarouselRow } from '@/ui/onboarding/onboarding-carousel-row';
import { OnboardingFullWidthImage } from '@/ui/onboarding/onboarding-full-width-image';
import { OnboardingLargeCards } from '@/ui/onboarding/onboarding-large-cards';
import { OnboardingStoryQuestionImage } from '@/ui/onboarding/onboarding-story-question-image';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';
import { RateApp } from '@/ui/rate-app';

import { OnboardingChooseCorvaneStep, chooseCorvaneContinueHandlerRef } from '../steps/onboarding-choose-corvane-step';
import { OnboardingDemoStoryStep } from '../steps/onboarding-demo-story-step';
import { OnboardingNotificationsHourPickerStep } from '../steps/onboarding-notifications-hour-picker-step';
import { OnboardingSearchingStep } from '../steps/onboarding-searching-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';
import { BenefitStep } from './benefit-step';
import type { OnboardingStep } from './onboarding-step';
import { useSendOnboardingData } from './send-answers';

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'];

const CORVANE_PICTURE = require('../../../../assets/assets/setup/welcome-benefit-corvane.webp');

const QUESTIONS = [
  {
    key: 'storyQuestion1',
    textKey: 'storyQuestion1Text',
    answers: STORY_QUESTION_1_ANSWERS,
    icon: <MostProudSvg />,
  },
  {
    key: 'storyQuestion2',
    textKey: 'storyQuestion2Text',
    answers: STORY_QUESTION_2_ANSWERS,
    icon: <ChallengeInstinctSvg />,
  },
  {
    key: 'storyQuestion3',
    textKey: 'storyQuestion3Text',
    answers: STORY_QUESTION_3_ANSWERS,
    icon: <MostProudSvg />,
  },
] as const;

/** Steps of more than one list. Where they lead to is the list's affair. */
export function useSharedSteps() {
  const helpers = useOnboardingStepHelpers();
  const { onboardingSelectedValues: answers, setSelectedValue, setContinueButtonDisabled, goToNextStep } = helpers;
  const { isDemoStoryExperimentEnabled } = useShowDemoStoryExperiment();
  const sendOnboardingData = useSendOnboardingData();

  const benefitCorvane: OnboardingStep = {
    stepKey: 'benefit-corvane-step',
    step: (
      <OnboardingTitleWithContentStep
        title={TEXTS.benefitCorvane.title}
        subtitle={TEXTS.benefitCorvane.subtitle}
        icon={<BenefitCorvaneSvg />}
        contentAlign="flex-start"
        content={<OnboardingFullWidthImage source={CORVANE_PICTURE} subtitle={TEXTS.benefitCorvane.footerMascotText} />}
      />
    ),
  };

  const storyQuestions = QUESTIONS.map(({ key, textKey, answers: options, icon }, index): OnboardingStep => {
    function choose(type: string) {
      setContinueButtonDisabled(false);
      setSelectedValue(key, type);
      setSelectedValue(textKey, options.find((option) => option.type === type)?.text ?? '');
    }
    return {
      stepKey: `story-question-${index + 1}-step`,
      continueButton: { disabled: true },
      amplitudePropEvent: [key],
      step: (
        <OnboardingTitleWithContentStep
          title={PAGES_STRINGS['bv.OnboardingPage'][key].title}
          icon={icon}
          contentAlign="center"
          content={
            <OnboardingLargeCards
              cardSize={180}
              titleTextType="subtext-14-semi-bold"
              options={options.map((option) => ({
                title: option.text,
                image: <OnboardingStoryQuestionImage source={option.icon} />,
                value: option.type,
              }))}
              selectedValue={answers[key] ?? null}
              onPress={choose}
            />
          }
        />
      ),
    };
  });

  /** Sends the answers while it searches. */
  const createSearching = (subtitle: string, moveOn: () => void): OnboardingStep => ({
    stepKey: 'searching-step',
    isHeaderVisible: false,
    continueButton: { visibility: 'invisible' },
    step: (
      <OnboardingSearchingStep
        subtitle={subtitle}
        onMountCallback={sendOnboardingData}
        onNextPress={() => {
          Analytics.logEvent(Events.release1450.askForRateInApp, { location: 'onboarding-searching-step' }, [
            'amplitude',
          ]);
          void RateApp.showInAppReview({ callbackAfterRate: moveOn });
        }}
      />
    ),
  });

  const createGuideSearch = () =>
    createSearching(
      isDemoStoryExperimentEnabled
        ? TEXTS.SearchingForContentScene.demoStorySubtitle
        : TEXTS.SearchingForContentScene.row4,
      goToNextStep,
    );

  const createGuideChoice = (moveOn: () => void): OnboardingStep => ({
    stepKey: 'choose-corvane-step',
    isHeaderVisible: true,
    continueButton: { onContinuePress: () => chooseCorvaneContinueHandlerRef.current?.() },
    amplitudePropEvent: ['corvaneCharacter'],
    step: (
      <OnboardingChooseCorvaneStep
        firstQuestionAnswer={answers.storyQuestion1}
        secondQuestionAnswer={answers.storyQuestion2}
        thirdQuestionAnswer={answers.storyQuestion3}
        onMoveToNextStep={moveOn}
        onChooseCharacterCallback={({ character: { id, name } }) => setSelectedValue('corvaneCharacter', { id, name })}
      />
    ),
  });

  /** The chosen guide's short story, and a word after it. */
  const demoStory: OnboardingStep[] = [
    {
      stepKey: 'demo-story-step',
      isHeaderVisible: false,
      isTopPaddingEnabled: false,
      continueButton: { visibility: 'invisible' },
      step: <OnboardingDemoStoryStep onMoveToNextStep={goToNextStep} />,
    },
    {
      isHeaderVisible: false,
      isTopPaddingEnabled: true,
      ...(answers.demoStorySkipped
        ? {
            stepKey: 'demo-story-skipped-step',
            step: (
              <OnboardingTitleWithContentStep
                title={TEXTS.storiesFromHistory.title}
                subtitle={`${TEXTS.storiesFromHistory.subtitleStart}${answers.corvaneCharacter?.name ?? ''}${TEXTS.storiesFromHistory.subtitleEnd}`}
                icon={<MainFocusSvg />}
                contentAlign="center"
                content={<OnboardingCarouselRow />}
              />
            ),
          }
        : {
            stepKey: 'benefit-stories-step',
            step: <BenefitStep {...TEXTS.benefitStories} Drawing={TopicsSelectedSvg} />,
          }),
    },
  ];

  const createHour = ({
    moveOn,
    isHeaderVisible,
  }: {
    moveOn: () => void;
    isHeaderVisible: boolean;
  }): OnboardingStep => {
    async function requestNotificationsPermission({ onFinally }: { onFinally: () => void }) {
      await NotificationService.requestPermissions({ location: 'notification-time-question-step' });
      setSelectedValue('hasAcceptedNotificationsPermission', true); // the question counts, whatever the answer
      onFinally();
    }
    return {
      isHeaderVisible,
      isTopPaddingEnabled: true,
      stepKey: 'notifications-hour-picker-step',
      amplitudePropEvent: ['notificationHour'],
      continueButton: {
        onContinuePress() {
          if (isOverAndroid13()) void requestNotificationsPermission({ onFinally: moveOn });
          else moveOn();
          helpers.updateBackgroundAnimation({ reset: true });
        },
      },
      step: (
        <OnboardingNotificationsHourPickerStep
          initialSelectedIndex={answers.notificationHour ?? null}
          setSelectedIndex={(index) => setSelectedValue('notificationHour', index)}
        />
      ),
    };
  };

  return {
    benefitCorvane,
    storyQuestions,
    createSearching,
    createGuideSearch,
    createGuideChoice,
    demoStory,
    createHour,
  };
}
