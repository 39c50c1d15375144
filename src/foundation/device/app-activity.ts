import { addAppStateListener, getAppState } from '@corvane/platform/app-state';

type ActivityWatch = { onLeave?: () => void; onReturn?: () => void };

/**
 * Leaving is any change away from "active", so going inactive and then to the background is one departure.
 * Returns the function that ends the watch.
 */
export function watchAppActivity({ onLeave, onReturn }: ActivityWatch, startState = getAppState()) {
  let current = startState;
  return addAppStateListener((next) => {
    const previous = current;
    current = next;
    if (previous === 'active' && next !== 'active') onLeave?.();
    if (previous !== 'active' && next === 'active') onReturn?.();
  });
}
