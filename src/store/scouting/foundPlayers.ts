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
import type { PriceInfo } from '@/records/prices';
import type {
  PlayerFinderAnswer,
  PlayerFinderFiltersRecord,
  PlayerFinderResultRecord,
  ScoreAndParticipationRecord,
} from '@/records/scouting';
import { getDefaultPrices } from '@/store/filters/defaults';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { getMaxAgeRange } from '@/utils/filters';
import { getEthBounds } from '@/utils/prices';
import { getSportFields } from '@/utils/sportFields';
import * as types from './operationTypes';

const ANY_SCORE: ScoreAndParticipationRecord = {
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
  scoreFiltersL5: ANY_SCORE,
  scoreFiltersL15: ANY_SCORE,
  scoreFiltersL40: ANY_SCORE,
};

/** For a sport without a chosen position; football is asked for all by none. */
const ALL_POSITIONS: Partial<Record<Sports, string[]>> = {
  [Sports.VexaloBasketball]: ['G', 'C', 'F', 'SG', 'SF', 'PF', 'PG'],
  [Sports.VexaloBaseball]: ['SP', 'RP', 'OF', 'CI', 'MI'],
};
/** Of the average price. */
const DAYS = 30;

export const getPlayerFinderPostBody = (filters: PlayerFinderFiltersRecord, slug: string, priceInfo: PriceInfo) => {
  const { sport, scoreFiltersL5: five, scoreFiltersL15: fifteen, scoreFiltersL40: forty } = filters;
  const { playingStatus, positions, teams } = getSportFields(sport);
  const inEth = (isOn: boolean, range: PriceRange) =>
    isOn ? getEthBounds(filters.localCurrency, range, priceInfo) : [];
  const isFootball = sport === Sports.VexaloFootball;
  return {
    aa5: five.aaRange,
    aa15: fifteen.aaRange,
    aa40: forty.aaRange,
    age: getMaxAgeRange(filters.ageRange),
    availability_status: filters.availabilityStatuses,
    bmp: inEth(filters.floorPriceFilterActivated, filters.floorPriceRange),
    competitionsEligible: filters.competitionsEligible,
    da5: five.daRange,
    da15: fifteen.daRange,
    da40: forty.daRange,
    games_played5: five.gmsPlayed,
    games_played15: fifteen.gmsPlayed,
    games_played40: forty.gmsPlayed,
    games_started5: five.gmsStarted,
    games_started15: fifteen.gmsStarted,
    games_started40: forty.gmsStarted,
    gw: Number.parseInt(filters.gameweekFilterValue, 10),
    leagues: filters.leagues,
    license: [VexaloLicensedOptions.Licensed],
    playing_status: filters[playingStatus],
    position: filters[positions].length ? filters[positions] : (ALL_POSITIONS[sport] ?? []),
    price_range: inEth(filters.averagePriceFilterActivated, filters.averagePriceRange),
    scarcity: filters.scarcity,
    vx5: five.scoreRange,
    vx15: fifteen.scoreRange,
    vx40: forty.scoreRange,
    vexalo_slug: slug,
    sport,
    teams: filters[teams],
    time_frame: DAYS,
    u23: filters.u23Only,
    use5: five.enabled,
    use15: fifteen.enabled,
    use40: forty.enabled,
    watchlists: filters.watchlists,
    withNextGame: isFootball,
    withPriceSplit: isFootball,
    withTeamMap: false,
  };
};

/**
 * The players whom the player finder finds by its filters. The filters are those that its sheet edits. What was last
 * searched for is kept like a preset without a name: whoever leaves the sheet gets it back.
 */
export const foundPlayers: FilteredList<PlayerFinderFiltersRecord, PlayerFinderResultRecord> = filteredList({
  name: 'foundPlayers',
  filters: DEFAULT_PLAYER_FINDER_FILTERS,
  first: types.getPlayersForPlayerFinder,
  again: types.refetchPlayersForPlayerFinder,
  onChange: 'wait', // for the search button
  firstBatchSize: DISPLAYED_FILTERED_SEARCH_RESULTS_INITIAL_NUMBER,
  batchSize: DISPLAYED_FILTERED_SEARCH_RESULTS_BATCH_SIZE,
  request: (filters, state) => {
    const [slug, priceInfo] = [selectVexaloSlug(state), selectPriceInfo(state)];
    if (!slug || !priceInfo) return null;
    const body = getPlayerFinderPostBody(filters, slug, priceInfo);
    return { endpoint: POST_SEARCH_PLAYER_ENDPOINT, method: RestMethods.Post, body };
  },
  answer: ({ players }: PlayerFinderAnswer) => entriesWith(players, 'player'),
  rows: (players) => players,
  idOf: ({ player }) => player?.PlayerId ?? '',
});

export const {
  loadFirst: getPlayersForPlayerFinder,
  loadAgain: refetchPlayersForPlayerFinder,
  showMore: addFilteredSearchResultsBatch,
  /** Nothing counts before one searches. */
  change: setPlayerFinderTemporaryFilters,
  restore: discardPlayerFinderTemporaryFilters,
  selectShown: selectPlayerFinderDisplayedFilteredSearchResults,
} = foundPlayers;
export const selectPlayerFinderLoading = (state: RootState) => foundPlayers.select(state).loading;
