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

/** Encrypted storage for small values, such as the session's tokens. */
export const secureStorage: DeviceStorage = {
  read: (key) => getItemAsync(key, SECURE_STORE_OPTIONS),
  write: (key, text) => setItemAsync(key, text, SECURE_STORE_OPTIONS),
  remove: (key) => deleteItemAsync(key),
};

/** Storage for preferences and caches. */
export const keyValueStorage: DeviceStorage = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};
