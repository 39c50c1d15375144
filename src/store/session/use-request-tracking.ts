import { adNetwork } from '@corvane/platform/attribution';
import { useEffect } from 'react';
import { Platform } from 'react-native';

import { sendUserAAID } from '@/api/user-calls';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { productAnalytics } from '@/foundation/reports/product-analytics';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';
import { store } from '../store';

type Location = 'home' | 'onboarding' | 'welcome';

const DELAY_MS = 1000;

/** Hands the device's advertising id to the server, once for each user. */
export function useRequestTracking({ location }: { location: Location }) {
  useEffect(() => {
    // The page may be gone by then; the id belongs to the device all the same.
    setTimeout(() => void (location !== 'welcome' && sendAdvertisingId()), DELAY_MS);
    // oxlint-disable-next-line react/exhaustive-deps -- once for each mounted page
  }, []);
}

export function RequestTrackingListener({ location }: { location: Location }) {
  useRequestTracking({ location });
  return null;
}

async function sendAdvertisingId() {
  const { loggedIn, currentUser } = store.getState().profile;
  const userId = currentUser?.id ?? 0;
  if (Platform.OS !== 'android' || !loggedIn || getStorageValue('user_id_sent_aaid') === userId) return;

  try {
    const aaid = await adNetwork.getAdvertisingId();
    if (!aaid) return logEvent(Events.advertising.sendAdvertisingIdError, { error: 'Advertising id is null' });

    const authorized = { operation: 'set', key: 'android_track_aaid_status', value: 'authorized' } as const;
    void productAnalytics.changeUserProperties([authorized]).catch(() => undefined);
    setStorageValue('user_id_sent_aaid', userId);
    await sendUserAAID({ aaid });
    logEvent(Events.advertising.sendAdvertisingId, { id: aaid });
  } catch (error) {
    logEvent(Events.advertising.sendAdvertisingIdError, { error: JSON.stringify(error) });
  }
}

const logEvent = (name: string, properties: Record<string, string>) =>
  Analytics.logEvent(name, properties, ['amplitude']);
