import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useTimers } from '@/ui/use-timers';

import type { NodePosition } from '../grid/path-grid-layout';

/** Where the reader left each path, as long as the app runs. */
const offsets = new Map<number, number>();

/** A list that can't scroll, or that draws too slowly, doesn't keep the reader from the path. */
const LONGEST_WAIT = 3000;

const LOOK_AGAIN_MS = 50;

type RememberedPlaceOptions = {
  pathId: number;
  scrollTo: (offset: number, animated: boolean) => void;
};

/** Opens a path where the reader left it. */
export function useRememberedPlace({ pathId, scrollTo }: RememberedPlaceOptions) {
  const { height: windowHeight } = useWindowDimensions();
  const [place] = useState(() => offsets.get(pathId));
  const [isThere, setIsThere] = useState(!place);
  const [drawnRows] = useState(() => new Set<string>());
  const offset = useRef(place);
  const positions = useRef<ReadonlyMap<string, NodePosition>>(undefined);
  const hasArrived = useRef(false);
  const { later } = useTimers();

  const remember = useEffectEvent(() => {
    if (offset.current !== undefined) offsets.set(pathId, offset.current);
  });
  useEffect(() => () => remember(), []);

  /** The list draws the rows of a new place in several steps, and the last ones late. */
  function waitForRows(y: number) {
    const isMissing = [...(positions.current ?? [])].some(
      ([id, row]) => row.y < y + windowHeight && row.y + row.height > y && !drawnRows.has(id),
    );
    if (isMissing) later(() => waitForRows(y), LOOK_AGAIN_MS);
    else setIsThere(true);
  }

  return {
    /** Whether the rows of that place can be seen. */
    isThere,

    /** To be called once the list knows its rows. */
    goThere: useCallback(
      (rows: ReadonlyMap<string, NodePosition>) => {
        const isUnderWay = positions.current !== undefined;
        positions.current = rows;
        if (!place || isUnderWay) return;
        scrollTo(place, false);
        later(() => setIsThere(true), LONGEST_WAIT);
      },
      [later, place, scrollTo],
    ),

    noteDrawnRow: useCallback((id: string) => void drawnRows.add(id), [drawnRows]),

    follow(y: number) {
      if (isThere) offset.current = y;
      else if (positions.current && !hasArrived.current) {
        hasArrived.current = true;
        waitForRows(y);
      }
    },
  };
}
