import { useAppDispatch, useAppSelector } from '../hooks';
import { selectProfileProperty } from '../profile/profile-selectors';
import { NOTIFICATION_ITEMS } from './notification-items';
import { updateNotificationsConfig } from './notification-thunks';

/** The switches of the notification settings, with what the profile holds. */
export function useNotificationsSettings() {
  const dispatch = useAppDispatch();
  const values = {
    notificationsOn: useAppSelector(selectProfileProperty('notificationsOn')),
    notificationsStreak: useAppSelector(selectProfileProperty('notificationsStreak')),
  };
  const notificationSettings = NOTIFICATION_ITEMS.map(({ frontend, type, title, subtitle }) => ({
    type,
    title,
    subtitle,
    initialValue: values[frontend],
    /** The profile takes the value once the server has it. */
    onChange: (value: boolean, onFailure?: () => void) =>
      dispatch(updateNotificationsConfig({ updateNotificationsData: { [frontend]: value }, onFailure })),
  }));
  return { notificationSettings };
}
