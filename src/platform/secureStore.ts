import { secureStorage } from './deviceStorage';

/** Keys in the secure storage. Signing out removes all of them. */
export const SecureStoreKeys = {
  AccessToken: 'accessToken',
  RefreshToken: 'refreshToken',
  /** Identifies the user in the API. */
  VexaloSlug: 'vexaloSlug',
  Locale: 'locale',
  /** JSON array of the push tokens that the device has registered since the last sign-out. */
  OldExpoPushTokens: 'oldExpoPushTokens',
} as const;
export type SecureStoreKeys = (typeof SecureStoreKeys)[keyof typeof SecureStoreKeys];

/** Returns the stored value, or `null` if there is none or it can't be read. */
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
