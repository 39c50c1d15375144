import { defaultKeyValueStore } from '@corvane/platform/key-value-store';
import type { StoredValue } from '@corvane/platform/key-value-store-types';

import { APP_ENV } from '../build/app-env';
import {
  EXPERIMENT_VARIANTS,
  getExperimentMockKey,
  MOCKED_PERSISTENT_EXPERIMENTS,
  TRIGGER_ACTIVATION_EVENTS,
} from '../experiments/experiment-variants';
import { STORAGE_KEYS } from './storage-keys';

export { STORAGE_KEYS };

/** The app-wide store. Whoever opens the default store elsewhere reaches the same keys. */
export const storage = defaultKeyValueStore;

type StorageEntry = (typeof STORAGE_KEYS)[number];
type KeyOfType<Type> = Extract<StorageEntry, { type: Type }>['key'];
type Absent = null | undefined;

const types = new Map<string, StorageEntry['type']>(
  [...STORAGE_KEYS, ...TRIGGER_ACTIVATION_EVENTS].map(({ key, type }) => [key, type]),
);

export function getStorageValue(key: KeyOfType<'number'>): number | undefined;
export function getStorageValue(key: KeyOfType<'boolean'>): boolean | undefined;
export function getStorageValue(key: string): string | undefined;
export function getStorageValue(key: string): StoredValue | undefined {
  const type = types.get(key);
  if (type === 'number') return storage.getNumber(key);
  if (type === 'boolean') return storage.getBoolean(key);
  return storage.getString(key);
}

/** An absent value removes the key. */
export function setStorageValue(key: KeyOfType<'number'>, value: number | Absent): void;
export function setStorageValue(key: KeyOfType<'boolean'>, value: boolean | Absent): void;
export function setStorageValue(key: KeyOfType<'string'>, value: string | Absent): void;
export function setStorageValue<Key extends string>(
  key: Key extends StorageEntry['key'] ? never : Key,
  value: StoredValue | Absent,
): void;
export function setStorageValue(key: string, value: StoredValue | Absent) {
  if (value === undefined || value === null) storage.remove(key);
  else storage.set(key, value);
}

/** For `useSyncExternalStore`. */
export function subscribeToStorage(onChange: () => void) {
  const subscription = storage.addChangeListener(onChange);
  return () => subscription.remove();
}

/** The server and the switches that the staff choose on a device. */
const isStaffSetting = (key: string) => /^(env_type|dev_.*|.*_mock|.*_testing_mode)$/.test(key);

export function clearStorageOnLogout() {
  for (const { name } of EXPERIMENT_VARIANTS) {
    if (!MOCKED_PERSISTENT_EXPERIMENTS.includes(name)) storage.remove(getExperimentMockKey(name));
  }
  setStorageValue('install_url', undefined);
  setStorageValue('is_in_app_feedback_survey_completed', undefined);
  setStorageValue('total_completed_chapters_mock', undefined);
  setStorageValue('open_reading_reports', undefined);
  // The next one to sign in may be a reader. In other builds, the staff go on trying out what comes before a sign-in.
  if (APP_ENV === 'main') storage.getAllKeys().filter(isStaffSetting).forEach(storage.remove);
}
