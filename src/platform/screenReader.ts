import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isOn = false;

const subscribe = (listener: () => void) => {
  const hear = (next: boolean) => {
    isOn = next;
    listener();
  };
  void AccessibilityInfo.isScreenReaderEnabled().then(hear);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', hear);
  return () => subscription.remove();
};

/** Whether the screen is being read out: for words that must be asked for. */
export const useIsReadOut = () => useSyncExternalStore(subscribe, () => isOn);
