import { getContactsPermission, requestContactsPermission as request } from '@corvane/platform/contacts-permission';

type Callback = () => void;
type CheckCallbacks = { onAuthorized?: Callback; onDenied?: Callback; onNotAsked?: Callback; onError?: Callback };
type RequestCallbacks = { onAuthorized?: (details: object) => void; onDenied?: Callback };

export async function checkContactsPermission({ onAuthorized, onDenied, onNotAsked, onError }: CheckCallbacks = {}) {
  const permission = await getContactsPermission().catch(() => undefined);
  if (!permission) {
    onError?.();
    return 'denied';
  }
  const { status, canAskAgain } = permission;
  if (status === 'granted') {
    onAuthorized?.();
    return 'authorized';
  }
  if (status === 'undetermined' || canAskAgain) {
    onNotAsked?.();
    return 'not-asked';
  }
  onDenied?.();
  return 'denied';
}

export async function requestContactsPermission({ onAuthorized, onDenied }: RequestCallbacks = {}) {
  const permission = await request().catch(() => undefined);
  if (permission?.status === 'granted') onAuthorized?.({});
  else onDenied?.();
}
