import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/**
 * Keeps the picture up until `hideSplash`. Whether somebody is looking can't be asked this early: a phone may call its
 * state background while it opens the app. None starts the app unseen.
 */
export const holdSplash = () => void preventAutoHideAsync();
export const hideSplash = () => hideAsync();
