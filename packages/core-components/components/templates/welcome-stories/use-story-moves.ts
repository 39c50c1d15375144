import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useLongPressGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SCREEN_WIDTH } from '../../../utilities/screen-size';
import type { StoriesProgressBarsHandle } from './stories-progress-bars';

type StoryMovesOptions<Slide> = { slides: Slide[]; autoStart: boolean; startDelay: number };

/** Which slide shows: a full bar leads on, a tap leads on or back, and a hold stops the time. */
export function useStoryMoves<Slide>({ slides, autoStart, startDelay }: StoryMovesOptions<Slide>) {
  const slideCount = slides.length;
  const list = useRef<FlatList<Slide>>(null);
  const bars = useRef<StoriesProgressBarsHandle>(null);
  /** The moves go by the first, the bars draw by the second. */
  const currIndexRef = useRef(0);
  const currIndexSv = useSharedValue(0);
  /** For screen readers. */
  const [shownIndex, setShownIndex] = useState(0);
  const hasMoved = useRef(false);
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => {
    if (!autoStart || slideCount === 0) return;
    const timer = setTimeout(() => {
      setHasStarted(true);
      if (!hasMoved.current) bars.current?.start(0);
    }, startDelay);
    return () => clearTimeout(timer);
  }, [autoStart, startDelay, slideCount]);

  const moveTo = useCallback(
    (index: number) => {
      if (index >= slideCount) return;
      hasMoved.current = true;
      currIndexSv.set(index);
      currIndexRef.current = index;
      setShownIndex(index);
      bars.current?.start(index);
      list.current?.scrollToIndex({ index, animated: true });
    },
    [slideCount, currIndexSv],
  );
  const moveToNextWorklet = useCallback(
    (fullIndex: number) => {
      if (fullIndex === currIndexRef.current) moveTo(fullIndex + 1);
    },
    [moveTo],
  );

  const turn = (direction: number) => moveTo(Math.max(currIndexRef.current + direction, 0));
  const handleTap = (x: number) => turn(x < SCREEN_WIDTH / 2 ? -1 : 1);
  const onLongPressStart = () => bars.current?.pause();
  const onLongPressEnd = () => bars.current?.resume();

  const hold = useLongPressGesture({
    enabled: hasStarted,
    minDuration: 500,
    onActivate: () => scheduleOnRN(onLongPressStart),
    onDeactivate: () => scheduleOnRN(onLongPressEnd),
  });
  const tap = useTapGesture({
    onDeactivate({ x, canceled }) {
      if (!canceled) scheduleOnRN(handleTap, x);
    },
  });
  return { list, bars, currIndexSv, shownIndex, moveToNextWorklet, turn, hold, tap };
}
