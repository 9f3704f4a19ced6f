import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type {
  PlayersInWatchlistFiltersRecord,
  WatchlistCharacteristicsRecord,
  WatchlistPlayerRecord,
} from '@/records/watchlists';
import { createFieldSetter } from '@/store/createFieldSetter';
import { createListState, type ListState } from '@/store/lists/listState';
import type { RequestStatus } from '@/store/requestStatus';
import { getWatchlist } from './operationTypes';
import { watchlistPlayers } from './pagePlayers';

const EMPTY_PLAYER_SEARCH = {
  playerSearchQuery: '',
  /** `null` if the search failed. */
  playersFoundWithAutocomplete: [] as AutocompleteResultRecord[] | null,
};

interface WatchlistPage {
  watchlistId: string;
  /** Status of the request for the watchlist itself, not for its players. */
  status: RequestStatus;
  characteristics: WatchlistCharacteristicsRecord | null;
  players: ListState<PlayersInWatchlistFiltersRecord, WatchlistPlayerRecord>;
}

const initialState = {
  /** The open pages by route key, each with its own filters and players. */
  pages: {} as Record<string, WatchlistPage>,
  /** Id of the most recently created watchlist. Cleared when a watchlist page opens. */
  createdWatchlistId: '',
  /** The sport that the user last chose for a new watchlist. */
  newWatchlistSport: Sports.VexaloFootball as Sports,
  /** The sport of the player for whom a watchlist is being created, until the user chooses another sport. */
  playerSport: null as Sports | null,
  ...EMPTY_PLAYER_SEARCH,
};

type WatchlistPageState = typeof initialState;
const setField = createFieldSetter<WatchlistPageState>();

export const watchlistPageSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    watchlistPageOpened: (
      state,
      { payload }: PayloadAction<{ routeId: string; watchlistId: string; filters: PlayersInWatchlistFiltersRecord }>,
    ) => {
      const { routeId, watchlistId, filters } = payload;
      state.pages[routeId] = { watchlistId, status: 'idle', characteristics: null, players: createListState(filters) };
      state.createdWatchlistId = '';
    },
    watchlistPageClosed: (state, { payload: routeId }: PayloadAction<string>) => {
      delete state.pages[routeId];
    },
    /** Removes a player from the open pages of a watchlist, before their players are refetched. */
    removePlayerFromPages: (
      state,
      { payload: { playerId, watchlistId } }: PayloadAction<{ playerId: string; watchlistId: string }>,
    ) => {
      for (const page of Object.values(state.pages))
        if (page.watchlistId === watchlistId)
          page.players.rows = page.players.rows.filter(({ player }) => player.PlayerId !== playerId);
    },
    setCreatedWatchlistId: setField('createdWatchlistId'),
    setWatchListSport: (state, { payload }: PayloadAction<Sports>) =>
      void Object.assign(state, { newWatchlistSport: payload, playerSport: null }),
    setPlayerSport: setField('playerSport'),
    setPlayerForWatchlistSearchQuery: setField('playerSearchQuery'),
    setPlayersFoundWithAutocomplete: setField('playersFoundWithAutocomplete'),
    resetAddPlayersToWatchlistModal: (state) => void Object.assign(state, EMPTY_PLAYER_SEARCH),
  },
  extraReducers: (builder) => {
    const updatePages = ({ pages }: WatchlistPageState, watchlistId: string, changes: Partial<WatchlistPage>) =>
      Object.values(pages)
        .filter((page) => page.watchlistId === watchlistId)
        .forEach((page) => Object.assign(page, changes));
    builder
      .addCase(getWatchlist.pending, (state, { meta }) => updatePages(state, meta.arg, { status: 'pending' }))
      .addCase(getWatchlist.fulfilled, (state, { payload, meta }) =>
        updatePages(state, meta.arg, { status: 'succeeded', characteristics: payload.characteristics ?? null }),
      )
      .addCase(getWatchlist.rejected, (state, { meta }) => updatePages(state, meta.arg, { status: 'failed' }));
    watchlistPlayers.addReducers(builder, (state, routeId) => state.pages[routeId]?.players);
  },
});

export const {
  watchlistPageOpened,
  watchlistPageClosed,
  removePlayerFromPages,
  setCreatedWatchlistId,
  setWatchListSport,
  setPlayerSport,
  setPlayerForWatchlistSearchQuery,
  setPlayersFoundWithAutocomplete,
  resetAddPlayersToWatchlistModal,
} = watchlistPageSlice.actions;
