import type BottomSheet from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';

import { AppVibrations } from '@/foundation/device/app-vibrations';

import type { ContentSlide } from '../slide-steps';
import { useSlidesSceneContext } from '../slides-scene-context';
import { useDeepDive } from './use-deep-dive';

/** A picture that moves along with the contents. */
type StepPicture = {
  stepForward: () => void;
  stepBack: () => void;
  /** True when its end begins to play; it says by itself when that is over. */
  playExit: () => boolean;
  getRiveStateName: () => string | undefined;
};

/** What all slides with several contents do, whatever their picture is. */
export function useContentSlide({ data: { contents } }: ContentSlide, picture?: StepPicture) {
  const { currentContentIndex: index, globalGoToNext, slideHandleRef, pace } = useSlidesSceneContext();
  const [autoAdvanceState, setAutoAdvanceState] = useState<'auto-advance' | 'stop'>('stop');
  const pendingMove = useRef<ReturnType<typeof setTimeout>>(undefined);
  const sheetRef = useRef<BottomSheet>(null);
  const deepDive = useDeepDive();
  const isLast = index === contents.length - 1;

  function continueToNext(force = false) {
    AppVibrations.triggerMediumVibration();
    globalGoToNext(force);
  }

  function stopAutoAdvance() {
    clearTimeout(pendingMove.current);
    setAutoAdvanceState('stop');
  }

  function moveOn() {
    stopAutoAdvance();
    continueToNext();
  }

  // A pending move belongs to the content whose voice has ended.
  useEffect(() => () => clearTimeout(pendingMove.current), [index]);

  useImperativeHandle(slideHandleRef, () => ({
    openNextSheet() {
      deepDive.closeForMove();
      picture?.stepForward();
      sheetRef.current?.snapToIndex(0);
    },
    openPreviousSheet() {
      deepDive.closeForMove();
      AppVibrations.triggerLightVibration();
      picture?.stepBack();
      sheetRef.current?.snapToIndex(0);
    },
    getRiveStateName: () => picture?.getRiveStateName(),
    startAutoAdvance() {
      clearTimeout(pendingMove.current);
      if (isLast) setAutoAdvanceState('auto-advance');
      else pendingMove.current = setTimeout(() => continueToNext(true), pace.moveDelay);
    },
    stopAutoAdvance,
  }));

  return {
    index,
    content: contents[index],
    sheetRef,
    deepDive,
    autoAdvanceState,
    stopAutoAdvance,
    moveOn,
    onContinuePress() {
      if (isLast && picture?.playExit()) stopAutoAdvance();
      else moveOn();
    },
    onDeepDivePress() {
      stopAutoAdvance();
      deepDive.toggle();
    },
  };
}

export type ContentSlideState = ReturnType<typeof useContentSlide>;
