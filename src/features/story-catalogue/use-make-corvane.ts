import type { Character } from '@corvane/contract/character';
import { useRef } from 'react';

import { watchSession } from '@/api/session-number';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { showFailureToast } from '@/foundation/show-failure-toast';
import { navigateToAuthPage } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/profile/account-thunks';
import { selectChosenCharacter, selectCurrentUserId } from '@/store/profile/profile-selectors';

/** Lets the reader choose a character as their guide, once for each visit. */
export function useMakeCorvane(character: Character, playBurst: () => void) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectCurrentUserId);
  const isChosenCharacter = useAppSelector(selectChosenCharacter)?.id === character.id;
  const hasMade = useRef(false);

  function onMakeCorvane() {
    if (hasMade.current || isChosenCharacter) return;
    if (userId === undefined) {
      void navigateToAuthPage({ props: { enableCloseButton: true } });
      return;
    }
    hasMade.current = true;
    SoundsAndSoundtracks.getInstance().playMakeCorvaneSound();
    playBurst();
    AppVibrations.triggerHeavyVibration();
    const isSameSession = watchSession();
    void dispatch(
      updateUserProfile({
        userProfile: { id: userId, chosenCharacter: character },
        onFailure() {
          if (isSameSession()) showFailureToast();
        },
      }),
    );
  }

  return { isChosenCharacter, onMakeCorvane };
}
