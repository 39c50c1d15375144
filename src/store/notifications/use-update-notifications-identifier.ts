import { useEffect } from 'react';

import { useAppDispatch } from '../hooks';
import { updateNotificationsIdentifier } from './notification-thunks';

/** Tells the server of this device, unless it knows. */
export function useUpdateNotificationsIdentifier() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch((_, getState) => {
      if (!getState().profile.hasSentNotificationsTokenToServer) void dispatch(updateNotificationsIdentifier());
    });
  }, [dispatch]);
}
