import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import type { AppRoutes } from '@/navigation/routeParameters';
import { goToExternalLink } from '@/platform/externalLinks';
import { baseAppUrl } from '@/platform/links';
import { getFocusedRoutes } from '@/platform/navigation';
import { presentNotifications, useTappedNotification } from '@/platform/notifications';
import { setDeferredLink } from '@/store/linking/linkingSlice';
import { useAppDispatch } from '@/store/store';

/** Whoever watches a football game sees there what its notifications say. They hold its id in their text. */
const isAboutWatchedGame = (text: string) => {
  const game = getFocusedRoutes().find(({ name }) => name === 'Game');
  const { gameId, sport = Sports.VexaloFootball } = (game?.params ?? {}) as Partial<AppRoutes['Game']>;
  return !!gameId && sport === Sports.VexaloFootball && text.includes(gameId);
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Shows notifications in the open app, and follows the link of one that is tapped. */
export const useNotificationsListener = () => {
  const dispatch = useAppDispatch();
  const tapped = useTappedNotification();
  useEffect(() => presentNotifications(isAboutWatchedGame), []);
  useEffect(() => {
    const [page, webPage] = [textOf(tapped?.inAppUrl), textOf(tapped?.webViewUrl)];
    if (page) dispatch(setDeferredLink(baseAppUrl + page));
    else void goToExternalLink(webPage);
  }, [dispatch, tapped]);
};
