import { Currencies } from '@/constants/currencies';
import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import type { PriceRange, ScoreFilterRecord } from '@/records/market';

export const DEFAULT_SCORE_FILTERS: ScoreFilterRecord = {
  all_around_range: [MIN_ALL_AROUND_SCORE, 100],
  average_range: [0, 100],
  decisive_range: [0, 100],
  enabled: false,
};

/** Returns the default range of a price filter. */
export const getDefaultPrices = (currency: Currencies): PriceRange => ['0', currency === Currencies.eth ? '1' : '5000'];

/** Maps each price range filter for players to the filter that enables it. */
export const PLAYER_PRICE_SWITCH_FIELDS = {
  averagePriceRange: 'averagePriceFilterActivated',
  floorPriceRange: 'floorPriceFilterActivated',
} as const;
