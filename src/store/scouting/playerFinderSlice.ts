import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Errors } from '@/api/errors';
import { LoadingStates } from '@/constants/filters';
import { MAX_PLAYER_FINDER_HISTORY_SIZE } from '@/constants/scouting';
import type { AutocompleteResponse, PlayerWithTeamRecord } from '@/records/scouting';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { withFields } from '@/utils/withFields';
import { getPlayersForPlayerFinder, searchPlayerByName, searchPlayerWithAutocomplete } from './operationTypes';

const initialState = {
  searchInputValue: '',
  /** Whether the search is open and covers the scout screen. */
  autocompleteMode: false,
  /**
   * Response for the search text, or `null` if there is none to show. Results for an earlier text stay until new ones
   * arrive.
   */
  autocompleteResults: null as AutocompleteResponse | null,
  hasAutocompleteFailed: false,
  /** Recently viewed players, newest first. Viewing a player again doesn't change the order. */
  searchHistory: [] as PlayerWithTeamRecord[],

  // Players found by name, with and without Vexalo cards.
  licensedPlayers: [] as PlayerWithTeamRecord[],
  unlicensedPlayers: [] as PlayerWithTeamRecord[],
  searchByNameState: LoadingStates.Idle as LoadingStates,

  /** Whether to show the players found by filters instead of those found by name. */
  showFilteredSearchResults: false,
  /** Whether the response couldn't be parsed, usually because the filters matched too many players. */
  looseFiltersError: false,
};

/** Whether any player or team was found. If so, the results stay visible when the search text changes. */
const hasAutocompleteResults = (results: AutocompleteResponse | null) =>
  !!results?.player?.length || !!results?.team?.length;

/** State of the player search, except for the filters and their results. */
export const playerFinderSlice = createSlice({
  name: 'playerFinder',
  initialState,
  reducers: {
    setSearchInputValue: (state, { payload }: PayloadAction<string>) => {
      state.searchInputValue = payload;
      if (!hasAutocompleteResults(state.autocompleteResults)) state.autocompleteResults = null;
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
    /** Clears the search text and the results, but keeps the history. */
    resetPlayerFinder: ({ autocompleteMode, searchHistory }) => ({ ...initialState, autocompleteMode, searchHistory }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(searchPlayerWithAutocomplete.pending, (state) => {
        state.hasAutocompleteFailed = false;
      })
      .addCase(searchPlayerWithAutocomplete.fulfilled, (state, { payload: { results, text } }) => {
        const isOutdated = text !== state.searchInputValue;
        if (state.searchInputValue && (!isOutdated || hasAutocompleteResults(results)))
          state.autocompleteResults = results;
      })
      .addCase(searchPlayerWithAutocomplete.rejected, (state) => {
        Object.assign(state, { autocompleteResults: null, hasAutocompleteFailed: true });
      })
      .addCase(searchPlayerByName.pending, (state) => {
        const clearedResults = { licensedPlayers: [], unlicensedPlayers: [], showFilteredSearchResults: false };
        Object.assign(state, { ...clearedResults, searchByNameState: LoadingStates.Pending });
      })
      .addCase(searchPlayerByName.fulfilled, (state, { payload }) => {
        // the search text has been cleared in the meantime
        if (state.searchByNameState !== LoadingStates.Pending) return;
        state.searchByNameState = LoadingStates.Fulfilled;
        state.licensedPlayers = withFields(payload.licensed_players, 'player');
        state.unlicensedPlayers = withFields(payload.unlicensed_players, 'player');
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
        const history = state.searchHistory;
        if (!player || history.some((entry) => entry.player.PlayerId === player.PlayerId)) return;
        state.searchHistory = [{ player, team }, ...history].slice(0, MAX_PLAYER_FINDER_HISTORY_SIZE);
      });
  },
});

export const { setSearchInputValue, setAutocompleteMode, hideFilteredSearchResults, resetPlayerFinder } =
  playerFinderSlice.actions;
