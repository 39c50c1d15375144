import { useEffect } from 'react';

import { updateUserPushNotificationSystemVariant } from '@/api/social-calls';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserId, selectIsCurrentProfileInfoFetched } from '@/store/profile/profile-selectors';

const VARIANT = 1;

/** Tells the server, once for each installation, which kind of push notifications this app can take. */
export function useHandleNotificationExperiment() {
  const isCurrentProfileInfoFetched = useAppSelector(selectIsCurrentProfileInfoFetched);
  const userId = useAppSelector(selectCurrentUserId);

  useEffect(() => {
    if (!isCurrentProfileInfoFetched || !userId || getStorageValue('notifications_exp_variant') === VARIANT) return;
    updateUserPushNotificationSystemVariant({ userId, pushNotificationSystemVariant: VARIANT }).then(
      () => setStorageValue('notifications_exp_variant', VARIANT),
      () => {}, // tried again at the next start
    );
  }, [isCurrentProfileInfoFetched, userId]);
}
