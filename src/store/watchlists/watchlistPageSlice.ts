import { createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type { WatchlistCharacteristicsRecord } from '@/records/watchlists';
import { followAnswer, type Answer } from '@/store/answer';
import { setterOf } from '@/store/setterOf';
import { getWatchlist } from './operationTypes';

const PLAYER_SEARCH = {
  playerSearchQuery: '',
  /** None when the search has failed. */
  playersFoundWithAutocomplete: [] as AutocompleteResultRecord[] | null,
};

const initialState = {
  watchlistId: '',
  characteristics: null as WatchlistCharacteristicsRecord | null,
  /** To the question for the list itself. */
  answer: 'none' as Answer,
  /** The list that was made last; opening its page empties it. */
  createdWatchlistId: '',
  newWatchlistSport: Sports.VexaloFootball as Sports,
  ...PLAYER_SEARCH,
};

const set = setterOf<typeof initialState>();

/** The one watchlist page that is on show, but for its players. */
export const watchlistPageSlice = createSlice({
  name: 'watchlistPage',
  initialState,
  reducers: {
    setWatchlistId: set('watchlistId'),
    setCreatedWatchlistId: set('createdWatchlistId'),
    setWatchListSport: set('newWatchlistSport'),
    setPlayerForWatchlistSearchQuery: set('playerSearchQuery'),
    setPlayersFoundWithAutocomplete: set('playersFoundWithAutocomplete'),
    resetAddPlayersToWatchlistModal: (state) => void Object.assign(state, PLAYER_SEARCH),
    resetWatchlistPage: () => initialState,
  },
  extraReducers: (listen) => {
    listen.addCase(getWatchlist.fulfilled, (state, { payload, meta }) => {
      if (meta.arg === state.watchlistId) state.characteristics = payload.characteristics ?? null;
    });
    followAnswer(listen, getWatchlist);
  },
});

export const {
  setWatchlistId,
  setCreatedWatchlistId,
  setWatchListSport,
  setPlayerForWatchlistSearchQuery,
  setPlayersFoundWithAutocomplete,
  resetAddPlayersToWatchlistModal,
  resetWatchlistPage,
} = watchlistPageSlice.actions;
