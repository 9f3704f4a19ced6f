import { BackHandler } from 'react-native';

/**
 * Calls `goBack` when the user presses Android's back button, instead of React Navigation's own handler. Returns a
 * function that removes the listener.
 */
export const onAndroidBackPress = (goBack: () => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => listener.remove();
};
