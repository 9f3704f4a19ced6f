import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { getNewStoreVersion } from '@/platform/storeVersion';
import { selectLastVersionModalUpdateShown } from '@/store/gameweeks/landingPageSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { askAppRating } from '@/store/user/account';

/** Users who leave the page sooner aren't asked for a rating. */
const RATING_DELAY_MS = 3000;

/** Announces a new version of the app once, and occasionally asks for a rating. */
export const useLandingPagePrompts = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isFocused = useIsFocused();
  const lastShownVersion = useAppSelector(selectLastVersionModalUpdateShown);

  useEffect(() => {
    let isCancelled = false;
    void getNewStoreVersion().then((appVersion) => {
      if (!appVersion || isCancelled) return;
      void setAsyncStorageKey(AsyncStorageKeys.LastVersionModalUpdateShown, appVersion);
      if (appVersion !== lastShownVersion) push('UpdateAvailableModal', { appVersion });
    });
    return () => {
      isCancelled = true;
    };
  }, [push, lastShownVersion]);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => void dispatch(askAppRating()), RATING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isFocused]);
};
