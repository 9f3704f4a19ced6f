import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import type { AppRoutes } from '@/navigation/routeParameters';
import { goToExternalLink } from '@/platform/externalLinks';
import { baseAppUrl } from '@/platform/links';
import { getFocusedRoutes } from '@/platform/navigation';
import { presentNotifications, useTappedNotification } from '@/platform/notifications';
import { setDeferredLink } from '@/store/linking/linkingSlice';
import { useAppDispatch } from '@/store/store';

/**
 * Whether a notification is about the football game on the screen, where the user already sees the same news. The
 * notification's text contains the game's id.
 */
const isAboutWatchedGame = (text: string) => {
  const gameRoute = getFocusedRoutes().find(({ name }) => name === 'Game');
  const { gameId, sport = Sports.VexaloFootball } = (gameRoute?.params ?? {}) as Partial<AppRoutes['Game']>;
  return !!gameId && sport === Sports.VexaloFootball && text.includes(gameId);
};

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Shows notifications while the app is open, and follows the link of a tapped one. */
export const useNotificationsListener = () => {
  const dispatch = useAppDispatch();
  const tappedNotification = useTappedNotification();
  useEffect(() => presentNotifications(isAboutWatchedGame), []);
  useEffect(() => {
    const [appPath, webUrl] = [toText(tappedNotification?.inAppUrl), toText(tappedNotification?.webViewUrl)];
    if (appPath) dispatch(setDeferredLink(baseAppUrl + appPath));
    else void goToExternalLink(webUrl);
  }, [dispatch, tappedNotification]);
};
