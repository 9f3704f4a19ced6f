import { baseAppUrl } from './links';

let closeLast = () => {};

/** Closes the window of a sign-in that has become needless. */
export const leaveSignInPage = () => closeLast();

/** Here the app waits for its page, or ends with it. */
export const getMissedReturn = async (): Promise<string | null> => null;

/** Shows a page in a window of its own. When it comes back to the app's address, the window closes and hands it over. */
export const openSignInPage = async (page: string, onReturn: (address: string) => void) => {
  closeLast();
  const opened = window.open(page, '_blank', 'popup,width=390,height=844');
  if (!opened) throw new Error('The browser has blocked the window');
  const site = page.split('?')[0]!; // the local API can serve both the page and the app
  const timer = setInterval(() => {
    if (opened.closed) return clearInterval(timer);
    let address: string;
    try {
      address = opened.location.href;
    } catch {
      return; // still on the other site
    }
    if (!address.startsWith(baseAppUrl) || address.startsWith(site)) return;
    closeLast();
    onReturn(address);
  }, 50);
  closeLast = () => {
    clearInterval(timer);
    opened.close();
  };
};
