import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_IMPACT_PLAYERS_FILTERS, ImpactPlayersSortOrder } from '@/constants/analysis';
import { Sports } from '@/constants/sports';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import { fetchImpactPlayersForCompetition } from './operationTypes';

const initialState = {
  filters: DEFAULT_IMPACT_PLAYERS_FILTERS,
  isLoading: true,
  /** How many rows the list has loaded: the next page begins there. */
  playersDisplayed: 0,
  searchByNameEnabled: false,
  searchByNameInput: '',
  /** Its short id; the list and the tile share it. */
  selectedTournamentShortId: '',
  sortOrder: ImpactPlayersSortOrder.IMPACT_DESC as ImpactPlayersSortOrder,
};
export type ImpactPlayersPrefState = typeof initialState;

const set =
  <Field extends keyof ImpactPlayersPrefState>(field: Field) =>
  (state: ImpactPlayersPrefState, { payload }: PayloadAction<ImpactPlayersPrefState[Field]>) => {
    state[field] = payload;
  };

export const impactPlayersPrefSlice = createSlice({
  name: 'impactPlayersPref',
  initialState,
  reducers: {
    setImpactPlayersFilters: set('filters'),
    setImpactPlayersSortOrder: set('sortOrder'),
    setImpactPlayersSelectedTournament: set('selectedTournamentShortId'),
    resetImpactPlayersDisplayedBatch: (state) => {
      state.playersDisplayed = 0;
    },
    setSearchByNameEnabled: set('searchByNameEnabled'),
    setSearchByNameInput: set('searchByNameInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchByNameInput = '';
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchImpactPlayersForCompetition.pending, (state) => {
        state.isLoading = true;
      })
      .addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload }) => {
        state.isLoading = false;
        if (!payload.isLandingPage) state.playersDisplayed += payload.data?.length ?? 0;
      })
      .addCase(fetchImpactPlayersForCompetition.rejected, (state) => {
        state.isLoading = false;
      })
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload: { tournaments, scarcity }, meta }) => {
        // Other sports have other tournaments.
        if (meta.arg.sport !== Sports.VexaloFootball) return;
        if (!tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
      })
      .addCase(selectedGameweekChanged, (state) => {
        state.playersDisplayed = 0;
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      });
  },
});

export const {
  setImpactPlayersFilters,
  setImpactPlayersSortOrder,
  setImpactPlayersSelectedTournament,
  resetImpactPlayersDisplayedBatch,
  setSearchByNameEnabled,
  setSearchByNameInput,
  searchByNameDisabled,
} = impactPlayersPrefSlice.actions;
