import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { getNewStoreVersion } from '@/platform/storeVersion';
import { selectLastVersionModalUpdateShown } from '@/store/gameweeks/landingPageSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { askAppRating } from '@/store/user/account';

/** Whoever only passes by isn't asked for a rating. */
const RATING_DELAY = 3000;

/** Tells of a newer version of the app, once, and now and then asks for a rating. */
export const useLandingPagePrompts = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isFocused = useIsFocused();
  const shownVersion = useAppSelector(selectLastVersionModalUpdateShown);

  useEffect(() => {
    let isGone = false;
    void getNewStoreVersion().then((appVersion) => {
      if (!appVersion || isGone) return;
      void setAsyncStorageKey(AsyncStorageKeys.LastVersionModalUpdateShown, appVersion);
      if (appVersion !== shownVersion) push('UpdateAvailableModal', { appVersion });
    });
    return () => {
      isGone = true;
    };
  }, [push, shownVersion]);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => void dispatch(askAppRating()), RATING_DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, isFocused]);
};
