import { createRef, useRef, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { markSlideOrQuizTypeAsViewed } from '@/foundation/storage/view-object-actions';
import { useAppDispatch } from '@/store/hooks';
import { markPathChapterSlidesCompleted } from '@/store/paths/paths-slice';
import { RiveStateName } from '@/ui/rive/rive-constants';

import type { SlidesSceneProps } from '@/scenes/shared/scene-props';
import { clampSlideIndex, countSteps, hasContents } from './slide-steps';
import type { SlideHandle } from './slides-scene-context';
import { useProgressReports } from './use-progress-reports';
import { useStepNarration } from './use-step-narration';

/** A second press within this time was meant for the step that has gone. */
const MOVE_PAUSE = 500;
const EXIT_STATES: (string | undefined)[] = [RiveStateName.EXIT_ANIMATION, RiveStateName.EXIT_STATE];

/** Where the reader is in a chapter's slides, and every way from there. */
export function useSlideMoves(props: SlidesSceneProps) {
  const { navigation, storyData, sceneState, pathData, completionCallbacks } = props;
  const { story, currentChapter } = storyData;
  const { slides = [] } = currentChapter;
  const dispatch = useAppDispatch();
  const [position, setPosition] = useState(() =>
    enterSlide(clampSlideIndex(sceneState.currentScene.initialSlide ?? 0, slides)),
  );
  const { slideIndex, contentIndex, slideHandleRef } = position;
  const slide = slides.at(slideIndex);
  const numberOfContents = countSteps(slides);
  const currentProgressIndex = countSteps(slides.slice(0, slideIndex)) + contentIndex;

  const narration = useStepNarration({ slide, contentIndex, slideHandleRef });
  const { reportSlideLeft, reportLastStep } = useProgressReports({
    storyData,
    pathData,
    currentSlideIndex: slideIndex,
  });

  const lastMoveAt = useRef(0);
  function startMove() {
    const now = Date.now();
    if (Math.abs(now - lastMoveAt.current) < MOVE_PAUSE) return false;
    lastMoveAt.current = now;
    return true;
  }

  function changeSlide(index: number) {
    setPosition(enterSlide(index));
    void SoundsAndSoundtracks.getInstance().playSlideChangeSound();
  }

  function goToNextSlide() {
    if (slide) markSlideOrQuizTypeAsViewed('slides', slide.type);
    changeSlide(slideIndex + 1);
    if (slideIndex + 1 === slides.length - 2) completionCallbacks.prefetchQuizPhotos();
  }

  const goToPreviousSlide = () => changeSlide(slideIndex - 1);

  return {
    currentSlide: slide,
    currentSlideIndex: slideIndex,
    currentContentIndex: contentIndex,
    currentProgressIndex,
    numberOfContents,
    slideHandleRef,
    ...narration,

    globalGoToNext(force = false) {
      if (force) lastMoveAt.current = Date.now();
      else if (!startMove()) return;
      // A voice that ends right now must not move the next step on.
      narration.silenceNarration();

      if (currentProgressIndex >= numberOfContents - 1) {
        navigation.moveToNextScene();
        reportLastStep();
      } else if (hasContents(slide) && contentIndex < slide.data.contents.length - 1) {
        slideHandleRef.current?.openNextSheet();
        setPosition({ ...position, contentIndex: contentIndex + 1 });
      } else {
        goToNextSlide();
        reportSlideLeft();
      }
    },

    globalGoToPrevious() {
      const handle = slideHandleRef.current;
      if (currentProgressIndex === 0 || EXIT_STATES.includes(handle?.getRiveStateName())) return;
      handle?.stopAutoAdvance();
      narration.silenceNarration();
      if (contentIndex > 0) {
        handle?.openPreviousSheet();
        setPosition({ ...position, contentIndex: contentIndex - 1 });
      } else {
        goToPreviousSlide();
      }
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

/** A slide that is on its way out keeps its own handle. */
const enterSlide = (slideIndex: number) => ({
  slideIndex,
  contentIndex: 0,
  slideHandleRef: createRef<SlideHandle>(),
});
