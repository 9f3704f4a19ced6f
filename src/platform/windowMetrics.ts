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

/** In milliseconds, for what has led back to the app: a notification, whose link then opens it anew, or a sign-in. */
const TIME_TO_FOLLOW = 2000;
let beginning: ReturnType<typeof setTimeout> | undefined;

/**
 * Folded or unfolded, an Android phone has an upright window of another width: the app begins anew, and measures that one.
 * A wider one cuts nothing off, and waits until the manager comes back to the app: he may be choosing a lineup.
 */
const lookAgain = (isBack: boolean) => {
  clearTimeout(beginning); // out of sight it would wait, and end as soon as a notification leads back
  const { width, height } = Dimensions.get('window');
  if (!isAppActive() || width >= height) return;
  // A phone may correct itself after each start: without this the app would begin anew for ever.
  if (Date.now() - start < 5000) uprightWidth = width;
  else if (width < uprightWidth || (isBack && width > uprightWidth))
    beginning = setTimeout(() => void reloadAppAsync(), TIME_TO_FOLLOW);
};
if (isAndroid) {
  Dimensions.addEventListener('change', () => lookAgain(false));
  onAppStateChange(() => lookAgain(true)); // it may have been folded while the app was out of sight
}

/** Where the app starts drawing. */
export const safeArea = initialWindowMetrics;
