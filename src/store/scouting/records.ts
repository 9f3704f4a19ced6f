import type { CardSeasonTypes } from '@/constants/cards';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';

/** One player that a search by filters has found. */
export interface PlayerFinderResultRecord {
  /** A season split without a price is absent. */
  floorPrice?: Partial<Record<CardSeasonTypes, { Scarcity?: TradableUppercaseScarcities | '' }>>;
}
