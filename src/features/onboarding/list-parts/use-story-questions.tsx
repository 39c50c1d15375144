import { ChallengeInstinctSvg, MostProudSvg } from '@/artwork/drawings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import {
  STORY_QUESTION_1_ANSWERS,
  STORY_QUESTION_2_ANSWERS,
  STORY_QUESTION_3_ANSWERS,
} from '@/ui/onboarding/content/onboarding-content';
import { OnboardingLargeCards } from '@/ui/onboarding/onboarding-large-cards';
import { OnboardingStoryQuestionImage } from '@/ui/onboarding/onboarding-story-question-image';
import { OnboardingTitleWithContentStep } from '@/ui/onboarding/onboarding-title-with-content-step';

import type { OnboardingStep } from '../lists/onboarding-step';
import { useOnboardingStepHelpers } from '../state/onboarding-context';

const QUESTIONS = [
  { key: 'storyQuestion1', textKey: 'storyQuestion1Text', options: STORY_QUESTION_1_ANSWERS, icon: <MostProudSvg /> },
  {
    key: 'storyQuestion2',
    textKey: 'storyQuestion2Text',
    options: STORY_QUESTION_2_ANSWERS,
    icon: <ChallengeInstinctSvg />,
  },
  { key: 'storyQuestion3', textKey: 'storyQuestion3Text', options: STORY_QUESTION_3_ANSWERS, icon: <MostProudSvg /> },
] as const;

/** Three questions whose answers find a guide. */
export function useStoryQuestions() {
  const { onboardingSelectedValues, setSelectedValue, setContinueButtonDisabled } = useOnboardingStepHelpers();

  return QUESTIONS.map(({ key, textKey, options, icon }, index): OnboardingStep => {
    function choose(type: string) {
      setContinueButtonDisabled(false);
      setSelectedValue(key, type);
      setSelectedValue(textKey, options.find((option) => option.type === type)?.text ?? '');
    }
    const cards = options.map(({ type, text, icon: picture }) => ({
      value: type,
      title: text,
      image: <OnboardingStoryQuestionImage source={picture} />,
    }));
    return {
      stepKey: `story-question-${index + 1}-step`,
      continueButton: { disabled: !onboardingSelectedValues[key] },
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
              options={cards}
              selectedValue={onboardingSelectedValues[key] ?? null}
              onPress={choose}
            />
          }
        />
      ),
    };
  });
}
