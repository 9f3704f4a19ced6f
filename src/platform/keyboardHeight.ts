import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { windowMetrics } from './windowMetrics';

const subscribe = (listener: () => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
const getHeight = () => windowMetrics.height - (Keyboard.metrics()?.screenY ?? windowMetrics.height);

/** How much the keyboard covers of the foot of the upright window, which stays as high as it is. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, getHeight);
