import { secureStorage } from './deviceStorage';

/** Storage keys of the signed-in user's data. Signing out removes all of it. */
export const SecureStoreKeys = {
  AccessToken: 'accessToken',
  RefreshToken: 'refreshToken',
  /** Identifies the user in the API. */
  VexaloSlug: 'vexaloSlug',
  Locale: 'locale',
  /** JSON array of all push tokens that this installation has registered. */
  OldExpoPushTokens: 'oldExpoPushTokens',
} as const;
export type SecureStoreKeys = (typeof SecureStoreKeys)[keyof typeof SecureStoreKeys];

/** Returns `null` if no value is stored or if it can't be read. */
export const getSecureStoreKey = async (key: SecureStoreKeys): Promise<string | null> => {
  try {
    return await secureStorage.read(key);
  } catch (error) {
    console.error(`[getSecureStoreKey] could not read ${key}`, error);
    return null;
  }
};

export const setSecureStoreKey = async (key: SecureStoreKeys, value: string): Promise<void> => {
  try {
    await secureStorage.write(key, value);
  } catch (error) {
    console.error(`[setSecureStoreKey] could not write ${key}`, error);
  }
};
