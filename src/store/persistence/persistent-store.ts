import type { TextFiles } from '@corvane/platform/text-files-types';
import { configureStore, type Middleware } from '@reduxjs/toolkit';
import {
  createMigrate,
  createTransform,
  FLUSH,
  PAUSE,
  PERSIST,
  persistReducer,
  persistStore,
  PURGE,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { APP_KEYS } from '@/foundation/build/app-keys';
import { markStart, measureMark, PERFORMANCE_MEASUREMENT_STRINGS } from '@/foundation/reports/performance-marks';

import type { ProfileState } from '../profile/profile-state';
import { createStateFiles } from './state-files';
import { migrateTo618 } from './store-migration';
import { rootReducer, type StoreState } from '../store-state';

/** True under the test runner, which numbers its workers. */
export const isTestEnvironment = () => process.env.JEST_WORKER_ID !== undefined;

/** Times every action. */
export const loggerMiddleware: Middleware = () => (next) => (action) => {
  if (isTestEnvironment()) return next(action);
  const { REDUX_ACTION_START_MARK, REDUX_ACTION_MEASUREMENT } = PERFORMANCE_MEASUREMENT_STRINGS;
  const type = String(Object(action).type);
  markStart(REDUX_ACTION_START_MARK(type));
  const result = next(action);
  measureMark({ startMark: REDUX_ACTION_START_MARK(type), measurementName: REDUX_ACTION_MEASUREMENT(type) });
  return result;
};

/** What runs now is over after a restart. */
const withoutTransientFields = createTransform<ProfileState, object>(
  (profile) => ({
    ...profile,
    isFetching: undefined,
    isUpdating: undefined,
    isCurrentProfileInfoFetched: undefined,
    userProgress: { ...profile.userProgress, requestStatus: undefined },
  }),
  null,
  { whitelist: ['profile'] },
);

export function createPersistentStore(files: TextFiles) {
  const stateFiles = createStateFiles(files);
  const reducer = persistReducer<StoreState>(
    {
      key: 'brenvik',
      version: APP_KEYS.REDUX_VERSION,
      timeout: 0,
      blacklist: ['paths'],
      transforms: [withoutTransientFields],
      migrate: createMigrate({ 618: (state) => state && migrateTo618({ ...state }) }),
      stateReconciler: autoMergeLevel2,
      getStoredState: stateFiles.load,
      // The state goes to the files as it is: they find what has changed by identity.
      serialize: false,
      storage: { setItem: (_key, state) => stateFiles.save(state), getItem: () => null, removeItem: () => null },
    },
    rootReducer,
  );
  const store = configureStore({
    reducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: false,
        // Content comes from JSON, and there is so much of it that walking it would hold up every action.
        serializableCheck: {
          ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER],
          ignoredPaths: ['stories'],
          ignoredActionPaths: ['payload.stories', 'payload.collections', 'payload.upcomingStories'],
        },
      }).concat(loggerMiddleware),
  });
  return { store, persistor: persistStore(store) };
}
