import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { windowMetrics } from './windowMetrics';

let height = 0;
let goneAt = -Infinity;
const listeners = new Set<() => void>();
const change = (next: number) => {
  if (height && !next) goneAt = performance.now();
  height = next;
  listeners.forEach((listener) => listener());
};
Keyboard.addListener('keyboardDidShow', ({ endCoordinates: keyboard }) =>
  // On a divided Android screen the app may end above the keyboard, and is told its own end as where that begins. Beside
  // a real keyboard the height is below zero.
  change(Math.min(windowMetrics.height - keyboard.screenY, keyboard.height + windowMetrics.insets.bottom)),
);
// An iPhone's keyboard slides for a moment more: what comes up meanwhile stands where it will stay.
Keyboard.addListener('keyboardWillHide', () => change(0));
Keyboard.addListener('keyboardDidHide', () => change(0));

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** How much the keyboard covers of the foot of the upright window, which stays as high as it is. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, () => height);

/** For how long the keyboard has been gone, in milliseconds. What stood on it sinks at first. */
export const getTimeWithoutKeyboard = () => performance.now() - goneAt;
