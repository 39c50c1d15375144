import type { Character } from '@corvane/contract/character';

import { watchSession } from '@/api/session-number';
import { showFailureToast } from '@/foundation/show-failure-toast';
import type { AppThunk } from '@/store/app-thunk';
import { updateUserProfile } from '@/store/profile/account-thunks';

/** Makes a character the reader's guide. The page may be gone before the server refuses. */
export const saveCorvane =
  (userId: number, character: Character): AppThunk<Promise<void>> =>
  (dispatch) => {
    const isSameSession = watchSession();
    return dispatch(
      updateUserProfile({
        userProfile: { id: userId, chosenCharacter: character },
        onFailure() {
          if (isSameSession()) showFailureToast();
        },
      }),
    );
  };
