import type { PlayerRecord } from './players';

/** A card in a manager's gallery. */
export interface GalleryCardRecord {
  player: PlayerRecord;
  /** The signed-in manager has price alerts on its player. */
  has_price_alerts?: boolean;
  /** Its player is in one of his watchlists. */
  favorited?: boolean;
}

/** A card in the valuation of a manager's gallery. */
export interface RosterPriceRecord {
  card: { PlayerId: string };
  /** As in `GalleryCardRecord`. */
  has_price_alerts?: boolean;
  favorited?: boolean;
}
