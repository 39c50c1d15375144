import type { Story } from '@corvane/contract/story';
import { useRef, useState } from 'react';

import type { SceneAudioController } from '@/audio/scene/scene-audio-controller';
import { navigateToRateStoryDrawer } from '@/navigation/page-openers';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { useClosePage } from '@/ui/use-close-page';
import { useLatest } from '@/ui/use-latest';

type ClosingOptions = {
  controller: SceneAudioController;
  story: Story;
  onPageClose?: () => void;
  /** Shows the scene that the page returns to. False where the way back leads out of the page. */
  returnToFirstScene?: () => boolean;
  /** In a path, where the battle opens only after the last chapter. The story itself may not know of that yet. */
  isReadThrough?: boolean;
};

/** The ways out of a scene that end what is played. */
export function useSceneClosing(options: ClosingOptions) {
  const isLoggedIn = useAppSelector(selectLoggedState);
  const latest = useLatest({ ...options, isLoggedIn });
  const shouldRateStoryRef = useRef(false);
  const { closePage: leavePage } = useClosePage();

  const [operations] = useState(() => {
    function goBack() {
      const { controller, returnToFirstScene } = latest.current;
      controller.silence();
      if (!returnToFirstScene?.()) leavePage();
    }

    function askForRating() {
      if (shouldRateStoryRef.current) void navigateToRateStoryDrawer({ props: { story: latest.current.story } });
    }

    function closePage() {
      const { controller, onPageClose } = latest.current;
      controller.letScreenSleep();
      goBack();
      onPageClose?.();
      askForRating();
    }

    function goBackToPreviousPage() {
      leavePage();
      askForRating();
    }

    function markStoryReadyForRating() {
      const { story, isLoggedIn, isReadThrough } = latest.current;
      const chapters = story.my_progress?.chapters;
      const isRead = isReadThrough || (chapters && Object.values(chapters).every(({ completed }) => completed));
      if (isRead && !story.my_rating && isLoggedIn) shouldRateStoryRef.current = true;
    }

    return { goBack, closePage, goBackToPreviousPage, markStoryReadyForRating };
  });

  return { ...operations, shouldRateStoryRef };
}
