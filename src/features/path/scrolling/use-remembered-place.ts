import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useTimers } from '@/ui/use-timers';

/** Where the reader left each path, as long as the app runs. */
const offsets = new Map<number, number>();

/** A list that can't reach the place, because the path has become shorter, doesn't keep the reader waiting. */
const LONGEST_WAIT = 1000;

/** The list draws the rows of a new place a moment after it has come there. */
const SETTLING_MS = 250;

type RememberedPlaceOptions = {
  pathId: number;
  scrollTo: (offset: number) => void;
};

/** Opens a path where the reader left it. */
export function useRememberedPlace({ pathId, scrollTo }: RememberedPlaceOptions) {
  const [place] = useState(() => offsets.get(pathId));
  const [isThere, setIsThere] = useState(!place);
  const offset = useRef(place);
  const isUnderWay = useRef(false);
  const { later } = useTimers();

  const remember = useEffectEvent(() => {
    if (offset.current !== undefined) offsets.set(pathId, offset.current);
  });
  useEffect(() => () => remember(), []);

  return {
    /** Whether the rows of that place can be seen. */
    isThere,

    /** To be called once the list knows its rows. */
    goThere: useCallback(() => {
      if (!place || isUnderWay.current) return;
      isUnderWay.current = true;
      scrollTo(place);
      later(() => setIsThere(true), LONGEST_WAIT);
    }, [later, place, scrollTo]),

    follow(y: number) {
      if (isThere) offset.current = y;
      else if (place && Math.abs(y - place) < 1) later(() => setIsThere(true), SETTLING_MS);
    },
  };
}
