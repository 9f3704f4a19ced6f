import { Linking, Platform } from 'react-native';
import { reportError } from './crashReports';

// Newer Android versions sometimes report that no app can open a link although one can.
const shouldAlwaysTryToOpen = Platform.OS === 'android' && Platform.Version >= 28;

/** Opens a URL outside of the app. Does nothing if no app can open it. */
export const goToExternalLink = async (url: string): Promise<void> => {
  if (!url) return;
  try {
    const canOpen = await Linking.canOpenURL(url).catch(() => false);
    if (canOpen || shouldAlwaysTryToOpen) await Linking.openURL(url);
  } catch (error) {
    reportError(error);
    console.error(`[goToExternalLink] could not open supported link ${url}`, error);
  }
};
