import { GAME_LIVE_STATUSES } from '@/constants/games';
import { GAMES_DETAILS_AUTO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import type { Sports } from '@/constants/sports';
import { selectGameRow } from '@/store/games/standing';
import { updateGame } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useFresh } from './useFresh';

/** For a sheet that shows a live game: the page below it asks for nothing while it is covered. */
export const useFollowedGame = (gameId: string, sport: Sports) => {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectGameRow(state, gameId)?.Status);
  useFresh(() => dispatch(updateGame(gameId, sport, true)), GAMES_DETAILS_AUTO_REFRESH_COOLDOWN, {
    when: !!status && GAME_LIVE_STATUSES.includes(status),
    isAsked: true,
  });
};
