import { lockAsync, OrientationLock, supportsOrientationLockAsync } from 'expo-screen-orientation';

/** Turns the app upright. Tablets may refuse it, and nobody waits for it. */
export const lockPortrait = () => {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};

/** Lays the app down, its top to the left. */
export const lockLandscape = () => {
  lockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => {});
};
/** A device that gives no answer is taken for one that can. */
export const canLockLandscape = () => supportsOrientationLockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => true);
