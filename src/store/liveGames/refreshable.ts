import { addHours } from 'date-fns/addHours';
import { GAME_REFRESH_ALLOWED_TIME } from '@/constants/liveGames';
import type { GameRow } from '@/records/games';
import type { RefreshableGame } from '@/records/liveGames';

/** What refresh rules read of a basketball or baseball game that has just come. */
export const getRefreshFields = ({ GameTime }: GameRow): Required<RefreshableGame> => {
  const now = new Date();
  return {
    lastFetchTime: now.toISOString(),
    refreshAllowed: now < addHours(GameTime, GAME_REFRESH_ALLOWED_TIME),
  };
};
