import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/**
 * Keeps the splash screen visible until `hideSplash` is called. Doesn't depend on the app state, because the system may
 * report `background` while it opens the app, and never starts the app in the background.
 */
export const keepSplashVisible = () => void preventAutoHideAsync();
export const hideSplash = () => hideAsync();
