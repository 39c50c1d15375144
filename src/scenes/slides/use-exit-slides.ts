import { AppVibrations } from '@/foundation/device/app-vibrations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToDeleteConfirmationDrawerPage } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useLatest } from '@/ui/use-latest';

import { useSlidesSceneContext } from './slides-scene-context';

/** The two ways out of a chapter. The slides that were read are reported already, so nothing is sent here. */
export function useExitSlides() {
  const latest = useLatest(useSlidesSceneContext());

  function closePageOverride() {
    const { story, currentChapter, currentSlideIndex, closePage } = latest.current;
    const properties = {
      storyId: story.id,
      storyTitle: story.title,
      chapterOrder: currentChapter.order,
      chapterId: currentChapter.id,
      slideIndex: currentSlideIndex,
    };
    Analytics.logEvent(Events.story.exitSlides, properties, ['amplitude']);
    closePage();
  }

  function onClosePress() {
    latest.current.stopCurrentAutoAdvance();
    AppVibrations.triggerMediumVibration();
    void navigateToDeleteConfirmationDrawerPage({
      props: {
        confirmDeleteText: ACTIONS_STRINGS.exitChapter,
        description: PAGES_STRINGS['bv.StoryPage'].storyCloseConfirmationText,
        onDelete: closePageOverride,
        disableTapOutside: true,
      },
    });
  }

  return { closePageOverride, onClosePress };
}
