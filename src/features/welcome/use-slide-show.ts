import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const START_DELAY_MS = 300;
const SLIDE_DURATION_MS = 5000;

/** Slides that move on by themselves, except for the last one, which stays. */
export function useSlideShow(count: number) {
  const currentIndex = useSharedValue(0);
  /** Of the current slide's time, from 0 to 1. */
  const progress = useSharedValue(0);
  const index = useRef(0); // the script thread's own, since a shared value answers late
  const [shownIndex, setShownIndex] = useState(0); // for screen readers
  const [isStarted, setIsStarted] = useState(false);
  const [hasSeenAll, setHasSeenAll] = useState(false);

  function play(from: number) {
    // It tells the time, so it runs also where the system has switched motion off.
    const timing = {
      duration: SLIDE_DURATION_MS * (1 - from),
      easing: Easing.linear,
      reduceMotion: ReduceMotion.Never,
    };
    progress.set(from);
    progress.set(
      withTiming(1, timing, (isFinished) => {
        if (isFinished) scheduleOnRN(showNext);
      }),
    );
  }

  function show(next: number) {
    index.current = next;
    currentIndex.set(next);
    setShownIndex(next);
    if (next === count - 1) setHasSeenAll(true);
    play(0);
  }

  function showNext() {
    if (index.current < count - 1) show(index.current + 1);
  }

  const start = useEffectEvent(() => {
    setIsStarted(true);
    play(0);
  });
  useEffect(() => {
    const timer = setTimeout(() => start(), START_DELAY_MS);
    return () => {
      clearTimeout(timer);
      cancelAnimation(progress);
    };
  }, [progress]);

  return {
    currentIndex,
    progress,
    shownIndex,
    isStarted,
    hasSeenAll,
    showNext,
    showPrevious: () => show(Math.max(0, index.current - 1)),
    pause: () => cancelAnimation(progress),
    resume: () => play(progress.get()),
  };
}
