// Without a page, as in tests, the app is always in front.
const page = typeof document === 'undefined' ? undefined : document;

export const isAppActive = () => page?.visibilityState !== 'hidden';

export const onAppStateChange = (listener: () => void) => {
  page?.addEventListener('visibilitychange', listener);
  return () => page?.removeEventListener('visibilitychange', listener);
};
