import { type RefObject, useRef, useState } from 'react';

import { fadeOutVolume } from '@/audio/narration/narration-volume';
import { useSceneAudio } from '@/audio/scene/scene-audio-context';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';

import type { SlideHandle, SlidePace } from '@/scenes/slides/slides-scene-context';
import { useSlideSteps } from '@/scenes/slides/use-slide-steps';
import { useDemoStoryContext } from '../demo-story-context';

/** Nobody who only tries the app is kept waiting. */
export const DEMO_PACE: SlidePace = { voiceDelay: 0, moveDelay: 0, countdownDelay: 0, playsExit: true };
const FADE_MS = 500;

export function useDemoSlideMoves() {
  const { currentChapter, moveToNextScene, prefetchQuizPhotos } = useDemoStoryContext();
  const audio = useSceneAudio();
  const { steps, goForward } = useSlideSteps({
    slides: currentChapter.slides,
    voiceDelay: DEMO_PACE.voiceDelay,
    prefetchQuizPhotos,
  });
  const { slideHandleRef } = steps;
  // A slide that is returned to has a new handle, and no choice yet.
  const [chosenSlide, setChosenSlide] = useState<RefObject<SlideHandle | null>>();
  const hasEnded = useRef(false);

  async function endSlides() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    steps.stopCurrentAutoAdvance();
    fadeOutVolume({ duration: FADE_MS });
    await SoundsAndSoundtracks.getInstance().fadeOutSountrackVolume({ duration: FADE_MS });
    audio.silence();
    moveToNextScene();
  }

  return {
    ...steps,
    /** A choice is a step, though its slide stays. */
    currentProgressIndex: steps.currentProgressIndex + (chosenSlide === slideHandleRef ? 1 : 0),
    onChoiceMade: () => setChosenSlide(slideHandleRef),
    /** A step whose voice goes on afterwards still moves on at its end. */
    stopCurrentAutoAdvance: () => slideHandleRef.current?.stopAutoAdvance(),
    globalGoToNext(force = false) {
      if (goForward(force) === 'slides') void endSlides();
    },
  };
}
