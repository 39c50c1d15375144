import type { TappedNotification } from './push-messaging-types';

/** What comes from outside to a phone, and never to a browser: there a test takes the system's place. */
export type HandedIn = { link?: string; notification?: TappedNotification };

declare global {
  /** Has started the app. Set before it loads. */
  var launchedByTest: HandedIn | undefined;
}

const EVENT = 'corvane-from-outside';

export const getHandedIn = (): HandedIn => globalThis.launchedByTest ?? {};

/** While the app runs, it comes as the detail of an event of the window. */
export function listenToHandedIn(onArrival: (arrival: HandedIn) => void) {
  const listener = (event: Event) => event instanceof CustomEvent && onArrival(event.detail);
  window.addEventListener(EVENT, listener);
  return () => window.removeEventListener(EVENT, listener);
}

/** For tests that run beside the app; journeys dispatch the event themselves. */
export const handIn = (detail: HandedIn) => void window.dispatchEvent(new CustomEvent(EVENT, { detail }));
