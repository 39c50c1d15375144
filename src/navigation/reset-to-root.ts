import { type Href, router } from 'expo-router';

type State = { index?: number; routes: { state?: State }[] };

type Container = { getRootState(): State | undefined };

let container: Container | undefined;

/** Pages that wait in the router's queue, opened while the container still reports this state. */
let waiting: { state?: State; count: number } = { count: 0 };

/** The root layout hands the router's container over as soon as it exists. */
export const setNavigationContainer = (navigation: Container) => void (container = navigation);

/** Opens a page over the others. */
export function pushRoute(href: Href) {
  router.push(href);
  waiting = { state: container?.getRootState(), count: countWaiting() + 1 };
}

const countWaiting = () => (waiting.state === container?.getRootState() ? waiting.count : 0);

/**
 * Makes one page the only page. One `dismissAll` empties only the innermost stack that has something to pop, and all
 * these calls wait in the router's queue, so their number is worked out beforehand: each page that waits there too may
 * add a stack, and a call too many does nothing.
 */
export function resetToRoot(href: Href) {
  try {
    for (let count = countWaiting(); count > 0; count -= 1) router.dismissAll();
    for (let state = popOnce(container?.getRootState()); state; state = popOnce(state)) router.dismissAll();
  } catch {
    // Nothing is mounted yet, so nothing has to go.
  }
  router.replace(href);
}

/** What one `dismissAll` leaves of the stacks, or nothing when every stack is empty already. */
function popOnce(state?: State): State | undefined {
  if (!state) return undefined;
  const index = state.index ?? state.routes.length - 1;
  const inner = popOnce(state.routes[index]?.state);
  if (inner)
    return { ...state, routes: state.routes.map((route, i) => (i === index ? { ...route, state: inner } : route)) };
  return index > 0 ? { ...state, index: 0, routes: state.routes.slice(0, 1) } : undefined;
}
