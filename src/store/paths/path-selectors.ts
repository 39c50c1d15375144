import { createSelector } from '@reduxjs/toolkit';

import { EMPTY_PATH } from './empty-path';
import type { StoredPath } from './paths-slice';
import type { StoreState } from '../store-state';

export { EMPTY_PATH };

export const selectPathById =
  (pathId: number | undefined) =>
  ({ paths }: StoreState): StoredPath =>
    (pathId && paths.paths[pathId]) || EMPTY_PATH;

/** In ascending order of their ids, as the keys of a record come. */
export const selectAllPaths = createSelector([({ paths }: StoreState) => paths.paths], (paths) => Object.values(paths));
