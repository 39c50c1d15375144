import { createAction } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';

import type { UsersState } from '../users/users-state';

/** What the persistence layer dispatches once the files are read; without a payload there were none. */
export const rehydrateAction = createAction<{ users?: Partial<UsersState> } | undefined>(REHYDRATE);
