import { useCallback, useEffect, useRef } from 'react';

/** A call that can be called off, and that never comes once its component has gone. */
export function useDelayedCall() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  const schedule = useCallback(
    (call: () => void, delay: number) => {
      cancel();
      timer.current = setTimeout(call, delay);
    },
    [cancel],
  );
  return { schedule, cancel };
}
