import { operationType } from '@/store/operation';
import type { PlayerInWatchlistRecord } from './records';

/** The players of the watchlist whose page is open. */
export const getWatchlistPlayers = operationType<{ players?: PlayerInWatchlistRecord[]; watchlistId: string }>(
  'watchlistPage/getWatchlistPlayers',
);
