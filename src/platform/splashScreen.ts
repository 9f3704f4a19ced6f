import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { AppState } from 'react-native';

/**
 * Keeps the picture up until `hideSplash`, unless the app starts unseen: the phone then hides it by itself. An iPhone
 * that opens the app calls its state unknown at first.
 */
export const holdSplash = () => {
  if (AppState.currentState !== 'background') void preventAutoHideAsync();
};
export const hideSplash = () => hideAsync();
