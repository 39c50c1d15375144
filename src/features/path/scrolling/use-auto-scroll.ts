import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { useTimers } from '@/ui/use-timers';

type AutoScrollOptions = {
  shouldAutoScroll: boolean;
  setShouldAutoScroll: (shouldScroll: boolean) => void;
  /** Where the next node is. Null when there is none, or when its place isn't known. */
  findTarget: () => number | null;
  getOffset: () => number;
  scrollTo: (offset: number) => void;
};

const START_DELAY = 200;
const RETRY_DELAY = 250;
const TOP = { still: 8, far: 16 };

/** After a node is done, the next one comes into view, as soon as the reader is there to see it. */
export function useAutoScroll({ shouldAutoScroll, ...options }: AutoScrollOptions) {
  const isFocused = useIsFocused();
  const { later } = useTimers();

  const scrollOn = useEffectEvent(() => {
    const { setShouldAutoScroll, findTarget, getOffset, scrollTo } = options;
    setShouldAutoScroll(false);
    const target = findTarget();
    if (target === null) return;
    void SoundsAndSoundtracks.getInstance().playPathAutoscrollWooshSound();
    scrollTo(target);
    later(() => {
      if (getOffset() < TOP.still && target > TOP.far) scrollTo(target); // the list didn't listen
    }, RETRY_DELAY);
  });

  const isDue = shouldAutoScroll && isFocused;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => scrollOn(), START_DELAY);
    return () => clearTimeout(timer);
  }, [isDue]);
}
