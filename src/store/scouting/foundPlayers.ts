import { POST_SEARCH_PLAYER_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { Currencies } from '@/constants/currencies';
import {
  MAX_AGE_SELECTABLE,
  MIN_ALL_AROUND_SCORE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { VexaloLicensedOptions } from '@/constants/playerStatuses';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import {
  DISPLAYED_FILTERED_SEARCH_RESULTS_BATCH_SIZE,
  DISPLAYED_FILTERED_SEARCH_RESULTS_INITIAL_NUMBER,
} from '@/constants/scouting';
import { Sports } from '@/constants/sports';
import type { PriceRange } from '@/records/market';
import type { EthExchangeRates } from '@/records/prices';
import type {
  PlayerFinderResponse,
  PlayerFinderFiltersRecord,
  PlayerFinderResultRecord,
  ScoreAndParticipationFilter,
} from '@/records/scouting';
import { getDefaultPrices } from '@/store/filters/defaults';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getMaxAgeRange } from '@/utils/filters';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { getEthPriceBounds } from '@/utils/prices';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';

const DEFAULT_SCORE_FILTER: ScoreAndParticipationFilter = {
  enabled: false,
  scoreRange: [0, 100],
  daRange: [0, 100],
  aaRange: [MIN_ALL_AROUND_SCORE, 100],
  gmsPlayed: [0, 100],
  gmsStarted: [0, 100],
};

export const DEFAULT_PLAYER_FINDER_FILTERS: PlayerFinderFiltersRecord = {
  sport: Sports.VexaloFootball,
  scarcity: TradableUppercaseScarcities.Limited,
  localCurrency: Currencies.eth,
  ageRange: [MIN_FOOTBALL_AGE_SELECTABLE, MAX_AGE_SELECTABLE],
  u23Only: false,
  floorPriceFilterActivated: false,
  floorPriceRange: getDefaultPrices(Currencies.eth),
  averagePriceFilterActivated: false,
  averagePriceRange: getDefaultPrices(Currencies.eth),
  footballPositions: [],
  basketballPositions: [],
  baseballPositions: [],
  footballPlayingStatus: [],
  basketballPlayingStatus: [],
  baseballPlayingStatus: [],
  footballTeams: [],
  basketballTeams: [],
  baseballTeams: [],
  availabilityStatuses: [],
  leagues: [],
  competitionsEligible: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  watchlists: [],
  scoreFiltersL5: DEFAULT_SCORE_FILTER,
  scoreFiltersL15: DEFAULT_SCORE_FILTER,
  scoreFiltersL40: DEFAULT_SCORE_FILTER,
};

/** Positions to send if the user selects none. For football, an empty list already includes all positions. */
const ALL_POSITIONS: Partial<Record<Sports, string[]>> = {
  [Sports.VexaloBasketball]: ['G', 'C', 'F', 'SG', 'SF', 'PF', 'PG'],
  [Sports.VexaloBaseball]: ['SP', 'RP', 'OF', 'CI', 'MI'],
};
const AVERAGE_PRICE_DAYS = 30;

export const getPlayerFinderPostBody = (
  filters: PlayerFinderFiltersRecord,
  vexaloSlug: string,
  priceInfo: EthExchangeRates,
) => {
  const { sport, scoreFiltersL5: last5, scoreFiltersL15: last15, scoreFiltersL40: last40 } = filters;
  const { playingStatus, positions, teams } = getSportFilterFields(sport);
  const toEthRange = (isActivated: boolean, range: PriceRange) =>
    isActivated ? getEthPriceBounds(filters.localCurrency, range, priceInfo) : [];
  const isFootball = sport === Sports.VexaloFootball;
  return {
    aa5: last5.aaRange,
    aa15: last15.aaRange,
    aa40: last40.aaRange,
    age: getMaxAgeRange(filters.ageRange),
    availability_status: filters.availabilityStatuses,
    bmp: toEthRange(filters.floorPriceFilterActivated, filters.floorPriceRange),
    competitionsEligible: filters.competitionsEligible,
    da5: last5.daRange,
    da15: last15.daRange,
    da40: last40.daRange,
    games_played5: last5.gmsPlayed,
    games_played15: last15.gmsPlayed,
    games_played40: last40.gmsPlayed,
    games_started5: last5.gmsStarted,
    games_started15: last15.gmsStarted,
    games_started40: last40.gmsStarted,
    gw: Number.parseInt(filters.gameweekFilterValue, 10),
    leagues: filters.leagues,
    license: [VexaloLicensedOptions.Licensed],
    playing_status: filters[playingStatus],
    position: filters[positions].length ? filters[positions] : (ALL_POSITIONS[sport] ?? []),
    price_range: toEthRange(filters.averagePriceFilterActivated, filters.averagePriceRange),
    scarcity: filters.scarcity,
    vx5: last5.scoreRange,
    vx15: last15.scoreRange,
    vx40: last40.scoreRange,
    vexalo_slug: vexaloSlug,
    sport,
    teams: filters[teams],
    time_frame: AVERAGE_PRICE_DAYS,
    u23: filters.u23Only,
    use5: last5.enabled,
    use15: last15.enabled,
    use40: last40.enabled,
    watchlists: filters.watchlists,
    withNextGame: isFootball,
    withPriceSplit: isFootball,
    withTeamMap: false,
  };
};

/**
 * The player finder's results and filters. The filters of the last search are stored as an unnamed preset, which is
 * restored when the user leaves the filter sheet.
 */
export const foundPlayers: FilteredList<PlayerFinderFiltersRecord, PlayerFinderResultRecord> = createFilteredList({
  name: 'foundPlayers',
  filters: DEFAULT_PLAYER_FINDER_FILTERS,
  first: types.getPlayersForPlayerFinder,
  again: types.refetchPlayersForPlayerFinder,
  onChange: 'wait', // the search button sends the request
  firstBatchSize: DISPLAYED_FILTERED_SEARCH_RESULTS_INITIAL_NUMBER,
  batchSize: DISPLAYED_FILTERED_SEARCH_RESULTS_BATCH_SIZE,
  needsPriceInfo: true,
  request: (filters, state) => {
    const [vexaloSlug, priceInfo] = [selectVexaloSlug(state), selectPriceInfo(state)];
    if (!vexaloSlug || !priceInfo) return null;
    const body = getPlayerFinderPostBody(filters, vexaloSlug, priceInfo);
    return { endpoint: POST_SEARCH_PLAYER_ENDPOINT, method: RestMethods.Post, body };
  },
  parseResponse: ({ players }: PlayerFinderResponse) => withFields(players, 'player'),
  getRows: (players) => players,
  getRowId: ({ player }) => player?.PlayerId ?? '',
});

export const {
  loadFirst: getPlayersForPlayerFinder,
  loadAgain: refetchPlayersForPlayerFinder,
  showMore: addFilteredSearchResultsBatch,
  /** Changed filters don't apply until the user searches. */
  change: setPlayerFinderTemporaryFilters,
  restore: discardPlayerFinderTemporaryFilters,
  selectVisibleRows: selectPlayerFinderDisplayedFilteredSearchResults,
} = foundPlayers;
export const selectPlayerFinderLoading = (state: RootState) => foundPlayers.select(state).loading;
