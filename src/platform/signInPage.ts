import { addEventListener, getInitialURL, openURL } from 'expo-linking';
import { dismissBrowser, openBrowserAsync, WebBrowserResultType, type WebBrowserResult } from 'expo-web-browser';
import { getAsyncStorageKey, setAsyncStorageKey } from './asyncStorage';
import { isIos } from './operatingSystem';

/**
 * Storage key of a flag that is set while the sign-in page may be open. The flag is stored on the device, because
 * Android may end the app in the meantime.
 */
const IS_SIGN_IN_PAGE_OPEN_KEY = 'isSignInPageOpen';

const { OPENED, LOCKED } = WebBrowserResultType;

/**
 * Time after which a page that hasn't appeared on iOS never will. This can happen if the user reopens it while it is
 * closing. Until the app is restarted, the in-app browser then reports that it is already open.
 */
const MAX_OPENING_MS = 2000;

let linkListener: { remove: () => void } | undefined;
let browserResult: Promise<WebBrowserResult> | undefined;
let openingTime = 0;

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
  const previousOpeningTime = openingTime;
  openingTime = Date.now();
  browserResult = openBrowserAsync(pageUrl).then(async (result) => {
    if (result.type !== LOCKED || !previousResult) return result;
    openingTime = previousOpeningTime;
    if (Date.now() - openingTime < MAX_OPENING_MS) return previousResult;
    await openURL(pageUrl); // opens Safari, which returns to the app with the same link
    return { type: OPENED };
  });
  const { type } = await browserResult;
  if (type !== OPENED && linkListener === listener) stopWaitingForSignIn();
};
