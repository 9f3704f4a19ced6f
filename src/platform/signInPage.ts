import { addEventListener } from 'expo-linking';
import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { isIos } from './operatingSystem';

let waiting: { remove: () => void } | undefined;

/**
 * Shows a page in a browser inside the app. `onReturn` is given the address by which it comes back to the app. Opened
 * again, it waits for the newer page alone.
 */
export const openSignInPage = async (page: string, onReturn: (address: string) => void) => {
  waiting?.remove();
  waiting = addEventListener('url', ({ url }) => {
    waiting?.remove();
    if (isIos) void dismissBrowser(); // Android closes it by itself
    onReturn(url);
  });
  await openBrowserAsync(page);
};
