import { POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { Currencies } from '@/constants/currencies';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { PlayersInWatchlistsSortOrders } from '@/constants/sortOrders';
import type { PriceRange } from '@/records/market';
import type { EthExchangeRates } from '@/records/prices';
import type {
  PlayersInWatchlistFiltersRecord,
  WatchlistPlayerRecord,
  WatchlistPlayersResponse,
} from '@/records/watchlists';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getMaxAgeRange } from '@/utils/filters';
import { getEthPriceBounds } from '@/utils/prices';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import { selectWatchlistPageWatchlistSport } from './pageSelectors';

export const DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS: PlayersInWatchlistFiltersRecord = {
  sortBy: PlayersInWatchlistsSortOrders.AddedDesc,
  scarcities: [],
  footballPositions: [],
  baseballPositions: [],
  basketballPositions: [],
  playingStatus: PlayingStatusOptions.All,
  leagues: [],
  footballTeams: [],
  basketballTeams: [],
  baseballTeams: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  ageRange: [MIN_FOOTBALL_AGE_SELECTABLE, MAX_AGE_SELECTABLE],
  u23Only: false,
  floorPriceFilterActivated: false,
  floorPriceRange: getDefaultPrices(Currencies.eth),
  averagePriceFilterActivated: false,
  averagePriceRange: getDefaultPrices(Currencies.eth),
  localCurrency: Currencies.eth,
  scoreFiltersL5: DEFAULT_SCORE_FILTERS,
  scoreFiltersL15: DEFAULT_SCORE_FILTERS,
  scoreFiltersL40: DEFAULT_SCORE_FILTERS,
};

/** Returns the request body for searching a watchlist's players. A price range with an invalid bound is ignored. */
export const getPostPlayersInWatchlistBody = (
  filters: PlayersInWatchlistFiltersRecord,
  priceInfo: EthExchangeRates,
) => {
  const toEthRange = (isEnabled: boolean, range: PriceRange) => {
    const bounds = isEnabled ? getEthPriceBounds(filters.localCurrency, range, priceInfo) : [];
    return bounds.some(Number.isNaN) ? [] : bounds;
  };
  return {
    ageRange: getMaxAgeRange(filters.ageRange),
    avgRange: toEthRange(filters.averagePriceFilterActivated, filters.averagePriceRange),
    bmpRange: toEthRange(filters.floorPriceFilterActivated, filters.floorPriceRange),
    gwFilter: filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    gwNumber: Number(filters.gameweekFilterValue),
    l5: filters.scoreFiltersL5,
    l15: filters.scoreFiltersL15,
    l40: filters.scoreFiltersL40,
    league: filters.leagues,
    limit: 0,
    playerIds: [],
    playingStatus: filters.playingStatus,
    position: [...filters.footballPositions, ...filters.baseballPositions, ...filters.basketballPositions],
    scarcity: filters.scarcities,
    sortBy: filters.sortBy,
    teams: [...filters.footballTeams, ...filters.baseballTeams, ...filters.basketballTeams],
    u23: filters.u23Only,
  };
};

const getWatchlistId = (state: RootState, routeId: string) => state.watchlistPage.pages[routeId]?.watchlistId ?? '';

/** The players on each watchlist page. Pages of the same watchlist have separate lists. */
export const watchlistPlayers: FilteredList<
  PlayersInWatchlistFiltersRecord,
  WatchlistPlayerRecord,
  { routeId: string }
> = createFilteredList({
  name: 'watchlistPlayers',
  kept: { by: 'routeId', find: (state, routeId) => state.watchlistPage.pages[routeId]?.players },
  filters: DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS,
  selectSport: selectWatchlistPageWatchlistSport,
  first: types.getWatchlistPlayers,
  batchSize: 30,
  keepsRows: true,
  needsPriceInfo: true,
  request: (filters, state, { routeId }) => {
    const priceInfo = selectPriceInfo(state);
    return (
      priceInfo && {
        endpoint: `${POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT}${encodeURIComponent(getWatchlistId(state, routeId))}/players/search`,
        method: RestMethods.Post,
        body: getPostPlayersInWatchlistBody(filters, priceInfo),
      }
    );
  },
  parseResponse: (body: WatchlistPlayersResponse, { routeId }, state) => ({
    players: withFields(body.players, 'player'),
    watchlistId: getWatchlistId(state, routeId),
  }),
  getRows: ({ players }) => players,
  getRowId: ({ player }) => player.PlayerId,
});

export const { loadFirst: getWatchlistPlayers } = watchlistPlayers;
