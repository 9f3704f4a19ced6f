import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isAppActive, onAppStateChange } from './appState';
import { isAndroid } from './operatingSystem';

const window = Dimensions.get('window');
/**
 * Insets of the window, which may be unknown until it is shown. The system bars always overlap the window, and few of
 * them are taller than the default of 48 points.
 */
const { top, bottom, left, right } = initialWindowMetrics?.insets ?? { top: 48, bottom: 48, left: 0, right: 0 };

/**
 * Size and insets of the window in portrait. Android may start the app in landscape, where the inset for the camera is
 * at the side.
 */
export const windowMetrics = {
  width: Math.min(window.width, window.height),
  height: Math.max(window.width, window.height),
  insets: { top: Math.max(top, left, right), bottom, left: 0, right: 0 },
};

const appStartTime = Date.now();
let portraitWidth = windowMetrics.width;

/**
 * Delay before a reload, so that the app can first handle what opened it, such as a notification's link or a sign-in.
 */
const RELOAD_DELAY_MS = 2000;
let reloadTimer: ReturnType<typeof setTimeout> | undefined;

/**
 * Reloads the app if an Android phone has been folded or unfolded, because the portrait window then has another width,
 * which is only measured at startup. If the window has become wider, nothing is cut off. In this case, the reload waits
 * until the user returns to the app, because they may be building a lineup.
 */
const reloadIfResized = (hasUserReturned: boolean) => {
  // A timer that is pending in the background would fire as soon as a notification opens the app.
  clearTimeout(reloadTimer);
  const { width, height } = Dimensions.get('window');
  if (!isAppActive() || width >= height) return;
  // A phone may correct the size of its window after each start. Without this check, the app would reload forever.
  if (Date.now() - appStartTime < 5000) portraitWidth = width;
  else if (width < portraitWidth || (hasUserReturned && width > portraitWidth))
    reloadTimer = setTimeout(() => void reloadAppAsync(), RELOAD_DELAY_MS);
};
if (isAndroid) {
  Dimensions.addEventListener('change', () => reloadIfResized(false));
  onAppStateChange(() => reloadIfResized(true)); // the phone may have been folded while the app was in the background
}

/** Initial metrics for `SafeAreaProvider`. */
export const initialSafeAreaMetrics = initialWindowMetrics;
