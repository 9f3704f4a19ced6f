import { applicationId } from 'expo-application';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { config } from './config';
import { goToExternalLink } from './externalLinks';
import { isIos } from './operatingSystem';

/** Link to the app's page in the App Store or Play Store. */
export const STORE_LINK = isIos
  ? config.appStoreId && `itms-apps://apps.apple.com/app/id${config.appStoreId}`
  : `market://details?id=${applicationId}`;

/** Asks the user to rate the app. If that isn't possible inside the app, opens its store page. */
export const askInAppReview = async () => {
  try {
    if (await isAvailableAsync()) return await requestReview();
  } catch (error) {
    console.error('[askInAppReview] could not show the review prompt', error);
  }
  await goToExternalLink(STORE_LINK);
};
