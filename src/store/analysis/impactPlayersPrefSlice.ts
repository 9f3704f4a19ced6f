import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_IMPACT_PLAYERS_FILTERS, ImpactPlayersSortOrder } from '@/constants/analysis';
import { Sports } from '@/constants/sports';
import { createFieldSetter } from '@/store/createFieldSetter';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import { fetchImpactPlayersForCompetition } from './operationTypes';

const initialState = {
  filters: DEFAULT_IMPACT_PLAYERS_FILTERS,
  /** Status of the landing page tile's request. */
  status: 'idle' as RequestStatus,
  searchByNameEnabled: false,
  searchByNameInput: '',
  /** Short id of the tournament that is selected for both the list and the landing page tile. */
  selectedTournamentShortId: '',
  /** Whether the user has selected a tournament, in this session or an earlier one. */
  isTournamentChosen: false,
  sortOrder: ImpactPlayersSortOrder.IMPACT_DESC as ImpactPlayersSortOrder,
};

const setField = createFieldSetter<typeof initialState>();

export const impactPlayersPrefSlice = createSlice({
  name: 'impactPlayersPref',
  initialState,
  reducers: {
    setImpactPlayersFilters: setField('filters'),
    setImpactPlayersSortOrder: setField('sortOrder'),
    setImpactPlayersSelectedTournament: (state, { payload }: PayloadAction<string>) => {
      state.selectedTournamentShortId = payload;
      state.isTournamentChosen = true;
      state.status = 'idle';
    },
    setSearchByNameEnabled: setField('searchByNameEnabled'),
    setSearchByNameInput: setField('searchByNameInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchByNameInput = '';
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(selectedGameweekChanged, (state) => {
        state.status = 'idle';
      })
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload: { tournaments, scarcity }, meta }) => {
        // Ignore the tournaments of other sports, because they would reset the selection.
        if (meta.arg.sport !== Sports.VexaloFootball) return;
        if (scarcity && !tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      });
    trackStatus(builder, fetchImpactPlayersForCompetition, ({ isLandingPage }) => !!isLandingPage);
  },
});

export const {
  setImpactPlayersFilters,
  setImpactPlayersSortOrder,
  setImpactPlayersSelectedTournament,
  setSearchByNameEnabled,
  setSearchByNameInput,
  searchByNameDisabled,
} = impactPlayersPrefSlice.actions;
