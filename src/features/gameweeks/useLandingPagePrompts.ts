import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { fetchNewStoreVersion } from '@/platform/storeVersion';
import { selectLastVersionModalUpdateShown } from '@/store/gameweeks/landingPageSelectors';
import { setLastVersionModalUpdateShown } from '@/store/gameweeks/landingPageUISlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { askAppRating } from '@/store/user/account';

/** How long the user has to stay on the page before they are asked for a rating. */
const RATING_DELAY_MS = 3000;

/** Announces a new version of the app once, and occasionally asks for a rating. */
export const useLandingPagePrompts = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isFocused = useIsFocused();
  const lastShownVersion = useAppSelector(selectLastVersionModalUpdateShown);

  useEffect(() => {
    let isCancelled = false;
    void fetchNewStoreVersion().then((appVersion) => {
      if (!appVersion || isCancelled) return;
      void setAsyncStorageKey(AsyncStorageKeys.LastVersionModalUpdateShown, appVersion);
      if (appVersion === lastShownVersion) return;
      // The page is mounted again each time the user returns from another sport.
      dispatch(setLastVersionModalUpdateShown(appVersion));
      push('UpdateAvailableModal', { appVersion });
    });
    return () => {
      isCancelled = true;
    };
  }, [dispatch, push, lastShownVersion]);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => void dispatch(askAppRating()), RATING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isFocused]);
};
