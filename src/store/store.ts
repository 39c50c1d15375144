import { openTextFiles } from '@corvane/platform/file-storage';
import { configureStore } from '@reduxjs/toolkit';

import { createPersistentStore, loggerMiddleware } from './persistence/persistent-store';
import { rootReducer, type StoreState } from './store-state';

export type { StoreState } from './store-state';

/** Reads its files back as soon as this module is loaded; `persistor` tells when that is done. */
export const { store, persistor } = createPersistentStore(openTextFiles('brenvik'));

/** A store that starts from the given state and saves nothing. */
export const buildStore = (preloadedState: StoreState) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(loggerMiddleware),
  });
