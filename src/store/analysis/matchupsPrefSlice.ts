import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { DEFAULT_MATCHUPS_FILTERS, MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import { createFieldSetter } from '@/store/createFieldSetter';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { clearMatchups, fetchMatchupsForLeague } from './operationTypes';

const initialState = {
  filters: DEFAULT_MATCHUPS_FILTERS,
  /** Status of the landing page tile's request. */
  status: 'idle' as RequestStatus,
  sortOrder: MatchupsSortOrder.WIN_DESC as MatchupsSortOrder,
  selectedTab: MatchupsTabs.Odds as MatchupsTabs,
  /** Ids of the selected competitions. Empty for all competitions. */
  selectedEligibleCompetitions: [] as string[],
};

const setField = createFieldSetter<typeof initialState>();

export const matchupsPrefSlice = createSlice({
  name: 'matchupsPref',
  initialState,
  reducers: {
    setMatchupsFilters: setField('filters'),
    setMatchupsSortOrder: setField('sortOrder'),
    setMatchupsSelectedTab: setField('selectedTab'),
    setMatchupsSelectedEligibleCompetition: setField('selectedEligibleCompetitions'),
  },
  extraReducers: (builder) => {
    // The landing page tile shows rows of the list, so its status is reset when the list is cleared or the gameweek
    // changes.
    builder.addMatcher(isAnyOf(clearMatchups, selectedGameweekChanged), (state) => {
      state.status = 'idle';
    });
    trackStatus(builder, fetchMatchupsForLeague, ({ isLandingPage }) => !!isLandingPage);
  },
});

export const {
  setMatchupsFilters,
  setMatchupsSortOrder,
  setMatchupsSelectedTab,
  setMatchupsSelectedEligibleCompetition,
} = matchupsPrefSlice.actions;
