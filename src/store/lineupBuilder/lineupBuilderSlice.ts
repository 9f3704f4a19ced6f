import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LINEUP_BUILDER_PREFERENCES, LineupBuilderBasketballTabs } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import { newEmptyLineupCreated } from './operationTypes';
import type { LineupBuilderPreferencesRecord } from './records';

const initialState = {
  sport: Sports.VexaloFootball as Sports,
  /** Until the manager chooses one, null stands for the sport's next gameweek. */
  selectedGameweek: null as GameweekRecord | null,
  selectedDraftUniqueId: '',
  selectedLineupId: '',
  /** The position that is being filled. */
  positionSelected: LineupBuilderPlayerPositions.Goalkeeper as LineupBuilderPlayerPositions,
  basketballSelectedTab: LineupBuilderBasketballTabs.Classic as LineupBuilderBasketballTabs,
  playersPreferences: LINEUP_BUILDER_PREFERENCES,
};

/** What the manager works on in the lineup builder, and how. */
export const lineupBuilderSlice = createSlice({
  name: 'lineupBuilder',
  initialState,
  reducers: {
    lineupBuilderSportUpdated: (state, { payload }: PayloadAction<{ sport: Sports }>) => {
      state.sport = payload.sport;
      state.selectedGameweek = null;
    },
    lineupBuilderSelectedGameweekChanged: (state, { payload }: PayloadAction<GameweekRecord>) => {
      state.selectedGameweek = payload;
      state.selectedDraftUniqueId = '';
    },
    setFootballPositionSelected: (state, { payload }: PayloadAction<LineupBuilderPlayerPositions>) => {
      state.positionSelected = payload;
    },
    setLineupBuilderBasketballSelectedTab: (state, { payload }: PayloadAction<LineupBuilderBasketballTabs>) => {
      state.basketballSelectedTab = payload;
    },
    updateLineupBuilderPreferences: (state, { payload }: PayloadAction<Partial<LineupBuilderPreferencesRecord>>) => {
      Object.assign(state.playersPreferences, payload);
    },
  },
  extraReducers: (listen) => {
    listen.addCase(newEmptyLineupCreated, (state, { payload }) => {
      state.selectedDraftUniqueId = payload.draftUniqueId;
      state.selectedLineupId = getLineupBuilderLineupId(payload.draftId, payload.competition.id);
    });
  },
});

export const {
  lineupBuilderSportUpdated,
  lineupBuilderSelectedGameweekChanged,
  setFootballPositionSelected,
  setLineupBuilderBasketballSelectedTab,
  updateLineupBuilderPreferences,
} = lineupBuilderSlice.actions;
