import { AppState } from 'react-native';

/**
 * Whether the app is in the foreground and not covered by system UI. While it isn't, data isn't refreshed
 * automatically.
 */
export const isAppActive = () => AppState.currentState === 'active';

/** Calls `listener` when the result of `isAppActive` may have changed. Returns a function that removes the listener. */
export const onAppStateChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
