import { useRef } from 'react';

import { useClosePage } from '@/ui/use-close-page';

import { useFadingPage } from './use-fading-page';

/** For an alert whose own buttons fade it out as its template does, which gets `fade` and `leaveOnce` from here. */
export function useAlertClosing() {
  const { leaveOnce } = useClosePage();
  const onClosed = useRef<() => void>(undefined);
  const { fade, close } = useFadingPage({ onClosed: () => onClosed.current?.() });

  const leave = (before?: () => void, after?: () => void) =>
    leaveOnce(() => {
      before?.();
      onClosed.current = after;
      close();
    });

  return { fade, leaveOnce, leave };
}
