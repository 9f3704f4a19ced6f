import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');

/** The window as the app found it when it started. */
export const windowMetrics = {
  width,
  height,
  insets: initialWindowMetrics?.insets ?? { top: 0, bottom: 0, left: 0, right: 0 },
};
