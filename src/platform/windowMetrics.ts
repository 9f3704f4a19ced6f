import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const window = Dimensions.get('window');
/** A phone tells nothing before it shows its window, over which its bars always lie: few are higher than 48. */
const { top, bottom, left, right } = initialWindowMetrics?.insets ?? { top: 48, bottom: 48, left: 0, right: 0 };

/** The upright window, also when Android has started the app lying down: the camera is then at a side. */
export const windowMetrics = {
  width: Math.min(window.width, window.height),
  height: Math.max(window.width, window.height),
  insets: { top: Math.max(top, left, right), bottom, left: 0, right: 0 },
};

/** Where the app starts drawing. */
export const safeArea = initialWindowMetrics;
