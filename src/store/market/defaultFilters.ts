import { Currencies } from '@/constants/currencies';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { OngoingOffersSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { BundleFiltersRecord, MarketFiltersRecord, OfferFiltersRecord } from '@/records/market';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';

// Filters are compared as JSON, so filter objects must have their fields in the same order as these defaults.
export const DEFAULT_AUCTIONS_FILTERS: MarketFiltersRecord = {
  ageRange: [MIN_FOOTBALL_AGE_SELECTABLE, MAX_AGE_SELECTABLE],
  averagePriceFilter: false,
  averagePriceRange: getDefaultPrices(Currencies.eth),
  baseballPlayingStatus: [],
  baseballPositions: [],
  baseballTeams: [],
  basketballPlayingStatus: [],
  basketballPositions: [],
  basketballTeams: [],
  floorPriceFilter: false,
  floorPriceRange: getDefaultPrices(Currencies.eth),
  currentPriceFilter: false,
  currentPriceRange: getDefaultPrices(Currencies.eth),
  footballPlayingStatus: [],
  footballPositions: [],
  footballTeams: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  leagues: [],
  localCurrency: Currencies.eth,
  scarcities: [],
  scoreFiltersL15: DEFAULT_SCORE_FILTERS,
  scoreFiltersL40: DEFAULT_SCORE_FILTERS,
  scoreFiltersL5: DEFAULT_SCORE_FILTERS,
  competitionsEligible: [],
  sport: Sports.VexaloFootball,
  u23Only: false,
  underAverage: false,
  underMp: false,
  watchlists: [],
};

export const DEFAULT_OFFERS_FILTERS: OfferFiltersRecord = {
  ...DEFAULT_AUCTIONS_FILTERS,
  order: OngoingOffersSortOrders.createdAtDesc,
  seasons: [],
};

export const DEFAULT_BUNDLE_FILTERS: BundleFiltersRecord = {
  ...DEFAULT_AUCTIONS_FILTERS,
  bundlePrice: false,
  bundlePriceRange: getDefaultPrices(Currencies.eth),
};
