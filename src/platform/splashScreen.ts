import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { AppState } from 'react-native';

/** Keeps the picture up until `hideSplash`, unless the app starts unseen: the phone then hides it by itself. */
export const holdSplash = () => {
  if (AppState.currentState === 'active') void preventAutoHideAsync();
};
export const hideSplash = () => hideAsync();
