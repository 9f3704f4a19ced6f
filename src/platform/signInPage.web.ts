import { baseAppUrl } from './links';

let closePopup = () => {};

/** Closes the sign-in window if it is still open. */
export const stopWaitingForSignIn = () => closePopup();

/** Always `null` on web, because the app stays open while it waits for the page. */
export const getMissedReturn = async (): Promise<string | null> => null;

/**
 * Opens the sign-in page in a new window. When the page returns to the app's URL, the window is closed and `onReturn`
 * receives the URL.
 */
export const openSignInPage = async (pageUrl: string, onReturn: (url: string) => void) => {
  closePopup();
  const popup = window.open(pageUrl, '_blank', 'popup,width=390,height=844');
  if (!popup) throw new Error('The browser blocked the sign-in window. Allow pop-ups for this page.');
  // Used to ignore the page's own URL, because the local API can serve the page from the same address as the app.
  const pageUrlWithoutQuery = pageUrl.split('?')[0]!;
  const timer = setInterval(() => {
    if (popup.closed) return clearInterval(timer);
    let url: string;
    try {
      url = popup.location.href;
    } catch {
      return; // still on the other website
    }
    if (!url.startsWith(baseAppUrl) || url.startsWith(pageUrlWithoutQuery)) return;
    closePopup();
    onReturn(url);
  }, 50);
  closePopup = () => {
    clearInterval(timer);
    popup.close();
  };
};
