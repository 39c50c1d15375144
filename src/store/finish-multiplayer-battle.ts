import { finishBattle } from '@/api/battle-calls';
import { DailyGoalSource } from '@/foundation/enumerations';

import type { AppThunk } from './app-thunk';
import { watchDailyGoal } from './profile/daily-goal';
import { type RequestCallbacks, runRequest } from './run-request';

type FinishedBattle = RequestCallbacks & {
  hasWon: boolean;
  /** Ends when the new win count is stored: a profile that is loaded earlier would bring the old one back. */
  winStored?: Promise<void>;
};

export const finishMultiplayerBattle =
  ({ hasWon, winStored, onRequestSuccess, onRequestFail }: FinishedBattle): AppThunk<Promise<void>> =>
  (dispatch) => {
    const onTaken = dispatch(watchDailyGoal(DailyGoalSource.MultiplayerBattle));
    return runRequest(async () => {
      await finishBattle({ has_won: hasWon });
      onRequestSuccess?.();
      await winStored;
      onTaken();
    }, onRequestFail);
  };
