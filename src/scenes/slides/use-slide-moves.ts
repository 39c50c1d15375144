import { useAppDispatch } from '@/store/hooks';
import { markPathChapterSlidesCompleted } from '@/store/paths/paths-slice';

import type { SlidesSceneProps } from '@/scenes/shared/scene-props';
import { STORY_PACE } from './slides-scene-context';
import { useProgressReports } from './use-progress-reports';
import { useSlideSteps } from './use-slide-steps';

/** The reader's ways through the slides of a story or a path's node, with what the server hears of them. */
export function useSlideMoves({ navigation, storyData, sceneState, pathData, completionCallbacks }: SlidesSceneProps) {
  const { story, currentChapter } = storyData;
  const dispatch = useAppDispatch();
  const { steps, goForward, startMove } = useSlideSteps({
    slides: currentChapter.slides,
    initialSlide: sceneState.currentScene.initialSlide,
    voiceDelay: STORY_PACE.voiceDelay,
    prefetchQuizPhotos: completionCallbacks.prefetchQuizPhotos,
  });
  const { reportSlideLeft, reportLastStep } = useProgressReports({
    storyData,
    pathData,
    currentSlideIndex: steps.currentSlideIndex,
  });

  return {
    ...steps,

    globalGoToNext(force = false) {
      const left = goForward(force);
      if (left === 'slide') reportSlideLeft();
      if (left !== 'slides') return;
      steps.silenceNarration();
      navigation.moveToNextScene();
      reportLastStep();
    },

    globalGoToPath() {
      if (!startMove()) return;
      const { isFromPath, path } = pathData;
      if (isFromPath && path) {
        dispatch(markPathChapterSlidesCompleted({ pathId: path.id, storyId: story.id, chapterId: currentChapter.id }));
      }
      navigation.goBack();
    },
  };
}
