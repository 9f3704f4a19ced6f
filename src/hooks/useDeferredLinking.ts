import { useEffect } from 'react';
import { reportError } from '@/platform/crashReports';
import { openAppLink } from '@/platform/links';
import { navigationRef, popToTop } from '@/platform/navigation';
import { setDeferredLink } from '@/store/linking/linkingSlice';
import { selectDeferredLink } from '@/store/linking/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/** Opens the link of a notification as soon as the user is signed in. */
export const useDeferredLinking = () => {
  const dispatch = useAppDispatch();
  const link = useAppSelector(selectDeferredLink);
  const isConnected = useAppSelector(selectIsConnected);
  useEffect(() => {
    if (!link || !isConnected) return;
    // Closes the open modals or, if there are none, all pages above the first page of the tab.
    if (navigationRef.isReady() && navigationRef.canGoBack()) popToTop();
    openAppLink(link)
      .catch((error: unknown) => {
        reportError(error);
        console.error(`[useDeferredLinking] could not open supported link ${link}`, error);
      })
      .finally(() => dispatch(setDeferredLink('')));
  }, [dispatch, isConnected, link]);
};
