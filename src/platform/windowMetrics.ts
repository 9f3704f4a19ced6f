import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isAppActive, onAppStateChange } from './appState';
import { isAndroid } from './operatingSystem';

const window = Dimensions.get('window');
/** A phone tells nothing before it shows its window, over which its bars always lie: few are higher than 48. */
const { top, bottom, left, right } = initialWindowMetrics?.insets ?? { top: 48, bottom: 48, left: 0, right: 0 };

/** The upright window, also when Android has started the app lying down: the camera is then at a side. */
export const windowMetrics = {
  width: Math.min(window.width, window.height),
  height: Math.max(window.width, window.height),
  insets: { top: Math.max(top, left, right), bottom, left: 0, right: 0 },
};

const start = Date.now();
let uprightWidth = windowMetrics.width;

let task: unknown;
/** The app begins anew only after this has ended, such as a sign-in, whose code works once. */
export const endFirst = (promise: unknown) => void (task = promise);

/** In milliseconds, for a notification that has led back to the app: its link is then the one that opens it anew. */
const TIME_TO_FOLLOW = 1000;
const beginAnew = async () => {
  await new Promise((followed) => setTimeout(followed, TIME_TO_FOLLOW));
  await Promise.allSettled([task]);
  await reloadAppAsync();
};

/**
 * Folded or unfolded, an Android phone has an upright window of another width: the app begins anew, and measures that one.
 * A wider one cuts nothing off, and waits until the manager comes back to the app: he may be choosing a lineup.
 */
const lookAgain = (isBack: boolean) => {
  const { width, height } = Dimensions.get('window');
  if (!isAppActive() || width >= height) return;
  // A phone may correct itself after each start: without this the app would begin anew for ever.
  if (Date.now() - start < 5000) uprightWidth = width;
  else if (width < uprightWidth || (isBack && width > uprightWidth)) void beginAnew();
};
if (isAndroid) {
  Dimensions.addEventListener('change', () => lookAgain(false));
  onAppStateChange(() => lookAgain(true)); // it may have been folded while the app was out of sight
}

/** Where the app starts drawing. */
export const safeArea = initialWindowMetrics;
