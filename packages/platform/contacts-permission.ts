import { recordServiceCall } from './service-calls';

export type ContactsPermission = { status: 'granted' | 'undetermined' | 'denied'; canAskAgain: boolean };

// Stand-in: no feature reads contacts yet, so the builds don't name the permission and no system grants it.
const REFUSED: ContactsPermission = { status: 'denied', canAskAgain: false };

export async function getContactsPermission() {
  recordServiceCall('contacts-permission', 'get');
  return REFUSED;
}

export async function requestContactsPermission() {
  recordServiceCall('contacts-permission', 'request');
  return REFUSED;
}
