import { useEffect, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { initializeUser, restoreSignIn } from '@/store/user/operations';
import { selectIsConnected, selectVexaloId } from '@/store/user/selectors';
import { useFresh } from './useFresh';

/**
 * Signs in at start whoever was signed in before. `isUserChecked` comes true whatever the outcome. For whoever got in
 * without his profile it is asked again at once, and then each minute: until it comes, prices are not in his currency.
 */
export const useUserStatus = () => {
  const dispatch = useAppDispatch();
  const [isUserChecked, setIsUserChecked] = useState(false);
  useEffect(() => {
    dispatch(restoreSignIn())
      .catch((error: unknown) => console.error('[useUserStatus]', error))
      .finally(() => setIsUserChecked(true));
  }, [dispatch]);

  const isConnected = useAppSelector(selectIsConnected);
  const hasProfile = useAppSelector(selectVexaloId) !== '';
  const lacksProfile = isUserChecked && isConnected && !hasProfile;
  useFresh(() => dispatch(initializeUser()), ONE_MINUTE_AS_MS, { when: lacksProfile });
  return { isUserChecked };
};
