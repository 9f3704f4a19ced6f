import { Currencies } from '@/constants/currencies';
import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import type { PriceRange, ScoreFilterRecord } from '@/records/market';

export const DEFAULT_SCORE_FILTERS: ScoreFilterRecord = {
  all_around_range: [MIN_ALL_AROUND_SCORE, 100],
  average_range: [0, 100],
  decisive_range: [0, 100],
  enabled: false,
};

/** What a price filter offers at first in a currency. */
export const getDefaultPrices = (currency: Currencies): PriceRange => ['0', currency === Currencies.eth ? '1' : '5000'];

/** By the filter that holds the bounds of a price of players: the one that switches it on. */
export const PLAYER_PRICE_SWITCHES = {
  averagePriceRange: 'averagePriceFilterActivated',
  floorPriceRange: 'floorPriceFilterActivated',
} as const;
