import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type {
  PlayersInWatchlistFiltersRecord,
  WatchlistCharacteristicsRecord,
  WatchlistPlayerRecord,
} from '@/records/watchlists';
import type { Answer } from '@/store/answer';
import { newList, type ListState } from '@/store/lists/listState';
import { setterOf } from '@/store/setterOf';
import { getWatchlist } from './operationTypes';
import { watchlistPlayers } from './pagePlayers';

const PLAYER_SEARCH = {
  playerSearchQuery: '',
  /** None when the search has failed. */
  playersFoundWithAutocomplete: [] as AutocompleteResultRecord[] | null,
};

interface WatchlistPage {
  watchlistId: string;
  /** To the question for the list itself. */
  answer: Answer;
  characteristics: WatchlistCharacteristicsRecord | null;
  players: ListState<PlayersInWatchlistFiltersRecord, WatchlistPlayerRecord>;
}

const initialState = {
  /** Those that are open, by the keys of their routes: each has its own filters and players. */
  pages: {} as Record<string, WatchlistPage>,
  /** The list that was made last; opening its page empties it. */
  createdWatchlistId: '',
  /** The one that the manager chose last for a new list. */
  newWatchlistSport: Sports.VexaloFootball as Sports,
  /** That of the player for whom a list is being made, until the manager chooses another one. */
  playerSport: null as Sports | null,
  ...PLAYER_SEARCH,
};

type State = typeof initialState;
const set = setterOf<State>();

export const watchlistPageSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    watchlistPageOpened: (
      state,
      { payload }: PayloadAction<{ routeId: string; watchlistId: string; filters: PlayersInWatchlistFiltersRecord }>,
    ) => {
      const { routeId, watchlistId, filters } = payload;
      state.pages[routeId] = { watchlistId, answer: 'none', characteristics: null, players: newList(filters) };
      state.createdWatchlistId = '';
    },
    watchlistPageClosed: (state, { payload: routeId }: PayloadAction<string>) => {
      delete state.pages[routeId];
    },
    setCreatedWatchlistId: set('createdWatchlistId'),
    setWatchListSport: (state, { payload }: PayloadAction<Sports>) =>
      void Object.assign(state, { newWatchlistSport: payload, playerSport: null }),
    setPlayerSport: set('playerSport'),
    setPlayerForWatchlistSearchQuery: set('playerSearchQuery'),
    setPlayersFoundWithAutocomplete: set('playersFoundWithAutocomplete'),
    resetAddPlayersToWatchlistModal: (state) => void Object.assign(state, PLAYER_SEARCH),
  },
  extraReducers: (listen) => {
    const change = ({ pages }: State, watchlistId: string, changes: Partial<WatchlistPage>) =>
      Object.values(pages)
        .filter((page) => page.watchlistId === watchlistId)
        .forEach((page) => Object.assign(page, changes));
    listen
      .addCase(getWatchlist.pending, (state, { meta }) => change(state, meta.arg, { answer: 'awaited' }))
      .addCase(getWatchlist.fulfilled, (state, { payload, meta }) =>
        change(state, meta.arg, { answer: 'given', characteristics: payload.characteristics ?? null }),
      )
      .addCase(getWatchlist.rejected, (state, { meta }) => change(state, meta.arg, { answer: 'failed' }));
    watchlistPlayers.listen(listen, (state, routeId) => state.pages[routeId]?.players);
  },
});

export const {
  watchlistPageOpened,
  watchlistPageClosed,
  setCreatedWatchlistId,
  setWatchListSport,
  setPlayerSport,
  setPlayerForWatchlistSearchQuery,
  setPlayersFoundWithAutocomplete,
  resetAddPlayersToWatchlistModal,
} = watchlistPageSlice.actions;
