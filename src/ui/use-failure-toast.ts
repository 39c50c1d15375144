import { useEffect, useRef } from 'react';

import { overlayController } from '@/foundation/controller-slots';
import { COMMON_STRINGS } from '@/texts/common-strings';

/** Says once, however many tries fail, that what the page shows can't be loaded. */
export function useFailureToast(hasFailed: boolean) {
  const hasSpoken = useRef(false);
  useEffect(() => {
    if (!hasFailed || hasSpoken.current) return;
    hasSpoken.current = true;
    overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.errorFeedback });
  }, [hasFailed]);
}
