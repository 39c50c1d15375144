import { useEffect, useState } from 'react';

import { shuffleArray } from '@/foundation/shuffle-array';
import { DEMO_STORY_HISTORICAL_FIGURES } from '@/store/onboarding/demo-stories';
import {
  type GuideCandidates,
  type HistoricalFigure,
  SETUP_STORY_PICK_CONTROLLER,
} from '@/store/onboarding/setup-story-pick-controller';
import { useShowAllStoriesSetupPicksExperiment, useShowDemoStoryExperiment } from '@/store/onboarding/switches';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { generateCharacter } from '@/ui/onboarding/content/generate-character';
import { GuideChoiceView } from '@/ui/onboarding/guide-carousel/guide-choice-view';
import { useGuideChoice } from '@/ui/onboarding/guide-carousel/use-guide-choice';

import { useOnboardingStepHelpers } from '../state/onboarding-context';

type OnboardingChooseCorvaneStepProps = {
  firstQuestionAnswer?: string | null;
  secondQuestionAnswer?: string | null;
  thirdQuestionAnswer?: string | null;
  onMoveToNextStep: () => void;
  onChooseCharacterCallback: (figure: HistoricalFigure) => void;
};

/** What the page's button does while the step is shown. */
export const chooseCorvaneContinueHandlerRef: { current: (() => void) | null } = { current: null };

const TEXTS = PAGES_STRINGS['bv.SetupWithLikesPage'].chooseCorvane;
const NOBODY: HistoricalFigure[] = [];

/** Offers the guides who suit the answers. With nobody to offer, the onboarding goes on. */
export function OnboardingChooseCorvaneStep(props: OnboardingChooseCorvaneStepProps) {
  const { onMoveToNextStep, onChooseCharacterCallback } = props;
  const { isDemoStoryExperimentEnabled } = useShowDemoStoryExperiment();
  const { isAllStoriesSetupPicksExperimentEnabled } = useShowAllStoriesSetupPicksExperiment();
  const { setContinueButtonText, setIsHeaderOverPicture } = useOnboardingStepHelpers();
  const [candidates] = useState(() => {
    if (isDemoStoryExperimentEnabled) return offerDemoGuides();
    return isAllStoriesSetupPicksExperimentEnabled ? offerRecommendedGuides() : offerFittingGuides(props);
  });
  const choice = useGuideChoice({
    figures: candidates?.characters ?? NOBODY,
    onSelect: onChooseCharacterCallback,
    onCloseUp: () => setIsHeaderOverPicture(true),
    onLeave: onMoveToNextStep,
    canHurry: true,
  });

  useEffect(() => {
    if (candidates) SETUP_STORY_PICK_CONTROLLER.setSetupChosenCharacter(candidates.characters[0]);
    else onMoveToNextStep();
    // oxlint-disable-next-line react/exhaustive-deps -- as the step opens
  }, []);
  useEffect(() => {
    chooseCorvaneContinueHandlerRef.current = choice.choose;
    return () => void (chooseCorvaneContinueHandlerRef.current = null);
  });
  useEffect(() => {
    setContinueButtonText(ACTIONS_STRINGS[choice.isChosen ? 'continue' : 'choose'].toLocaleUpperCase());
    return () => setContinueButtonText(ACTIONS_STRINGS.continue);
  }, [choice.isChosen, setContinueButtonText]);

  if (!candidates) return null;
  const profileTitle =
    isAllStoriesSetupPicksExperimentEnabled && SETUP_STORY_PICK_CONTROLLER.getSetupUserProfileTitle();
  return (
    <GuideChoiceView
      choice={choice}
      subtext={isDemoStoryExperimentEnabled ? TEXTS.subtextDemo : TEXTS.subtext}
      title={profileTitle || candidates.name}
      subtitle={TEXTS.subtitle}
      hidesOthers
    />
  );
}

const offerDemoGuides = (): GuideCandidates => ({
  name: 'Inspiring Leader',
  characters: shuffleArray(DEMO_STORY_HISTORICAL_FIGURES),
});

function offerRecommendedGuides(): GuideCandidates | undefined {
  const characters = SETUP_STORY_PICK_CONTROLLER.getSetupHistoricalFigures() ?? [];
  return characters.length > 0 ? { name: 'Historical Figures', characters } : undefined;
}

function offerFittingGuides(answers: OnboardingChooseCorvaneStepProps) {
  const { firstQuestionAnswer, secondQuestionAnswer, thirdQuestionAnswer } = answers;
  if (!firstQuestionAnswer || !secondQuestionAnswer || !thirdQuestionAnswer) return undefined;
  return generateCharacter({
    answer1: firstQuestionAnswer,
    answer2: secondQuestionAnswer,
    answer3: thirdQuestionAnswer,
  });
}
