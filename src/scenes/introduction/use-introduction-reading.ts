import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { fadeOutVolume } from '@/audio/narration/narration-volume';
import { AppVibrations } from '@/foundation/device/app-vibrations';

import { useTextNarration } from './use-text-narration';

const START_DELAY_MS = 3000;
const START_OFFSET = 500;

type ReadingOptions = { texts: string[]; isWaiting: boolean; onFinish: () => void };

/** Leads through the texts of an introduction, by their narration and by the reader's hand. */
export function useIntroductionReading({ texts, isWaiting, onFinish }: ReadingOptions) {
  const lastIndex = texts.length - 1;
  const [isInteractionEnabled, setIsInteractionEnabled] = useState(false);
  const [canStartChapter, setCanStartChapter] = useState(false);
  const currIndexRef = useRef(-1);
  const currIndexSv = useSharedValue(-1);
  const hasReachedEndSv = useSharedValue(false);
  const startChapterButtonOpacity = useSharedValue(0);
  const textListTranslateYSv = useSharedValue(START_OFFSET);
  const textListSnapPointsSv = useSharedValue(texts.map(() => 100));
  const { widthProgressSv, ...narration } = useTextNarration({ textsCount: texts.length, moveToNext });

  function offerStart(isOffered: boolean) {
    setCanStartChapter(isOffered);
    startChapterButtonOpacity.set(withTiming(isOffered ? 1 : 0, { duration: 300 }));
  }

  function showText(nextIndex: number, duration: number) {
    currIndexRef.current = nextIndex;
    currIndexSv.set(nextIndex);
    const offset = textListSnapPointsSv.get()[nextIndex] ?? 100 * nextIndex;
    textListTranslateYSv.set(withTiming(offset, { duration }));
  }

  function moveToNext() {
    const previousIndex = currIndexRef.current;
    const isAtLast = previousIndex === lastIndex;
    if (!isAtLast) showText(previousIndex + 1, 400);
    narration.start(previousIndex + 1);
    if (previousIndex >= lastIndex - 1) offerStart(true);
    if (isAtLast) hasReachedEndSv.set(true);
  }

  function moveToPrevious() {
    hasReachedEndSv.set(false);
    offerStart(false);
    const previousIndex = Math.max(currIndexRef.current - 1, 0);
    showText(previousIndex, 300);
    narration.start(previousIndex);
  }

  const startInteraction = useEffectEvent(() => {
    setIsInteractionEnabled(true);
    if (texts.length > 0) showText(0, 400);
    narration.start(0);
  });
  useEffect(() => {
    if (isWaiting) return undefined;
    const timer = setTimeout(() => startInteraction(), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  function startChapter() {
    if (!canStartChapter) return;
    AppVibrations.triggerMediumVibration();
    setIsInteractionEnabled(false);
    fadeOutVolume({ duration: 1000 });
    offerStart(false);
    onFinish();
  }

  return {
    isInteractionEnabled,
    canStartChapter,
    currIndexSv,
    hasReachedEndSv,
    startChapterButtonOpacity,
    textListTranslateYSv,
    textListSnapPointsSv,
    widthProgressSv,
    moveToNext,
    moveToPrevious,
    startChapter,
    pause: narration.pause,
    resume: narration.resume,
  };
}

export type IntroductionReading = ReturnType<typeof useIntroductionReading>;
