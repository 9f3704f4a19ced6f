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

/** Fetches the latest version in the store. Returns `undefined` if no update is needed or the request fails. */
export const fetchNewStoreVersion = async (): Promise<string | undefined> => {
  try {
    const latestVersion = await (isIos ? fetchAppStoreVersion() : fetchPlayStoreVersion());
    return latestVersion && isUpdateNeeded(nativeApplicationVersion ?? '', latestVersion) ? latestVersion : undefined;
  } catch {
    return undefined;
  }
};
