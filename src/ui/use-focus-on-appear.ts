import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { moveFocusTo } from './move-focus';

/** What enters with an animation takes no focus before its first frame, which a busy browser draws late. */
const ATTEMPT_INTERVAL = 100;

/** For the part of a new scene with which a reader goes on who can't see that it has changed. */
export function useFocusOnAppear(isVisible = true) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setInterval(() => {
      if (ref.current && moveFocusTo(ref.current)) clearInterval(timer);
    }, ATTEMPT_INTERVAL);
    return () => clearInterval(timer);
  }, [isVisible]);
  return ref;
}
