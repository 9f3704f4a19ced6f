import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Stores strings on the device. Its promises reject on failure. */
interface DeviceStorage {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

/** Values can be read once the device has been unlocked after a restart, even while it is locked again. */
export const SECURE_STORE_OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Values that the secure storage has read or written since the app was started, or `null` for removed ones. */
const knownSecrets = new Map<string, string | null>();

/**
 * Encrypted storage for small values, such as the session's tokens. Each value is read only once, because iOS may block
 * further reads. They wait in the same queue as the question whether notifications are allowed, and if iOS never
 * answered it, no request would be sent.
 */
export const secureStorage: DeviceStorage = {
  read: async (key) => {
    if (!knownSecrets.has(key)) {
      const text = await getItemAsync(key, SECURE_STORE_OPTIONS);
      // The value may have changed in the meantime.
      if (text !== null && !knownSecrets.has(key)) knownSecrets.set(key, text);
    }
    return knownSecrets.get(key) ?? null;
  },
  write: (key, text) => {
    knownSecrets.set(key, text);
    return setItemAsync(key, text, SECURE_STORE_OPTIONS);
  },
  remove: (key) => {
    knownSecrets.set(key, null);
    return deleteItemAsync(key);
  },
};

/** Storage for preferences and caches. */
export const keyValueStorage: DeviceStorage = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};
