import { shallowEqual } from 'react-redux';
import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import type { Sports } from '@/constants/sports';
import type { GameRow } from '@/records/games';
import { selectGameRow } from '@/store/games/gameProgress';
import { updateGame } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useAutoRefresh } from './useAutoRefresh';
import { useCurrentMinute } from './useCurrentMinute';

/**
 * Keeps the games in a bottom sheet up to date, because the covered page doesn't refresh them. Refreshing begins at a
 * game's scheduled kick-off, because only the server knows whether the game has actually started.
 */
export const useGamesAutoRefresh = (gameIds: readonly string[], sport: Sports) => {
  const dispatch = useAppDispatch();
  const currentMinute = useCurrentMinute();
  const shouldRefresh = (game?: GameRow) =>
    !!game &&
    (GAME_LIVE_STATUSES.includes(game.Status) ||
      (currentMinute >= Date.parse(game.GameTime) && !FINISHED_GAME_STATUSES.includes(game.Status)));
  const idsToRefresh = useAppSelector(
    (state) => gameIds.filter((id) => shouldRefresh(selectGameRow(state, id))),
    shallowEqual,
  );
  useAutoRefresh(
    () => idsToRefresh.forEach((id) => dispatch(updateGame(id, sport, true))),
    GAMES_DETAILS_AUTO_REFRESH_COOLDOWN,
    {
      enabled: idsToRefresh.length > 0,
      isFetched: true,
    },
  );
};
