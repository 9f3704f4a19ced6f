import { lockAsync, OrientationLock, supportsOrientationLockAsync } from 'expo-screen-orientation';
import { Dimensions, Platform } from 'react-native';

/** Locks the app in portrait. Failures are ignored, because tablets may refuse the lock. */
export const lockPortrait = () => {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
};

/**
 * Whether the device ignores orientation locks although it reports support for them. Since API level 36, Android does
 * so on large screens, such as unfolded phones.
 */
const isOrientationLockIgnored = () => {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'android' && Platform.Version >= 36 && Math.min(width, height) >= 600;
};

/** Locks the app in landscape, with the top of the device to the left. */
export const lockLandscape = () => {
  if (!isOrientationLockIgnored()) lockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => {});
};
/** Whether the app can be locked in landscape. Also `true` if the device doesn't report whether it supports this. */
export const canLockLandscape = async () =>
  !isOrientationLockIgnored() &&
  (await supportsOrientationLockAsync(OrientationLock.LANDSCAPE_RIGHT).catch(() => true));
