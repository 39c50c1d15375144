import type { Slide } from '@corvane/contract/slide';
import { createRef, useRef, useState } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { markSlideOrQuizTypeAsViewed } from '@/foundation/storage/view-object-actions';
import { RiveStateName } from '@/ui/rive/rive-constants';

import { clampSlideIndex, countSteps, hasContents } from './slide-steps';
import type { SlideHandle } from './slides-scene-context';
import { useStepNarration } from './use-step-narration';

type SlideStepsOptions = {
  slides?: Slide[];
  initialSlide?: number;
  /** Milliseconds before the voice of each step. */
  voiceDelay: number;
  prefetchQuizPhotos: () => void;
};

/** A second press within this time was meant for the step that has gone. */
const MOVE_PAUSE = 500;
const EXIT_STATES: (string | undefined)[] = [RiveStateName.EXIT_ANIMATION, RiveStateName.EXIT_STATE];

/** Where the reader is in a chapter's slides, and the steps to both sides. */
export function useSlideSteps({ slides = [], initialSlide = 0, voiceDelay, prefetchQuizPhotos }: SlideStepsOptions) {
  const [position, setPosition] = useState(() => enterSlide(clampSlideIndex(initialSlide, slides)));
  const { slideIndex, contentIndex, slideHandleRef } = position;
  const slide = slides.at(slideIndex);
  const numberOfContents = countSteps(slides);
  const currentProgressIndex = countSteps(slides.slice(0, slideIndex)) + contentIndex;
  const narration = useStepNarration({ slide, contentIndex, slideHandleRef, delay: voiceDelay });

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
    if (slideIndex + 1 === slides.length - 2) prefetchQuizPhotos();
  }

  const goToPreviousSlide = () => changeSlide(slideIndex - 1);

  return {
    steps: {
      currentSlide: slide,
      currentSlideIndex: slideIndex,
      currentContentIndex: contentIndex,
      currentProgressIndex,
      numberOfContents,
      slideHandleRef,
      ...narration,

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
    },

    startMove,

    /** Tells what was left by it; nothing when the press was a repeated one. The end of the slides is up to the caller. */
    goForward(force: boolean): 'content' | 'slide' | 'slides' | undefined {
      if (force) lastMoveAt.current = Date.now();
      else if (!startMove()) return undefined;
      if (currentProgressIndex >= numberOfContents - 1) return 'slides';
      // A voice that ends right now must not move the next step on.
      narration.silenceNarration();
      if (hasContents(slide) && contentIndex < slide.data.contents.length - 1) {
        slideHandleRef.current?.openNextSheet();
        setPosition({ ...position, contentIndex: contentIndex + 1 });
        return 'content';
      }
      goToNextSlide();
      return 'slide';
    },
  };
}

/** A slide that is on its way out keeps its own handle. */
const enterSlide = (slideIndex: number) => ({
  slideIndex,
  contentIndex: 0,
  slideHandleRef: createRef<SlideHandle>(),
});
