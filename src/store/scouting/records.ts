import type { CardSeasonTypes } from '@/constants/cards';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PlayerRecord } from '@/store/players/records';

/** One player that a search by filters has found. */
export interface PlayerFinderResultRecord {
  player?: PlayerRecord;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
  /** A season split without a price is absent. */
  floorPrice?: Partial<Record<CardSeasonTypes, { Scarcity?: TradableUppercaseScarcities | '' }>>;
}
