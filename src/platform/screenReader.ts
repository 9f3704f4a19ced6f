import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isScreenReaderOn = false;

const subscribe = (listener: () => void) => {
  const handleChange = (isEnabled: boolean) => {
    isScreenReaderOn = isEnabled;
    listener();
  };
  void AccessibilityInfo.isScreenReaderEnabled().then(handleChange);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', handleChange);
  return () => subscription.remove();
};

/** Whether a screen reader is on. Used to fetch data that only screen readers need. */
export const useIsScreenReaderOn = () => useSyncExternalStore(subscribe, () => isScreenReaderOn);
