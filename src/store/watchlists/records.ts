import type { PlayerRecord } from '@/store/players/records';

export interface PlayerInWatchlistRecord {
  player: PlayerRecord;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
}

export interface FavoritePlayerRecord {
  /** The player's. */
  id: string;
  /** He is in one of the manager's watchlists. Absent when the last answer that named him didn't tell. */
  isFavorite?: boolean;
}
