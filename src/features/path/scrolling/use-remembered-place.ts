import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useTimers } from '@/ui/use-timers';

type Place = {
  offset: number;
  /** The first row in sight there. */
  rowIndex: number;
};

/** Where the reader left each path, as long as the app runs. */
const places = new Map<number, Place>();

/** A list that can't reach the place, because the path has become shorter, doesn't keep the reader waiting. */
const LONGEST_WAIT = 1000;

type RememberedPlaceOptions = {
  pathId: number;
  scrollTo: (offset: number) => void;
  getRowIndexAt: (offset: number) => number;
};

/** Opens a path where the reader left it. */
export function useRememberedPlace({ pathId, scrollTo, getRowIndexAt }: RememberedPlaceOptions) {
  const [place] = useState(() => places.get(pathId));
  const [isThere, setIsThere] = useState(!place);
  const offset = useRef<number>(undefined);
  const { later } = useTimers();

  const remember = useEffectEvent(() => {
    if (offset.current !== undefined)
      places.set(pathId, { offset: offset.current, rowIndex: getRowIndexAt(offset.current) });
  });
  useEffect(() => () => remember(), []);

  return {
    /** Whether the rows of that place can be seen. */
    isThere,
    initialRowIndex: place?.rowIndex,

    /** To be called once the list knows its rows. */
    goThere: useCallback(() => {
      if (!place || offset.current !== undefined) return;
      scrollTo(place.offset);
      later(() => setIsThere(true), LONGEST_WAIT);
    }, [later, place, scrollTo]),

    follow(y: number) {
      offset.current = y;
      if (!isThere && place && Math.abs(y - place.offset) < 1) setIsThere(true);
    },
  };
}
