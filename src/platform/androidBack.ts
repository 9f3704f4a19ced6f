import { BackHandler } from 'react-native';

/** Answers Android's own "back" in place of the navigation. Gives the function that ends it. */
export const onAndroidBack = (goBack: () => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => listener.remove();
};
