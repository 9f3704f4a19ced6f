import { Sports } from '@/constants/sports';
import type { MarketFiltersRecord, OffersFiltersRecord, PriceRange } from '@/records/market';
import { type PriceInfo } from '@/records/prices';
import { getMaxAgeRange } from '@/utils/filters';
import { getEthBounds } from '@/utils/prices';
import { getSportFields } from '@/utils/sportFields';

/** Of these, a request takes those of its sport. */
type OfOneSport = `${'baseball' | 'basketball' | 'football'}${'PlayingStatus' | 'Positions' | 'Teams'}`;

/** What the requests for auctions and offers have in common. */
const getCommonBody = (filters: MarketFiltersRecord, priceInfo: PriceInfo) => {
  const { positions, teams } = getSportFields(filters.sport);
  const inEth = (isOn: boolean, range: PriceRange) =>
    isOn ? getEthBounds(filters.localCurrency, range, priceInfo) : [];
  // By filter, with the fields that hold it for the server: one that is forgotten does not compile.
  const fields: Record<Exclude<keyof MarketFiltersRecord, OfOneSport>, object> = {
    ageRange: {}, // under another name in each of the two, as `underMp` is
    averagePriceFilter: { average_price: inEth(filters.averagePriceFilter, filters.averagePriceRange) },
    averagePriceRange: {},
    competitionsEligible: { competitionsEligible: filters.competitionsEligible },
    currentPriceFilter: { current_price: inEth(filters.currentPriceFilter, filters.currentPriceRange) },
    currentPriceRange: {},
    floorPriceFilter: { best_market_price: inEth(filters.floorPriceFilter, filters.floorPriceRange) },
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

const bySport = (football: string[], basketball: string[], baseball: string[]) => ({
  [Sports.VexaloFootball]: football,
  [Sports.VexaloBasketball]: basketball,
  [Sports.VexaloBaseball]: baseball,
});

export const getPostAuctionsBody = (filters: MarketFiltersRecord, priceInfo: PriceInfo) => ({
  ...getCommonBody(filters, priceInfo),
  age: getMaxAgeRange(filters.ageRange),
  // Of the sports, only football knows "all".
  playing_status: filters[getSportFields(filters.sport).playingStatus].find(
    (status) => status !== 'all' || filters.sport === Sports.VexaloFootball,
  ),
  playing_status_by_sports: bySport([], [], []),
  position_by_sports: bySport([], [], []),
  under_mp: filters.underMp,
});

/** The status that offers are filtered by: baseball shares football's. */
export const getOffersPlayingStatus = ({
  sport,
  basketballPlayingStatus,
  footballPlayingStatus,
}: OffersFiltersRecord) => (sport === Sports.VexaloBasketball ? basketballPlayingStatus : footballPlayingStatus)[0];

export const getPostOffersBody = (filters: OffersFiltersRecord, priceInfo: PriceInfo) => ({
  ...getCommonBody(filters, priceInfo),
  age_range: getMaxAgeRange(filters.ageRange),
  bmp: filters.underMp,
  playing_status: getOffersPlayingStatus(filters),
  playing_status_by_sports: bySport(
    filters.footballPlayingStatus,
    filters.basketballPlayingStatus,
    filters.baseballPlayingStatus,
  ),
  position_by_sports: bySport(filters.footballPositions, filters.basketballPositions, filters.baseballPositions),
  seasons: filters.seasons.map(Number),
});
