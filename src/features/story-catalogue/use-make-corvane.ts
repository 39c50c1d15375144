import type { Character } from '@corvane/contract/character';
import { useRef } from 'react';

import { watchSession } from '@/api/session-number';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { overlayController } from '@/foundation/controller-slots';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { navigateToAuthPage } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/profile/account-thunks';
import { selectChosenCharacter, selectCurrentUserId } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';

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
          if (isSameSession())
            overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.errorFeedback });
        },
      }),
    );
  }

  return { isChosenCharacter, onMakeCorvane };
}
