import { useEffect, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { initializeUser, restoreSignIn } from '@/store/user/operations';
import { selectIsConnected, selectVexaloId } from '@/store/user/selectors';
import { useAutoRefresh } from './useAutoRefresh';

/**
 * Restores the last sign-in at startup. `isUserChecked` becomes `true` whether or not this succeeds. If the profile is
 * missing, it is refetched immediately and then every minute, because the app needs it to show prices in the user's
 * currency.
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
  const isProfileMissing = isUserChecked && isConnected && !hasProfile;
  useAutoRefresh(() => dispatch(initializeUser()), ONE_MINUTE_AS_MS, { enabled: isProfileMissing });
  return { isUserChecked };
};
