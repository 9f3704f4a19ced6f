import { addEventListener, getInitialURL } from 'expo-linking';
import { dismissBrowser, openBrowserAsync, WebBrowserResultType, type WebBrowserResult } from 'expo-web-browser';
import { getAsyncStorageKey, setAsyncStorageKey } from './asyncStorage';
import { isIos } from './operatingSystem';

/** Kept on the phone, since Android may end the app behind its sign-in page. */
const IS_OPEN = 'isSignInPageOpen';

const { OPENED, LOCKED } = WebBrowserResultType;

let waiting: { remove: () => void } | undefined;
let shown: Promise<WebBrowserResult> | undefined;

/** From now on no link into the app counts as the return from a sign-in page. */
export const leaveSignInPage = () => {
  waiting?.remove();
  waiting = undefined;
  void setAsyncStorageKey(IS_OPEN, false);
};

/**
 * The address by which a page came back that an earlier run of the app had opened, or an earlier window of this run: it is
 * told to no window that is still opening. Nothing at any other start.
 */
export const getMissedReturn = async () => {
  if (!(await getAsyncStorageKey<boolean>(IS_OPEN))) return null;
  const address = await getInitialURL();
  if (address || !waiting) leaveSignInPage(); // else the page may still come back
  return address;
};

/**
 * Shows a page in a browser inside the app. `onReturn` is given the address by which it comes back to the app. Opened
 * again, it waits for the newer page alone.
 */
export const openSignInPage = async (page: string, onReturn: (address: string) => void) => {
  leaveSignInPage();
  const wait = addEventListener('url', ({ url }) => {
    leaveSignInPage();
    if (isIos) void dismissBrowser(); // Android closes it by itself
    onReturn(url);
  });
  waiting = wait;
  void setAsyncStorageKey(IS_OPEN, true);
  // iOS tells when the page is closed, but a second tap only that it is open already; Android only that it has opened.
  const first = shown;
  shown = openBrowserAsync(page).then((answer) => (answer.type === LOCKED && first ? first : answer));
  const { type } = await shown;
  if (type !== OPENED && waiting === wait) leaveSignInPage();
};
