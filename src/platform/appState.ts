import { AppState } from 'react-native';

/**
 * Whether the app is in the foreground and not covered by system UI. While it isn't, the app sends no automatic
 * requests.
 */
export const isAppActive = () => AppState.currentState === 'active';

/** Returns a function that removes the listener. */
export const onAppStateChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
