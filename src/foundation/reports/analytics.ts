import { type EventProperties, secondAnalytics } from '@corvane/platform/analytics-service';

import { overlayController } from '../controller-slots';
import { crashReports, Crashlytics } from './crash-reporting';
import { getCrossAppAttributionParams } from './cross-app-attribution';
import { DEVELOPER_MENU_MOCKS } from '../developer-menu-mocks';
import { Events } from './events';
import { productAnalytics, setUserIdAmplitude } from './product-analytics';

export { initAmplitude, setUserIdAmplitude, uploadEventsAmplitude } from './product-analytics';
export { Events };

/** Events go to "amplitude" and "firebase", users to all but "firebase". */
export type AnalyticsPlatform = 'amplitude' | 'firebase' | 'sentry' | 'crashlytics';

type AnalyticsUser = { id: number; email?: string | null; firstName?: string | null; lastName?: string | null };
type Callback = () => void;
type LoggedEvent = { nameEvent: string; properties: EventProperties; platforms: AnalyticsPlatform[] };

const ignore = () => undefined;
const ATTRIBUTED_EVENTS: string[] = [Events.configuration.signUp, Events.configuration.loginAction];

export const Analytics = {
  /** The callbacks run once for each service. */
  logEvent(
    nameEvent: string,
    properties: EventProperties,
    platforms: AnalyticsPlatform[],
    onSuccess?: Callback,
    onFailure?: Callback,
    onCompletion?: Callback,
  ) {
    const sent = ATTRIBUTED_EVENTS.includes(nameEvent)
      ? { ...properties, ...getCrossAppAttributionParams() }
      : properties;
    for (const platform of platforms) {
      void sendEvent(platform, nameEvent, sent)
        ?.then(onSuccess, onFailure ?? ignore)
        .finally(onCompletion);
    }
    Analytics.showEventLogging({ nameEvent, properties: sent, platforms });
  },

  configureUserOnPlatforms({
    profileCurrent: { id, email, firstName, lastName },
    platformsToConfigureUser,
  }: {
    profileCurrent: AnalyticsUser;
    platformsToConfigureUser: AnalyticsPlatform[];
  }) {
    const name = `${firstName ?? ''} ${lastName ?? ''}`;
    for (const platform of platformsToConfigureUser) {
      if (platform === 'amplitude') setUserIdAmplitude(email ?? null);
      if (platform === 'sentry') crashReports.setUser({ id: String(id), email: email ?? undefined, name });
      if (platform === 'crashlytics') Crashlytics.setUser(String(id), name, email ?? '');
    }
  },

  incrementUserProperty({ key }: { key: string }) {
    productAnalytics.changeUserProperties([{ operation: 'add', key, value: 1 }]).catch(() => undefined);
  },

  /** Lets developers see each event as a toast. */
  showEventLogging({ nameEvent, properties, platforms }: LoggedEvent) {
    if (!DEVELOPER_MENU_MOCKS.enableAnalyticsAlerts) return;
    overlayController?.showToast({
      type: 'success-toast',
      duration: 3000,
      successText: `${nameEvent} \nProps: ${JSON.stringify(properties)} \nPlatforms={${platforms.join(',')}}`,
    });
  },
};

function sendEvent(platform: AnalyticsPlatform, name: string, properties: EventProperties) {
  if (platform === 'amplitude') return productAnalytics.track(name, properties);
  if (platform === 'firebase') return secondAnalytics.logEvent(name.toLowerCase().replaceAll(' ', '_'), properties);
}
