// Without a document, such as in tests, the app is always active.
const browserDocument = typeof document === 'undefined' ? undefined : document;

export const isAppActive = () => browserDocument?.visibilityState !== 'hidden';

export const onAppStateChange = (listener: () => void) => {
  browserDocument?.addEventListener('visibilitychange', listener);
  return () => browserDocument?.removeEventListener('visibilitychange', listener);
};
