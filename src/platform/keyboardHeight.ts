import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { windowMetrics } from './windowMetrics';

let height = 0;
const listeners = new Set<() => void>();
const change = (next: number) => {
  height = next;
  listeners.forEach((listener) => listener());
};
Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => change(windowMetrics.height - endCoordinates.screenY));
// An iPhone's keyboard slides for a moment more: what comes up meanwhile stands where it will stay.
Keyboard.addListener('keyboardWillHide', () => change(0));
Keyboard.addListener('keyboardDidHide', () => change(0));

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** How much the keyboard covers of the foot of the upright window, which stays as high as it is. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, () => height);
