import { addHours } from 'date-fns/addHours';
import { FINISHED_GAME_STATUSES } from '@/constants/games';
import { GAME_REFRESH_ALLOWED_TIME } from '@/constants/liveGames';
import type { GameRow } from '@/records/games';
import type { RefreshableGame } from '@/records/liveGames';

/** Returns the fields that decide when a newly fetched game is fetched again. */
export const getRefreshFields = ({ GameTime, Status }: GameRow): Required<RefreshableGame> => {
  const now = new Date();
  return {
    lastFetchTime: now.toISOString(),
    hasEnded: FINISHED_GAME_STATUSES.includes(Status),
    refreshAllowed: now <= addHours(GameTime, GAME_REFRESH_ALLOWED_TIME),
  };
};
