import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import type { RouteParameters } from '@/navigation/routeParameters';
import { goToExternalLink } from '@/platform/externalLinks';
import { baseAppUrl } from '@/platform/links';
import { getVisibleRoutes } from '@/platform/navigation';
import { showForegroundNotifications, useTappedNotificationData } from '@/platform/notifications';
import { setDeferredLink } from '@/store/linking/linkingSlice';
import { useAppDispatch } from '@/store/store';

/**
 * Whether a notification is about the football game on the screen, where the user already sees the same news. The
 * notification's text contains the game's id.
 */
const isAboutWatchedGame = (text: string) => {
  const gameRoute = getVisibleRoutes().find(({ name }) => name === 'Game');
  const { gameId, sport = Sports.VexaloFootball } = (gameRoute?.params ?? {}) as Partial<RouteParameters['Game']>;
  return !!gameId && sport === Sports.VexaloFootball && text.includes(gameId);
};

const toStringOrEmpty = (value: unknown) => (typeof value === 'string' ? value : '');

/** Shows notifications while the app is open, and opens the link of a tapped notification. */
export const useNotificationsListener = () => {
  const dispatch = useAppDispatch();
  const tappedNotification = useTappedNotificationData();
  useEffect(() => showForegroundNotifications(isAboutWatchedGame), []);
  useEffect(() => {
    const [appPath, webUrl] = [
      toStringOrEmpty(tappedNotification?.inAppUrl),
      toStringOrEmpty(tappedNotification?.webViewUrl),
    ];
    if (appPath) dispatch(setDeferredLink(baseAppUrl + appPath));
    else void goToExternalLink(webUrl);
  }, [dispatch, tappedNotification]);
};
