import { useEffect, useState } from 'react';

import { useLatest } from '@/ui/use-latest';

const COUNTS = [3, 2, 1, 0];
const TICK = 1000;

type CountdownOptions = {
  isRunning: boolean;
  /** Milliseconds of stillness before it. */
  delay: number;
  onEnd: () => void;
};

/** Counts from 3. Nothing while no countdown shows. */
export function useCountdown({ isRunning, delay, onEnd }: CountdownOptions) {
  const [count, setCount] = useState<number>();
  const latestOnEnd = useLatest(onEnd);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timers = COUNTS.map((next, index) =>
      setTimeout(() => (next > 0 ? setCount(next) : latestOnEnd.current()), delay + index * TICK),
    );
    return () => {
      timers.forEach(clearTimeout);
      setCount(undefined);
    };
  }, [isRunning, delay, latestOnEnd]);
  return count;
}
