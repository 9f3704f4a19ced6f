import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/store';
import { restoreSignIn } from '@/store/user/operations';

/** Signs in at start whoever was signed in before. `isUserChecked` comes true whatever the outcome. */
export const useUserStatus = () => {
  const dispatch = useAppDispatch();
  const [isUserChecked, setIsUserChecked] = useState(false);
  useEffect(() => {
    dispatch(restoreSignIn())
      .catch((error: unknown) => console.error('[useUserStatus]', error))
      .finally(() => setIsUserChecked(true));
  }, [dispatch]);
  return { isUserChecked };
};
