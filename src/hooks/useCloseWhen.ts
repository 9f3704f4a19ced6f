import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGoBack } from './useGoBack';

/**
 * Closes the calling screen once `shouldClose` is true and the screen is focused, for example because it has nothing to
 * show. An empty bottom sheet would cover the app and catch every touch.
 */
export const useCloseWhen = (shouldClose: boolean) => {
  const goBack = useGoBack();
  const canCloseNow = useIsFocused() && shouldClose;
  useEffect(() => {
    if (canCloseNow) goBack();
  }, [goBack, canCloseNow]);
};
