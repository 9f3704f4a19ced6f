import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { DEFAULT_MATCHUPS_FILTERS, MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { setterOf } from '@/store/setterOf';
import { clearMatchups, fetchMatchupsForLeague } from './operationTypes';

const initialState = {
  filters: DEFAULT_MATCHUPS_FILTERS,
  /** To the question for the landing page's tile. */
  answer: 'none' as Answer,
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
    // The tile shows what is held for the list, too.
    listen.addMatcher(isAnyOf(clearMatchups, selectedGameweekChanged), (state) => {
      state.answer = 'none';
    });
    followAnswer(listen, fetchMatchupsForLeague, ({ isLandingPage }) => !!isLandingPage);
  },
});

export const {
  setMatchupsFilters,
  setMatchupsSortOrder,
  setMatchupsSelectedTab,
  setMatchupsSelectedEligibleCompetition,
} = matchupsPrefSlice.actions;
