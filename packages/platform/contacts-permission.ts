import { recordServiceCall } from './service-calls';

export type ContactsPermission = { status: 'granted' | 'undetermined' | 'denied'; canAskAgain: boolean };

// Nothing reads contacts, so no build names the permission, and no system would grant it.
const REFUSED: ContactsPermission = { status: 'denied', canAskAgain: false };

export async function getContactsPermission() {
  recordServiceCall('contacts-permission', 'get');
  return REFUSED;
}

export async function requestContactsPermission() {
  recordServiceCall('contacts-permission', 'request');
  return REFUSED;
}
