import { recordServiceCall } from './service-calls';

type EventParameters = Record<string, string | number>;

// None of these services has a client in this build.

export const installAttribution = {
  logEvent: (name: string, parameters: EventParameters) =>
    recordServiceCall('install-attribution', 'logEvent', name, parameters),
  getDeviceId(callback: (error: Error | undefined, id: string) => void) {
    recordServiceCall('install-attribution', 'getDeviceId');
    callback(new Error('The install-attribution service is not part of this build'), '');
  },
};

export const adNetwork = {
  logEvent: (name: string, parameters?: EventParameters) =>
    recordServiceCall('ad-network', 'logEvent', name, parameters),
  setTrackingAllowed: (isAllowed: boolean) => recordServiceCall('ad-network', 'setTrackingAllowed', isAllowed),
  async getAdvertisingId(): Promise<string | undefined> {
    recordServiceCall('ad-network', 'getAdvertisingId');
    return undefined;
  },
};
