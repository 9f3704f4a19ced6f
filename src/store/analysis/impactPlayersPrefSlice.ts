import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_IMPACT_PLAYERS_FILTERS, ImpactPlayersSortOrder } from '@/constants/analysis';
import { Sports } from '@/constants/sports';
import { followAnswer, type Answer } from '@/store/answer';
import { fetchGameweekTournaments, selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { setterOf } from '@/store/setterOf';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import { fetchImpactPlayersForCompetition } from './operationTypes';

const initialState = {
  filters: DEFAULT_IMPACT_PLAYERS_FILTERS,
  /** To the landing page's own question. */
  answer: 'none' as Answer,
  searchByNameEnabled: false,
  searchByNameInput: '',
  /** Its short id; the list and the tile share it. */
  selectedTournamentShortId: '',
  /** The manager has chosen a tournament himself, now or before an earlier start. */
  isTournamentChosen: false,
  sortOrder: ImpactPlayersSortOrder.IMPACT_DESC as ImpactPlayersSortOrder,
};

const set = setterOf<typeof initialState>();

export const impactPlayersPrefSlice = createSlice({
  name: 'impactPlayersPref',
  initialState,
  reducers: {
    setImpactPlayersFilters: set('filters'),
    setImpactPlayersSortOrder: set('sortOrder'),
    setImpactPlayersSelectedTournament: (state, { payload }: PayloadAction<string>) => {
      state.selectedTournamentShortId = payload;
      state.isTournamentChosen = true;
      state.answer = 'none';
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
      .addCase(selectedGameweekChanged, (state) => {
        state.answer = 'none';
      })
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload: { tournaments, scarcity }, meta }) => {
        // Other sports have other tournaments.
        if (meta.arg.sport !== Sports.VexaloFootball) return;
        if (!tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      });
    followAnswer(listen, fetchImpactPlayersForCompetition, ({ isLandingPage }) => !!isLandingPage);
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
