import * as SecureStore from 'expo-secure-store';

/** Small secrets behind the system's own lock, which stay out of backups. Each call rejects when the store refuses. */
export const secureStore = {
  get: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  set: (key: string, value: string): Promise<void> =>
    SecureStore.setItemAsync(key, value, { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY }),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
