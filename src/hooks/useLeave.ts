import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGoBack } from './useGoBack';

/**
 * Closes the calling screen once it is due: a sheet that has nothing to show would still lie over the app and catch every
 * press. One that is covered goes once it is seen again.
 */
export const useLeave = (isDue: boolean) => {
  const goBack = useGoBack();
  const isNow = useIsFocused() && isDue;
  useEffect(() => {
    if (isNow) goBack();
  }, [goBack, isNow]);
};
