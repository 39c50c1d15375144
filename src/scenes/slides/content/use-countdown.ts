import { useEffect, useState } from 'react';

import { useLatest } from '@/ui/use-latest';

const STILLNESS = 3000;
const COUNTS = [3, 2, 1, 0];
const TICK = 1000;

/** Counts from 3 after a moment of stillness. Nothing while no countdown shows. */
export function useCountdown({ isRunning, onEnd }: { isRunning: boolean; onEnd: () => void }) {
  const [count, setCount] = useState<number>();
  const latestOnEnd = useLatest(onEnd);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timers = COUNTS.map((next, index) =>
      setTimeout(() => (next > 0 ? setCount(next) : latestOnEnd.current()), STILLNESS + index * TICK),
    );
    return () => {
      timers.forEach(clearTimeout);
      setCount(undefined);
    };
  }, [isRunning, latestOnEnd]);
  return count;
}
