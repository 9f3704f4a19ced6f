import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import type { Sports } from '@/constants/sports';
import { selectGameRow } from '@/store/games/standing';
import { updateGame } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useFresh } from './useFresh';
import { useMinute } from './useMinute';

/**
 * For a sheet that shows a game: the page below it asks for nothing while it is covered. That a game has begun only an
 * answer tells, so it is asked for as soon as its kick-off has come.
 */
export const useFollowedGame = (gameId: string, sport: Sports) => {
  const dispatch = useAppDispatch();
  const game = useAppSelector((state) => selectGameRow(state, gameId));
  const isDue = useMinute() >= Date.parse(game?.GameTime ?? '');
  const isOn =
    !!game && (GAME_LIVE_STATUSES.includes(game.Status) || (isDue && !FINISHED_GAME_STATUSES.includes(game.Status)));
  useFresh(() => dispatch(updateGame(gameId, sport, true)), GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, {
    when: isOn,
    isAsked: true,
  });
};
