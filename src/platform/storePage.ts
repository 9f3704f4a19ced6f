import { applicationId } from 'expo-application';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { config } from './config';
import { goToExternalLink } from './externalLinks';
import { isIos } from './operatingSystem';

/** The app's page in the phone's store. */
export const STORE_LINK = isIos
  ? config.appStoreId && `itms-apps://apps.apple.com/app/id${config.appStoreId}`
  : `market://details?id=${applicationId}`;

/** Asks for a rating inside the app, or else on the store's page. */
export const askInAppReview = async () => {
  try {
    if (await isAvailableAsync()) return await requestReview();
  } catch (error) {
    console.error('[askInAppReview] the store does not ask', error);
  }
  await goToExternalLink(STORE_LINK);
};
