import { recordServiceCall } from './service-calls';

export type EventProperties = Record<string, unknown>;
export type UserPropertyChange =
  | { operation: 'set' | 'setOnce'; key: string; value: string | number | boolean }
  | { operation: 'add'; key: string; value: number };

export type ProductAnalytics = {
  /** Events tracked before this are kept and sent afterwards. */
  start: () => Promise<void>;
  track: (name: string, properties: EventProperties) => Promise<void>;
  setUserId: (id: string) => Promise<void>;
  changeUserProperties: (changes: UserPropertyChange[]) => Promise<void>;
  /** Sends what is queued now. */
  flush: () => Promise<void>;
};

/** Without a key the calls are only recorded. */
export const createProductAnalytics = (apiKey: string) => (apiKey ? createClient(apiKey) : createRecorder());

function createRecorder(): ProductAnalytics {
  const record = async (operation: string, ...values: unknown[]) =>
    recordServiceCall('product-analytics', operation, ...values);

  return {
    start: () => record('start'),
    track: (name, properties) => record('track', name, properties),
    setUserId: (id) => record('setUserId', id),
    changeUserProperties: (changes) => record('changeUserProperties', changes),
    flush: () => record('flush'),
  };
}

function createClient(apiKey: string): ProductAnalytics {
  const load = () => import('@amplitude/analytics-react-native');

  return {
    async start() {
      // Unasked, the client would send an Android phone's advertising id with each event.
      const options = { trackingSessionEvents: true, trackingOptions: { adid: false } };
      await (await load()).init(apiKey, undefined, options).promise;
    },
    async track(name, properties) {
      const { code, message } = await (await load()).track(name, properties).promise;
      if (code < 200 || code > 299) throw new Error(message);
    },
    setUserId: async (id) => (await load()).setUserId(id),
    async changeUserProperties(changes) {
      const { Identify, identify } = await load();
      const identity = new Identify();
      for (const change of changes) {
        if (change.operation === 'add') identity.add(change.key, change.value);
        else identity[change.operation](change.key, change.value);
      }
      await identify(identity).promise;
    },
    flush: async () => (await load()).flush().promise,
  };
}

/** The second service has no client in this build. */
export const secondAnalytics = {
  logEvent: async (name: string, properties: EventProperties) =>
    recordServiceCall('second-analytics', 'logEvent', name, properties),
  setUser: (id: string | undefined, properties: Record<string, string>) =>
    recordServiceCall('second-analytics', 'setUser', id, properties),
};
