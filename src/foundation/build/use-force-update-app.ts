import { APP_VERSION } from './environment';
import { getStorageValue } from '../storage/storage';
import { getForceUpdateAppAction } from './versions';

/** Whether remote configuration has ruled out the running version. The root pages ask at every render. */
export function useForceUpdateApp() {
  const minimumVersion = getStorageValue('minimum_app_version');
  const isEnabled = getStorageValue('is_force_app_update_enabled') === true;
  if (!isEnabled || !minimumVersion) return { isForceUpdateRequired: false };
  const action = getForceUpdateAppAction(minimumVersion, APP_VERSION, isEnabled);
  return { isForceUpdateRequired: action === 'set-force-update-app-as-root' };
}
