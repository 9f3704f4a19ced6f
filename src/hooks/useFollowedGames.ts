import { shallowEqual } from 'react-redux';
import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import type { Sports } from '@/constants/sports';
import type { GameRow } from '@/records/games';
import { selectGameRow } from '@/store/games/standing';
import { updateGame } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useFresh } from './useFresh';
import { useMinute } from './useMinute';

/**
 * For a sheet that shows games: the page below it asks for nothing while it is covered. That a game has begun only an
 * answer tells, so it is asked for as soon as its kick-off has come.
 */
export const useFollowedGames = (gameIds: readonly string[], sport: Sports) => {
  const dispatch = useAppDispatch();
  const minute = useMinute();
  const isOn = (game?: GameRow) =>
    !!game &&
    (GAME_LIVE_STATUSES.includes(game.Status) ||
      (minute >= Date.parse(game.GameTime) && !FINISHED_GAME_STATUSES.includes(game.Status)));
  const running = useAppSelector((state) => gameIds.filter((id) => isOn(selectGameRow(state, id))), shallowEqual);
  useFresh(() => running.forEach((id) => dispatch(updateGame(id, sport, true))), GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, {
    when: running.length > 0,
    isAsked: true,
  });
};
