import type { Slide } from '@corvane/contract/slide';
import { type RefObject, useEffect, useMemo, useRef } from 'react';

import { buildMarkKey } from '@/audio/scene/mark-keys';
import { useSceneAudio } from '@/audio/scene/scene-audio-context';

import { hasContents } from './slide-steps';
import type { SlideHandle } from './slides-scene-context';
import { StepVoice } from './step-voice';

type Step = {
  slide?: Slide;
  contentIndex: number;
  slideHandleRef: RefObject<SlideHandle | null>;
  /** In milliseconds. */
  delay: number;
};

/** Speaks each step a moment after it shows, and tells the slide when the voice has ended. */
export function useStepNarration({ slide, contentIndex, slideHandleRef, delay }: Step) {
  const audio = useSceneAudio();
  const voice = useMemo(() => new StepVoice(audio), [audio]);
  const isWaitingForReader = useRef(false);
  const place = slide && {
    scene: 'slides',
    slideId: slide.id,
    contentIndex: hasContents(slide) ? contentIndex : undefined,
  };
  // A video speaks for itself.
  const markKey = place && slide.type !== 'video' ? buildMarkKey(place) : undefined;

  useEffect(() => {
    isWaitingForReader.current = false;
    voice.silence();
    if (markKey) voice.speakLater(markKey, delay);
    return () => voice.cancelStart();
  }, [voice, markKey, delay]);

  useEffect(
    () =>
      audio.onNarrationSegmentFinished(() => {
        if (voice.markPending) return;
        voice.holdSilence();
        if (!isWaitingForReader.current) slideHandleRef.current?.startAutoAdvance();
      }),
    [audio, voice, slideHandleRef],
  );

  return {
    silenceNarration: () => voice.silence(),
    playDeepDive: () => place && voice.speak(buildMarkKey({ ...place, isDeepDive: true })),
    stopCurrentAutoAdvance() {
      isWaitingForReader.current = true;
      slideHandleRef.current?.stopAutoAdvance();
    },
  };
}
