import type { PlayerRecord } from '@/store/players/records';

export interface PlayerInWatchlistRecord {
  player: PlayerRecord;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
}
