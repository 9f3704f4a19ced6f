import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { DEFAULT_MATCHUPS_FILTERS, MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import { setterOf } from '@/store/setterOf';
import { fetchMatchupsForLeague } from './operationTypes';

const initialState = {
  filters: DEFAULT_MATCHUPS_FILTERS,
  isLoading: false,
  sortOrder: MatchupsSortOrder.WIN_DESC as MatchupsSortOrder,
  selectedTab: MatchupsTabs.Odds as MatchupsTabs,
  /** Their ids; empty for all. */
  selectedEligibleCompetitions: [] as string[],
};

const set = setterOf<typeof initialState>();

export const matchupsPrefSlice = createSlice({
  name: 'matchupsPref',
  initialState,
  reducers: {
    setMatchupsFilters: set('filters'),
    setMatchupsSortOrder: set('sortOrder'),
    setMatchupsSelectedTab: set('selectedTab'),
    setMatchupsSelectedEligibleCompetition: set('selectedEligibleCompetitions'),
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchMatchupsForLeague.pending, (state) => {
        state.isLoading = true;
      })
      .addMatcher(isAnyOf(fetchMatchupsForLeague.fulfilled, fetchMatchupsForLeague.rejected), (state) => {
        state.isLoading = false;
      });
  },
});

export const {
  setMatchupsFilters,
  setMatchupsSortOrder,
  setMatchupsSelectedTab,
  setMatchupsSelectedEligibleCompetition,
} = matchupsPrefSlice.actions;
