import { applicationId, nativeApplicationVersion } from 'expo-application';
import { isUpdateNeeded } from '@/utils/versions';
import { config } from './config';
import { isIos } from './operatingSystem';

const appStoreVersion = async () => {
  const answer = await fetch(`https://itunes.apple.com/lookup?id=${encodeURIComponent(config.appStoreId)}`);
  const { results } = (await answer.json()) as { results?: { version?: string }[] };
  return results?.[0]?.version;
};

/** Android's store tells it on the app's page alone. */
const playStoreVersion = async () => {
  const page = await fetch(`https://play.google.com/store/apps/details?hl=en&id=${applicationId}`);
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await page.text())?.[1];
};

/** The version in the phone's store if it is a newer one; nothing too when the store can't be asked. */
export const getNewStoreVersion = async (): Promise<string | undefined> => {
  try {
    const latest = await (isIos ? appStoreVersion() : playStoreVersion());
    return latest && isUpdateNeeded(nativeApplicationVersion ?? '', latest) ? latest : undefined;
  } catch {
    return undefined;
  }
};
