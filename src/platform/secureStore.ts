import { secureStorage } from './deviceStorage';

/** What belongs to the sign-in. Signing out removes all of it. */
export const SecureStoreKeys = {
  AccessToken: 'accessToken',
  RefreshToken: 'refreshToken',
  /** How the API names the manager who is signed in. */
  VexaloSlug: 'vexaloSlug',
  Locale: 'locale',
  /** A JSON list of every push token that this installation has registered. */
  OldExpoPushTokens: 'oldExpoPushTokens',
} as const;
export type SecureStoreKeys = (typeof SecureStoreKeys)[keyof typeof SecureStoreKeys];

/** A value that can't be read counts as none. */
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
