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
import type { PriceInfo } from '@/records/prices';
import type {
  PlayersInWatchlistFiltersRecord,
  WatchlistPlayerRecord,
  WatchlistPlayersAnswer,
} from '@/records/watchlists';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/filters/defaults';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { getMaxAgeRange } from '@/utils/filters';
import { getEthBounds } from '@/utils/prices';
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

/** What the search in a watchlist sends. A price range with a bound that is no number restricts nothing. */
export const getPostPlayersInWatchlistBody = (filters: PlayersInWatchlistFiltersRecord, priceInfo: PriceInfo) => {
  const inEth = (isOn: boolean, range: PriceRange) => {
    const bounds = isOn ? getEthBounds(filters.localCurrency, range, priceInfo) : [];
    return bounds.some(Number.isNaN) ? [] : bounds;
  };
  return {
    ageRange: getMaxAgeRange(filters.ageRange),
    avgRange: inEth(filters.averagePriceFilterActivated, filters.averagePriceRange),
    bmpRange: inEth(filters.floorPriceFilterActivated, filters.floorPriceRange),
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

const idOn = (state: RootState, routeId: string) => state.watchlistPage.pages[routeId]?.watchlistId ?? '';

/** Each watchlist page has its own, also where two show the same list. */
export const watchlistPlayers: FilteredList<
  PlayersInWatchlistFiltersRecord,
  WatchlistPlayerRecord,
  { routeId: string }
> = filteredList({
  name: 'watchlistPlayers',
  kept: { by: 'routeId', find: (state, routeId) => state.watchlistPage.pages[routeId]?.players },
  filters: DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS,
  selectSport: selectWatchlistPageWatchlistSport,
  first: types.getWatchlistPlayers,
  batchSize: 30,
  keepsRows: true,
  request: (filters, state, { routeId }) => {
    const priceInfo = selectPriceInfo(state);
    return (
      priceInfo && {
        endpoint: `${POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT}${encodeURIComponent(idOn(state, routeId))}/players/search`,
        method: RestMethods.Post,
        body: getPostPlayersInWatchlistBody(filters, priceInfo),
      }
    );
  },
  answer: (body: WatchlistPlayersAnswer, { routeId }, state) => ({
    players: entriesWith(body.players, 'player'),
    watchlistId: idOn(state, routeId),
  }),
  rows: ({ players }) => players,
  idOf: ({ player }) => player.PlayerId,
});

export const { loadFirst: getWatchlistPlayers } = watchlistPlayers;
