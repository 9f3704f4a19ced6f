import { lockAsync, OrientationLock, supportsOrientationLockAsync } from 'expo-screen-orientation';
import { Dimensions, Platform } from 'react-native';

/** Turns the app upright. Tablets may refuse it, and nobody waits for it. */
export const lockPortrait = () => {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};

/** Since API level 36 Android turns no large screen for an app, such as an unfolded phone's, though it says that it can. */
const isLarge = () => {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'android' && Platform.Version >= 36 && Math.min(width, height) >= 600;
};

/** Lays the app down, its top to the left. */
export const lockLandscape = () => {
  if (!isLarge()) lockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => {});
};
/** A device that gives no answer is taken for one that can. */
export const canLockLandscape = async () =>
  !isLarge() && (await supportsOrientationLockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => true));
