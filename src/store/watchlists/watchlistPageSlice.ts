import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Currencies } from '@/constants/currencies';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { PlayersInWatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type {
  PlayersInWatchlistFiltersRecord,
  WatchlistCharacteristicsRecord,
  WatchlistPlayerRecord,
} from '@/records/watchlists';
import { DEFAULT_SCORE_FILTERS, getDefaultPrices } from '@/store/market/defaultFilters';
import { getWatchlist, getWatchlistPlayers } from './operationTypes';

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

/** The server sends all players at once; the list shows so many more of them each time that it nears its end. */
export const WATCHLIST_PLAYERS_BATCH_SIZE = 30;

const PLAYER_SEARCH = { playerSearchQuery: '', playersFoundWithAutocomplete: [] as AutocompleteResultRecord[] };

const initialState = {
  watchlistId: '',
  /** The filters have been prepared for this page. */
  initialized: false,
  filters: DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS,
  /** All that the last search has found. */
  players: [] as WatchlistPlayerRecord[],
  playersDisplayed: 0,
  endReached: false,
  isLoading: true,
  /** The request of the newest search. Older answers, and those for a page that was left, change nothing here. */
  search: '',
  characteristics: null as WatchlistCharacteristicsRecord | null,
  /** The list that was made last; opening its page empties it. */
  createdWatchlistId: '',
  newWatchlistSport: Sports.VexaloFootball as Sports,
  ...PLAYER_SEARCH,
};
type State = typeof initialState;

const setting =
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };

/** The one watchlist page that is on show. */
export const watchlistPageSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    setWatchlistId: setting('watchlistId'),
    setWatchlistFilters: (state, { payload }: PayloadAction<Partial<PlayersInWatchlistFiltersRecord>>) => {
      state.filters = { ...state.filters, ...payload };
    },
    resetWatchlistFiltersToDefault: (state) => {
      state.filters = DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS;
    },
    setWatchlistFiltersInitialized: setting('initialized'),
    clearWatchlistPlayers: (state) => {
      state.players = [];
    },
    setWatchlistPlayersDisplayed: setting('playersDisplayed'),
    setWatchlistPlayersEndReached: setting('endReached'),
    setCreatedWatchlistId: setting('createdWatchlistId'),
    setWatchListSport: setting('newWatchlistSport'),
    setPlayerForWatchlistSearchQuery: setting('playerSearchQuery'),
    setPlayersFoundWithAutocomplete: setting('playersFoundWithAutocomplete'),
    resetAddPlayersToWatchlistModal: (state) => void Object.assign(state, PLAYER_SEARCH),
    resetWatchlistPage: () => initialState,
  },
  extraReducers: (listen) => {
    listen
      .addCase(getWatchlist.fulfilled, (state, { payload, meta }) => {
        if (meta.arg === state.watchlistId) state.characteristics = payload.characteristics ?? null;
      })
      .addCase(getWatchlistPlayers.pending, (state, { meta }) => {
        state.isLoading = true;
        state.search = meta.requestId;
      })
      .addCase(getWatchlistPlayers.fulfilled, (state, { payload, meta }) => {
        if (meta.requestId !== state.search) return;
        state.isLoading = false;
        state.players = payload.players;
        state.playersDisplayed = WATCHLIST_PLAYERS_BATCH_SIZE;
        state.endReached = false;
      })
      .addCase(getWatchlistPlayers.rejected, (state, { meta }) => {
        if (meta.requestId === state.search) state.isLoading = false;
      });
  },
});

export const {
  setWatchlistId,
  setWatchlistFilters,
  resetWatchlistFiltersToDefault,
  setWatchlistFiltersInitialized,
  clearWatchlistPlayers,
  setWatchlistPlayersDisplayed,
  setWatchlistPlayersEndReached,
  setCreatedWatchlistId,
  setWatchListSport,
  setPlayerForWatchlistSearchQuery,
  setPlayersFoundWithAutocomplete,
  resetAddPlayersToWatchlistModal,
  resetWatchlistPage,
} = watchlistPageSlice.actions;
