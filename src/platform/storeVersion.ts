import { applicationId, nativeApplicationVersion } from 'expo-application';
import { isUpdateNeeded } from '@/utils/versions';
import { config } from './config';
import { isIos } from './operatingSystem';

const fetchAppStoreVersion = async () => {
  const response = await fetch(`https://itunes.apple.com/lookup?id=${encodeURIComponent(config.appStoreId)}`);
  const { results } = (await response.json()) as { results?: { version?: string }[] };
  return results?.[0]?.version;
};

/** Reads the version from the app's store page, because the Play Store doesn't provide it anywhere else. */
const fetchPlayStoreVersion = async () => {
  const response = await fetch(`https://play.google.com/store/apps/details?hl=en&id=${applicationId}`);
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await response.text())?.[1];
};

/** Returns the latest version in the store, or `undefined` if the app is up to date or the request fails. */
export const getNewStoreVersion = async (): Promise<string | undefined> => {
  try {
    const latest = await (isIos ? fetchAppStoreVersion() : fetchPlayStoreVersion());
    return latest && isUpdateNeeded(nativeApplicationVersion ?? '', latest) ? latest : undefined;
  } catch {
    return undefined;
  }
};
