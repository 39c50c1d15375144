import { useEffect, useState } from 'react';

/** For steps that follow after a while. None of them outlives the component. */
export function useTimers() {
  const [timers] = useState(() => {
    const pending = new Set<ReturnType<typeof setTimeout>>();
    const cancel = (timer: ReturnType<typeof setTimeout>) => {
      clearTimeout(timer);
      pending.delete(timer);
    };
    return {
      /** Returns the way to cancel the step. */
      later(step: () => void, delay: number) {
        const timer = setTimeout(() => {
          pending.delete(timer);
          step();
        }, delay);
        pending.add(timer);
        return () => cancel(timer);
      },
      cancelAll: () => pending.forEach(cancel),
    };
  });
  useEffect(() => timers.cancelAll, [timers]);
  return timers;
}
