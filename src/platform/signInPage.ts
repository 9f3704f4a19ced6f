import { addEventListener, getInitialURL } from 'expo-linking';
import { dismissBrowser, openBrowserAsync, WebBrowserResultType, type WebBrowserResult } from 'expo-web-browser';
import { getAsyncStorageKey, setAsyncStorageKey } from './asyncStorage';
import { isIos } from './operatingSystem';

/**
 * Storage key for whether the sign-in page is open. This is stored on the device, because Android may end the app in
 * the meantime.
 */
const IS_PAGE_OPEN_KEY = 'isSignInPageOpen';

const { OPENED, LOCKED } = WebBrowserResultType;

let linkListener: { remove: () => void } | undefined;
let browserResult: Promise<WebBrowserResult> | undefined;

/** Stops waiting for a link from the sign-in page. */
export const leaveSignInPage = () => {
  linkListener?.remove();
  linkListener = undefined;
  void setAsyncStorageKey(IS_PAGE_OPEN_KEY, false);
};

/**
 * Returns the link with which a sign-in page has returned to the app, if an earlier run or window of the app opened
 * that page. Otherwise returns `null`. A window that is still opening receives no event for such a link.
 */
export const getMissedReturn = async () => {
  if (!(await getAsyncStorageKey<boolean>(IS_PAGE_OPEN_KEY))) return null;
  const url = await getInitialURL();
  if (url || !linkListener) leaveSignInPage(); // otherwise the page is still open and may return a link
  return url;
};

/**
 * Opens a page in an in-app browser. `onReturn` receives the link with which the page returns to the app. Opening
 * another page cancels the previous one.
 */
export const openSignInPage = async (pageUrl: string, onReturn: (url: string) => void) => {
  leaveSignInPage();
  const listener = addEventListener('url', ({ url }) => {
    leaveSignInPage();
    if (isIos) void dismissBrowser(); // Android closes the browser automatically
    onReturn(url);
  });
  linkListener = listener;
  void setAsyncStorageKey(IS_PAGE_OPEN_KEY, true);
  // On iOS, the promise resolves when the page is closed. After a second tap, it only reports that the page is already
  // open. On Android, it resolves as soon as the page has opened.
  const previousResult = browserResult;
  browserResult = openBrowserAsync(pageUrl).then((result) =>
    result.type === LOCKED && previousResult ? previousResult : result,
  );
  const { type } = await browserResult;
  if (type !== OPENED && linkListener === listener) leaveSignInPage();
};
