import { useEffect, useState } from 'react';

import { LEAVING_MS } from './slide-frame';
import type { SlidesSceneContextValue } from './slides-scene-context';

/** The scene as it is, or as it was when its slide was left. */
type Visit = { number: number; context: SlidesSceneContextValue };

/**
 * The slide on screen, and for a moment the one before. That one stays until it has faded: taking it down costs time,
 * which the new one needs in order to enter.
 */
export function useSlideVisits(context: SlidesSceneContextValue) {
  const [visits, setVisits] = useState<{ current: Visit; last?: Visit }>({ current: { number: 0, context } });
  const { current, last } = visits;
  if (current.context !== context) {
    const hasMoved = current.context.currentSlideIndex !== context.currentSlideIndex;
    setVisits(
      hasMoved
        ? { current: { number: current.number + 1, context }, last: current }
        : { current: { ...current, context }, last },
    );
  }

  useEffect(() => {
    if (!last) return undefined;
    const timer = setTimeout(() => setVisits((latest) => ({ ...latest, last: undefined })), LEAVING_MS);
    return () => clearTimeout(timer);
  }, [last]);

  return last ? [last, current] : [current];
}
