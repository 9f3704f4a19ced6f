import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { windowMetrics } from './windowMetrics';

let height = 0;
let closedAt = -Infinity;
const listeners = new Set<() => void>();
const setHeight = (newHeight: number) => {
  if (height && !newHeight) closedAt = performance.now();
  height = newHeight;
  listeners.forEach((listener) => listener());
};
Keyboard.addListener('keyboardDidShow', ({ endCoordinates: keyboard }) =>
  // On Android, `screenY` alone is misleading in split screen, where it may be the bottom of an app that ends above the
  // keyboard. `height` is then 0. With a physical keyboard, `height` is negative.
  setHeight(Math.min(windowMetrics.height - keyboard.screenY, keyboard.height + windowMetrics.insets.bottom)),
);
// Resets the height before the iOS keyboard has slid away, so that new content appears in its final position.
Keyboard.addListener('keyboardWillHide', () => setHeight(0));
Keyboard.addListener('keyboardDidHide', () => setHeight(0));

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Returns the height that the keyboard covers at the bottom of the portrait window. The window itself isn't resized.
 */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, () => height);

/**
 * Returns the milliseconds since the keyboard was closed. Right after that, a tap may miss the content, because it has
 * just moved down.
 */
export const getMsSinceKeyboardClosed = () => performance.now() - closedAt;
