import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** What a phone keeps for the app, as texts. A failure is thrown. */
interface DeviceStorage {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

/** Readable once the phone has been unlocked since it started, also while it is locked again. */
export const SECURE_STORE_OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Encrypted, and small: for the sign-in. */
export const secureStorage: DeviceStorage = {
  read: (key) => getItemAsync(key, SECURE_STORE_OPTIONS),
  write: (key, text) => setItemAsync(key, text, SECURE_STORE_OPTIONS),
  remove: (key) => deleteItemAsync(key),
};

/** For preferences and caches. */
export const keyValueStorage: DeviceStorage = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
};
