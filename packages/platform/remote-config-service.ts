import { RemoteConfigReply } from '@corvane/contract/app-config';
import { read } from '@corvane/contract/read';

type Values = RemoteConfigReply;

export type RemoteConfigService = {
  /** Values for keys that the service doesn't set. */
  setDefaults: (values: Values) => Promise<void>;
  /** Fetches at most once in this time. */
  setMinimumFetchInterval: (milliseconds: number) => void;
  /** False when the fetched values could not be taken over. */
  fetchAndActivate: () => Promise<boolean>;
  // A key that is not set, or holds a value of another type, is absent.
  getText: (key: string) => string | undefined;
  getNumber: (key: string) => number | undefined;
  getBoolean: (key: string) => boolean | undefined;
};

const ANSWER_LIMIT_MS = 15_000;

/** Reads all values as one JSON record from the address. */
export function createRemoteConfigService(address: string): RemoteConfigService {
  let defaults: Values = {};
  let fetched: Values = {};
  let fetchedAt = -Infinity;
  let interval = 0;
  let lastAsked = 0;
  let lastTaken = 0;

  const valueOf = (key: string) => fetched[key] ?? defaults[key];

  return {
    async setDefaults(values) {
      defaults = values;
    },
    setMinimumFetchInterval(milliseconds) {
      interval = milliseconds;
    },
    async fetchAndActivate() {
      const age = Date.now() - fetchedAt; // Below 0 after the clock was set back.
      if (age >= 0 && age < interval) return true;
      const request = ++lastAsked;
      const values = await fetchValues(address);
      if (request < lastTaken) return true; // A later request was answered first.
      lastTaken = request;
      fetched = values;
      fetchedAt = Date.now();
      return true;
    },
    getText(key) {
      const value = valueOf(key);
      return typeof value === 'string' ? value : undefined;
    },
    getNumber(key) {
      const value = valueOf(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean(key) {
      const value = valueOf(key);
      return typeof value === 'boolean' ? value : undefined;
    },
  };
}

async function fetchValues(address: string) {
  const timeOut = new AbortController();
  const timer = setTimeout(() => timeOut.abort(), ANSWER_LIMIT_MS);
  try {
    const response = await fetch(address, { signal: timeOut.signal });
    if (!response.ok) throw new Error(`The remote-configuration service answered ${response.status}`);
    return read(RemoteConfigReply, await response.json());
  } finally {
    clearTimeout(timer);
  }
}
