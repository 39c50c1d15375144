import { NotificationService } from '@/api/notification-service';

/** Asks the system for it unless it was given before. */
export async function obtainNotificationPermission() {
  if (await NotificationService.areNotificationsEnabled()) return 'had-it';
  const isGranted = await NotificationService.requestPermissions({ location: 'allow-notifications-page' });
  return isGranted ? 'granted' : 'refused';
}
