import { persistCustomContextByKey } from '@/foundation/storage/named-contexts';

import type { PersistedState } from './state-pieces';
import { ROOT_INITIAL_STATE } from '../store-state';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Before version 618 the view settings lay in the store. They move to their named context; of the rest only the
 * sign-in and the notification switch are kept, and everything else is fetched anew.
 */
export function migrateTo618({ _persist, view, profile }: PersistedState): PersistedState {
  persistCustomContextByKey({ key: 'view-object', object: isRecord(view) ? view : undefined });
  const stored = isRecord(profile) ? profile : {};
  return {
    _persist,
    ...ROOT_INITIAL_STATE,
    profile: {
      ...ROOT_INITIAL_STATE.profile,
      currentUser: {},
      loggedIn: stored.loggedIn === true,
      notificationsOn: stored.notificationsOn === true,
    },
  };
}
