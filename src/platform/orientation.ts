import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Turns the app upright. Tablets may refuse it, and nobody waits for it. */
export const lockPortrait = () => {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};
