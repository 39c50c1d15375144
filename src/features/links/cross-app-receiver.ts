import { APPS } from '@corvane/core-components/cross-app/apps';
import { createCrossAppLinkReceiver } from '@corvane/core-components/cross-app/cross-app-link-receiver';
import { parseCrossAppParams } from '@corvane/core-components/cross-app/read-link';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

import { holdsSecret } from './clean-link';

/** Records once for each installation which sister app has led to it. */
export function captureCrossAppInstall(link: string) {
  const source = findSource(link);
  if (!source || getStorageValue('cross_app_install_logged')) return;
  setStorageValue('source_app_install', source.source_app);
  if (source.location) setStorageValue('source_app_location', source.location);
  if (source.custom_ad_id) setStorageValue('source_app_custom_ad_id', source.custom_ad_id);
  setStorageValue('cross_app_install_logged', true);
  Analytics.logEvent(Events.crossApp.installApp, source, ['amplitude']);
}

export function logCrossAppOpen(link: string) {
  const source = findSource(link);
  if (source) Analytics.logEvent(Events.crossApp.crossAppOpen, source, ['amplitude']);
}

function findSource(link: string) {
  const { sourceApp, location, customAdId } = parseCrossAppParams(link);
  if (!sourceApp || sourceApp === APPS.CORVANE) return undefined;
  return {
    app_name: APPS.CORVANE,
    source_app: sourceApp,
    ...(location && !holdsSecret(location) && { location }),
    ...(customAdId && !holdsSecret(customAdId) && { custom_ad_id: customAdId }),
  };
}

export const crossAppReceiver = createCrossAppLinkReceiver({
  captureCrossAppInstall,
  logCrossAppOpen,
  // Nobody signs in here with the account of a sister app.
  performQTIDLogin: async () => ({ success: false }),
});
