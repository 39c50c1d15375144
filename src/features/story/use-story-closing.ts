import type { Story } from '@corvane/contract/story';
import { useRef, useState } from 'react';

import type { SceneAudioController } from '@/audio/scene/scene-audio-controller';
import { navigateToRateStoryDrawer } from '@/navigation/page-openers';
import { useClosePage } from '@/ui/use-close-page';
import { useLatest } from '@/ui/use-latest';

import type { createStoryRun } from './story-run';
import type { StoryScene } from '@/scenes/shared/story-scene';

type ClosingOptions = {
  controller: SceneAudioController;
  story: Story;
  isLoggedIn: boolean;
  run: ReturnType<typeof createStoryRun>;
  onPageClose?: () => void;
};

const SCENES_THAT_LEAVE: StoryScene[] = ['story-info', 'quizzes', 'unlock-character', 'boss-battle-results'];

/** The ways out of a chapter, and out of the page. */
export function useStoryClosing(options: ClosingOptions) {
  const latest = useLatest(options);
  const shouldRateStoryRef = useRef(false);
  const { closePage: goBackToPreviousPage } = useClosePage();

  const [operations] = useState(() => {
    function goBack() {
      const { controller, run } = latest.current;
      controller.silence();
      if (SCENES_THAT_LEAVE.includes(run.getPosition().currentScene.scene)) goBackToPreviousPage();
      else run.goBackToStoryInfo();
    }

    function closePage() {
      const { controller, story, onPageClose } = latest.current;
      controller.letScreenSleep();
      goBack();
      onPageClose?.();
      if (shouldRateStoryRef.current) void navigateToRateStoryDrawer({ props: { story } });
    }

    function markStoryReadyForRating() {
      const { story, isLoggedIn } = latest.current;
      const chapters = story.my_progress?.chapters;
      const isRead = chapters && Object.values(chapters).every(({ completed }) => completed);
      if (isRead && !story.my_rating && isLoggedIn) shouldRateStoryRef.current = true;
    }

    return { goBack, closePage, markStoryReadyForRating };
  });

  return { ...operations, goBackToPreviousPage, shouldRateStoryRef };
}
