import { addEventListener, getInitialURL } from 'expo-linking';
import { dismissBrowser, openBrowserAsync, WebBrowserResultType, type WebBrowserResult } from 'expo-web-browser';
import { getAsyncStorageKey, setAsyncStorageKey } from './asyncStorage';
import { isIos } from './operatingSystem';

/**
 * Storage key of a flag that is set while the sign-in page may be open. The flag is stored on the device, because
 * Android may end the app in the meantime.
 */
const IS_SIGN_IN_PAGE_OPEN_KEY = 'isSignInPageOpen';

const { OPENED, LOCKED } = WebBrowserResultType;

let linkListener: { remove: () => void } | undefined;
let browserResult: Promise<WebBrowserResult> | undefined;

/** Stops waiting for a link from the sign-in page. */
export const stopWaitingForSignIn = () => {
  linkListener?.remove();
  linkListener = undefined;
  void setAsyncStorageKey(IS_SIGN_IN_PAGE_OPEN_KEY, false);
};

/**
 * Returns the link that opened the app if the app was waiting for the sign-in page, or `null`. Needed if the system has
 * closed the app or its window in the meantime, because a window that is still opening receives no event for the link.
 */
export const getMissedReturn = async () => {
  if (!(await getAsyncStorageKey<boolean>(IS_SIGN_IN_PAGE_OPEN_KEY))) return null;
  const url = await getInitialURL();
  if (url || !linkListener) stopWaitingForSignIn(); // if neither is true, the page may still return a link
  return url;
};

/**
 * Opens the sign-in page in an in-app browser. `onReturn` receives the link with which the page returns to the app. If
 * this is called again, only the latest `onReturn` is called.
 */
export const openSignInPage = async (pageUrl: string, onReturn: (url: string) => void) => {
  stopWaitingForSignIn();
  const listener = addEventListener('url', ({ url }) => {
    stopWaitingForSignIn();
    if (isIos) void dismissBrowser(); // Android closes the browser automatically
    onReturn(url);
  });
  linkListener = listener;
  void setAsyncStorageKey(IS_SIGN_IN_PAGE_OPEN_KEY, true);
  // On iOS, the promise resolves when the page is closed. After a second tap, it only reports that the page is already
  // open. On Android, it resolves as soon as the page has opened.
  const previousResult = browserResult;
  browserResult = openBrowserAsync(pageUrl).then((result) =>
    result.type === LOCKED && previousResult ? previousResult : result,
  );
  const { type } = await browserResult;
  if (type !== OPENED && linkListener === listener) stopWaitingForSignIn();
};
