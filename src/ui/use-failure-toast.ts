import { useEffect, useRef } from 'react';

import { showFailureToast } from '@/foundation/show-failure-toast';

/** Says once, however many tries fail, that what the page shows can't be loaded. */
export function useFailureToast(hasFailed: boolean) {
  const hasSpoken = useRef(false);
  useEffect(() => {
    if (!hasFailed || hasSpoken.current) return;
    hasSpoken.current = true;
    showFailureToast();
  }, [hasFailed]);
}
