import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToAlertPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import type { RichDescriptionRun } from '@/ui/templates/alert/alert-description';

import { useSlidesSceneContext } from '@/scenes/slides/slides-scene-context';
import { useDemoStoryContext } from '../demo-story-context';

const { title, descriptionStart, descriptionEnd } = PAGES_STRINGS['bv.SetupWithLikesPage'].skipDemoStoryAlert;

/** Asks whether to leave the story. Nothing moves on behind the question, and the voice goes on after a "no". */
export function useSkip() {
  const { story, closePage, pauseNarration, resumeNarration } = useDemoStoryContext();
  const { currentSlideIndex, stopCurrentAutoAdvance } = useSlidesSceneContext();

  function skip() {
    Analytics.logEvent(Events.onboarding.skipDemoStoryOnboarding, { currentSlideIndex }, ['amplitude']);
    closePage(true);
  }

  return () =>
    void navigateToAlertPage({
      props: {
        title,
        titleType: 'heading-24-semi-bold',
        removeHeaderPadding: true,
        richDescription: describeSkip(story.main_character?.name),
        actionButtonText: ACTIONS_STRINGS.skip,
        cancelButtonText: ACTIONS_STRINGS.cancel,
        onComponentAppear() {
          stopCurrentAutoAdvance();
          pauseNarration();
        },
        onActionPress: skip,
      },
      onPageClose: resumeNarration,
    });
}

const describeSkip = (name = ''): RichDescriptionRun[] => [
  { text: descriptionStart, type: 'subtext-14-regular' },
  { text: ` ${name}`, type: 'subtext-14-semi-bold' },
  { text: '.', type: 'subtext-14-regular' },
  { text: descriptionEnd, type: 'subtext-14-regular' },
];
