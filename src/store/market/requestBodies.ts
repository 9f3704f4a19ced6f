import { Sports } from '@/constants/sports';
import type { MarketFiltersRecord, OfferFiltersRecord, PriceRange } from '@/records/market';
import { type EthExchangeRates } from '@/records/prices';
import { getMaxAgeRange } from '@/utils/filters';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { getEthPriceBounds } from '@/utils/prices';

/**
 * Filters that exist separately for each sport. `getCommonRequestFields` includes the positions and teams of the
 * selected sport.
 */
type SportSpecificFilter = `${'baseball' | 'basketball' | 'football'}${'PlayingStatus' | 'Positions' | 'Teams'}`;

/** Returns the fields that the requests for auctions and offers have in common. */
const getCommonRequestFields = (filters: MarketFiltersRecord, priceInfo: EthExchangeRates) => {
  const { positions, teams } = getSportFilterFields(filters.sport);
  const toEthBounds = (isActive: boolean, range: PriceRange) =>
    isActive ? getEthPriceBounds(filters.localCurrency, range, priceInfo) : [];
  // Maps each filter to its fields in the request. The type ensures that no filter is forgotten.
  const fields: Record<Exclude<keyof MarketFiltersRecord, SportSpecificFilter>, object> = {
    ageRange: {}, // sent under different names for auctions and offers, like `underMp`
    averagePriceFilter: { average_price: toEthBounds(filters.averagePriceFilter, filters.averagePriceRange) },
    averagePriceRange: {},
    competitionsEligible: { competitionsEligible: filters.competitionsEligible },
    currentPriceFilter: { current_price: toEthBounds(filters.currentPriceFilter, filters.currentPriceRange) },
    currentPriceRange: {},
    floorPriceFilter: { best_market_price: toEthBounds(filters.floorPriceFilter, filters.floorPriceRange) },
    floorPriceRange: {},
    gameweekFilterValue: { gw: Number.parseInt(filters.gameweekFilterValue, 10) },
    leagues: { league: filters.leagues },
    localCurrency: {}, // prices are sent in ETH
    scarcities: { scarcity: filters.scarcities },
    scoreFiltersL5: { last_5: filters.scoreFiltersL5 },
    scoreFiltersL15: { last_15: filters.scoreFiltersL15 },
    scoreFiltersL40: { last_40: filters.scoreFiltersL40 },
    sport: { sport: filters.sport },
    u23Only: { u23: filters.u23Only },
    underAverage: { under_avg: filters.underAverage },
    underMp: {},
    watchlists: { watchlists: filters.watchlists },
  };
  return Object.assign({ position: filters[positions], teams: filters[teams] }, ...Object.values(fields)) as object;
};

const keyBySport = (football: string[], basketball: string[], baseball: string[]) => ({
  [Sports.VexaloFootball]: football,
  [Sports.VexaloBasketball]: basketball,
  [Sports.VexaloBaseball]: baseball,
});

export const getPostAuctionsBody = (filters: MarketFiltersRecord, priceInfo: EthExchangeRates) => ({
  ...getCommonRequestFields(filters, priceInfo),
  age: getMaxAgeRange(filters.ageRange),
  // For auctions, "all" is only sent for football.
  playing_status: filters[getSportFilterFields(filters.sport).playingStatus].find(
    (status) => status !== 'all' || filters.sport === Sports.VexaloFootball,
  ),
  playing_status_by_sports: keyBySport([], [], []),
  position_by_sports: keyBySport([], [], []),
  under_mp: filters.underMp,
});

/** Returns the playing status filter for offers. Baseball offers use the one for football. */
export const getOffersPlayingStatus = ({ sport, basketballPlayingStatus, footballPlayingStatus }: OfferFiltersRecord) =>
  (sport === Sports.VexaloBasketball ? basketballPlayingStatus : footballPlayingStatus)[0];

export const getPostOffersBody = (filters: OfferFiltersRecord, priceInfo: EthExchangeRates) => ({
  ...getCommonRequestFields(filters, priceInfo),
  age_range: getMaxAgeRange(filters.ageRange),
  bmp: filters.underMp,
  playing_status: getOffersPlayingStatus(filters),
  playing_status_by_sports: keyBySport(
    filters.footballPlayingStatus,
    filters.basketballPlayingStatus,
    filters.baseballPlayingStatus,
  ),
  position_by_sports: keyBySport(filters.footballPositions, filters.basketballPositions, filters.baseballPositions),
  seasons: filters.seasons.map(Number),
});
