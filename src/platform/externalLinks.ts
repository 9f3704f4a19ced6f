import { Linking, Platform } from 'react-native';
import { reportError } from './crashReports';

// From API level 28 on Android says of some links that no app opens them, though one does.
const opensAnyway = Platform.OS === 'android' && Platform.Version >= 28;

/** Opens an address outside the app; without an app for it, nothing happens. */
export const goToExternalLink = async (url: string): Promise<void> => {
  if (!url) return;
  try {
    const canOpen = await Linking.canOpenURL(url).catch(() => false);
    if (canOpen || opensAnyway) await Linking.openURL(url);
  } catch (error) {
    reportError(error);
    console.error(`[goToExternalLink] could not open supported link ${url}`, error);
  }
};
