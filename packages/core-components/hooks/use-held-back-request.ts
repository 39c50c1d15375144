import { addHardwareBackListener } from '@corvane/platform/hardware-back';
import { useEffect } from 'react';

/** A modal window hears of the back request itself. In a browser the page beneath it would hear of it too, and close. */
export function useHeldBackRequest(isShown: boolean) {
  useEffect(() => (isShown ? addHardwareBackListener(() => true) : undefined), [isShown]);
}
