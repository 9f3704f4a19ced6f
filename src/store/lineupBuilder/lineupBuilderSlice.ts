import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LineupBuilderBasketballTabs, LineupBuilderPickScore } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type { LineupBuilderPreferencesRecord } from '@/records/lineupBuilder';
import { getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import { newEmptyLineupCreated } from './operationTypes';

/** How the manager sees his candidates until he chooses otherwise. */
export const LINEUP_BUILDER_PREFERENCES: LineupBuilderPreferencesRecord = {
  affordablePlayerOnly: false,
  alwaysShowCost: false,
  competitionAdjusted: false,
  currentTeamOnly: false,
  hideDuplicates: false,
  hidePlayerPicture: false,
  highlightSeasonCards: true,
  homeAwayAdjusted: false,
  pickScore: LineupBuilderPickScore.Global,
  powerAdjusted: false,
  showOngoingOfferPlayers: false,
  showPickedPlayers: false,
};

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
