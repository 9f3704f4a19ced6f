import type { PlayerRecord } from '@/store/players/records';

/** A running auction. */
export interface AuctionRecord {
  player: PlayerRecord;
  /** The manager has price alerts on the player. */
  notification_enabled?: boolean;
}

/** A running offer. */
export interface OfferRecord {
  player: PlayerRecord;
  /** The manager has price alerts on the player. */
  has_player_alerts?: boolean;
}
