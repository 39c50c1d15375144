import { KivoBanner } from '@corvane/contract/app-config';
import { read } from '@corvane/contract/read';
import { useMemo, useSyncExternalStore } from 'react';

import { getCrossAppAttributionParams } from '../reports/cross-app-attribution';
import { storage, subscribeToStorage } from '../storage/storage';
import { DEFAULT_KIVO_BANNER, remoteConfig } from './remote-config';
import { useRemoteValue } from './use-remote-value';

export const OPERATION_KIVO_BANNER_KEY = 'operation_kivo_banner';
/** With it a developer sees a banner whether the campaign runs or not. */
export const DEV_OPERATION_KIVO_BANNER_KEY = 'dev_show_operation_kivo_banner';

/** For a build that shows the campaign to everybody. */
export const FORCE_OPERATION_KIVO_ENABLED: boolean = false;

const SOURCE_APPS = ['brenvik', 'sarnoth'];
const SOURCE_LOCATIONS = ['meldra-discovery-page', 'meldra-mid-content', 'meldra-email'];

/** Whether the campaign that the sister apps share is running. */
export const isOperationKivoEnabled = () => remoteConfig.getBoolean('operation_kivo_enabled') ?? false;

/** Whether the campaign has led to this installation. */
export function isValidCrossAppInstall() {
  const { source_app = '', source_app_location = '' } = getCrossAppAttributionParams();
  return SOURCE_APPS.includes(source_app) && SOURCE_LOCATIONS.includes(source_app_location);
}

export function useOperationKivoConfig() {
  const isEnabled = useRemoteValue(isOperationKivoEnabled);
  const isFromCampaign = useSyncExternalStore(subscribeToStorage, isValidCrossAppInstall);
  return {
    enabled: isEnabled || FORCE_OPERATION_KIVO_ENABLED,
    /** For the campaign's own welcome, which doesn't wait until the campaign runs here. */
    qualifiesForWelcome: isFromCampaign || FORCE_OPERATION_KIVO_ENABLED,
  };
}

/** What the home feed shows of the campaign; null outside it. */
export function useOperationKivoBanner(): KivoBanner | null {
  const { enabled } = useOperationKivoConfig();
  const banner = useMemo(() => (enabled ? readBannerFromRemoteConfig() : null), [enabled]);
  const isForced = useSyncExternalStore(subscribeToStorage, () => storage.getBoolean(DEV_OPERATION_KIVO_BANNER_KEY));
  return banner ?? (isForced ? DEVELOPER_BANNER : null);
}

const DEVELOPER_BANNER: KivoBanner = { title: DEFAULT_KIVO_BANNER.title, imageUrl: DEFAULT_KIVO_BANNER.imageUrl };

function readBannerFromRemoteConfig(): KivoBanner | null {
  try {
    const banner = read(KivoBanner, JSON.parse(remoteConfig.getText(OPERATION_KIVO_BANNER_KEY) ?? ''));
    const { title, subtitle, imageUrl, label, showFlame, ctaLabel } = banner;
    return { title, subtitle, imageUrl, label, showFlame, ctaLabel };
  } catch {
    return null;
  }
}
