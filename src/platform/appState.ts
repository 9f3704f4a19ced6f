import { AppState } from 'react-native';

/** In the foreground and not covered by the phone: only then does the app ask for anything by itself. */
export const isAppActive = () => AppState.currentState === 'active';

/** Gives the function that ends the listening. */
export const onAppStateChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
