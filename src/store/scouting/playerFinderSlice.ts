import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Errors } from '@/api/errors';
import { LoadingStates } from '@/constants/filters';
import { MAX_PLAYER_FINDER_HISTORY_SIZE } from '@/constants/scouting';
import type { AutocompleteAnswer, PlayerWithTeamRecord } from '@/records/scouting';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { entriesWith } from '@/utils/entriesWith';
import { getPlayersForPlayerFinder, searchPlayerByName, searchPlayerWithAutocomplete } from './operationTypes';

const initialState = {
  searchInputValue: '',
  /** The search lies over the scout screen. */
  autocompleteMode: false,
  /** None while nothing was found out about what is typed. */
  autocompleteResults: null as AutocompleteAnswer | null,
  hasAutocompleteFailed: false,
  /** The players who were opened last, the newest first. */
  searchHistory: [] as PlayerWithTeamRecord[],

  // Found by name: those who have cards in the outside game, and the others.
  licensedPlayers: [] as PlayerWithTeamRecord[],
  unlicensedPlayers: [] as PlayerWithTeamRecord[],
  searchByNameState: LoadingStates.Idle as LoadingStates,

  /** The players found by filters are on show, not those found by name. */
  showFilteredSearchResults: false,
  /** So many players were found that the answer could not be read. */
  looseFiltersError: false,
};

/** Nobody found says nothing of another text. */
const areAny = (results: AutocompleteAnswer | null) => !!results?.player?.length || !!results?.team?.length;

/** The search for players, but for its filters and what they find. */
export const playerFinderSlice = createSlice({
  name: 'playerFinder',
  initialState,
  reducers: {
    setSearchInputValue: (state, { payload }: PayloadAction<string>) => {
      state.searchInputValue = payload;
      if (!areAny(state.autocompleteResults)) state.autocompleteResults = null;
      if (payload) return;
      const { autocompleteResults, hasAutocompleteFailed, searchByNameState } = initialState;
      Object.assign(state, { autocompleteResults, hasAutocompleteFailed, searchByNameState });
    },
    setAutocompleteMode: (state, { payload }: PayloadAction<boolean>) => {
      state.autocompleteMode = payload;
    },
    hideFilteredSearchResults: (state) => {
      Object.assign(state, { showFilteredSearchResults: false, looseFiltersError: false });
    },
    /** Everything typed and found goes; the filters and the history stay. */
    resetPlayerFinder: ({ autocompleteMode, searchHistory }) => ({ ...initialState, autocompleteMode, searchHistory }),
  },
  extraReducers: (listen) => {
    listen
      .addCase(searchPlayerWithAutocomplete.pending, (state) => {
        state.hasAutocompleteFailed = false;
      })
      .addCase(searchPlayerWithAutocomplete.fulfilled, (state, { payload: { results, text } }) => {
        const isLate = text !== state.searchInputValue;
        if (state.searchInputValue && (!isLate || areAny(results))) state.autocompleteResults = results;
      })
      .addCase(searchPlayerWithAutocomplete.rejected, (state) => {
        Object.assign(state, { autocompleteResults: null, hasAutocompleteFailed: true });
      })
      .addCase(searchPlayerByName.pending, (state) => {
        const found = { licensedPlayers: [], unlicensedPlayers: [], showFilteredSearchResults: false };
        Object.assign(state, { ...found, searchByNameState: LoadingStates.Pending });
      })
      .addCase(searchPlayerByName.fulfilled, (state, { payload }) => {
        if (state.searchByNameState !== LoadingStates.Pending) return; // the text was cleared meanwhile
        state.searchByNameState = LoadingStates.Fulfilled;
        state.licensedPlayers = entriesWith(payload.licensed_players, 'player');
        state.unlicensedPlayers = entriesWith(payload.unlicensed_players, 'player');
      })
      .addCase(searchPlayerByName.rejected, (state) => {
        if (state.searchByNameState === LoadingStates.Pending) state.searchByNameState = LoadingStates.Rejected;
      })
      .addCase(getPlayersForPlayerFinder.pending, (state) => {
        Object.assign(state, { showFilteredSearchResults: true, looseFiltersError: false });
      })
      .addCase(getPlayersForPlayerFinder.rejected, (state, { payload }) => {
        state.looseFiltersError = payload === Errors.JSONParseError;
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload }) => {
        const { player, team } = payload;
        const known = state.searchHistory;
        if (!player || known.some((one) => one.player.PlayerId === player.PlayerId)) return;
        state.searchHistory = [{ player, team }, ...known].slice(0, MAX_PLAYER_FINDER_HISTORY_SIZE);
      });
  },
});

export const { setSearchInputValue, setAutocompleteMode, hideFilteredSearchResults, resetPlayerFinder } =
  playerFinderSlice.actions;
