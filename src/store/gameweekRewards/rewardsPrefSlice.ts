import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  GameweekCenterRewardsSortOrder,
  type GameweekCenterRewardsTabs,
} from '@/constants/gameweekRewards';
import { createFieldSetter } from '@/store/createFieldSetter';
import { SUPERSEDED } from '@/store/createOperation';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import {
  fetchCompetitionsAvailable,
  fetchLandingPageRewardsBreakdownForGameweek,
  fetchLandingPageRewardsForGameweek,
  rewardsRequested,
} from './operationTypes';

const initialState = {
  // Short ids of the selected tournaments for cards and for boxes.
  selectedTournamentShortId: '',
  boxesSelectedTournamentShortId: '',
  filters: DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  boxesFilters: DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  // Both tabs share the sort order and the search.
  sortOrder: GameweekCenterRewardsSortOrder.RANK_ACS as GameweekCenterRewardsSortOrder,
  searchByNameEnabled: false,
  searchByNameInput: '',
  /** Whether each tab's list is being fetched, except by silent requests. */
  isLoading: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
  /** Endpoint of each tab's pending list request. */
  pendingEndpoints: {} as Partial<Record<GameweekCenterRewardsTabs, string>>,
  /** Whether each tab's last request for tournaments or rewards failed, except for silent requests. */
  failed: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
  /** Whether each tab's last request for the stats of all tournaments failed. */
  haveStatsFailed: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
};
type RewardsPrefState = typeof initialState;

const setField = createFieldSetter<RewardsPrefState>();

export const gameweekCenterRewardsPrefSlice = createSlice({
  name: 'rewardsPref',
  initialState,
  reducers: {
    setGameweekCenterRewardsSelectedTournamentShortId: setField('selectedTournamentShortId'),
    setGameweekCenterBoxesRewardsSelectedTournamentShortId: setField('boxesSelectedTournamentShortId'),
    setGameweekCenterRewardsFilters: (state, { payload }: PayloadAction<Partial<RewardsPrefState['filters']>>) => {
      Object.assign(state.filters, payload);
    },
    setGameweekCenterBoxesRewardsFilters: (
      state,
      { payload }: PayloadAction<Partial<RewardsPrefState['boxesFilters']>>,
    ) => {
      Object.assign(state.boxesFilters, payload);
    },
    setGameweekCenterRewardsSortOrder: setField('sortOrder'),
    setSearchByNameEnabled: setField('searchByNameEnabled'),
    setSearchByNameInput: setField('searchByNameInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchByNameInput = '';
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchLandingPageRewardsForGameweek.pending, (state, { meta }) => {
        if (!meta.arg.silent) state.isLoading[meta.arg.tab] = true;
      })
      .addCase(rewardsRequested, (state, { payload: { tab, endpoint } }) => {
        state.pendingEndpoints[tab] = endpoint;
      })
      .addCase(fetchLandingPageRewardsForGameweek.fulfilled, (state, { meta }) => {
        state.isLoading[meta.arg.tab] = false;
        delete state.pendingEndpoints[meta.arg.tab];
      })
      .addCase(fetchLandingPageRewardsForGameweek.rejected, (state, { payload, meta }) => {
        if (payload === SUPERSEDED) return;
        state.isLoading[meta.arg.tab] = false;
        delete state.pendingEndpoints[meta.arg.tab];
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.pending, (state, { meta }) => {
        state.haveStatsFailed[meta.arg.tab] = false;
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.rejected, (state, { meta }) => {
        state.haveStatsFailed[meta.arg.tab] = true;
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      })
      .addMatcher(
        isAnyOf(fetchCompetitionsAvailable.pending, fetchLandingPageRewardsForGameweek.pending),
        (state, { meta }) => {
          state.failed[meta.arg.tab] = false;
        },
      )
      .addMatcher(
        isAnyOf(fetchCompetitionsAvailable.rejected, fetchLandingPageRewardsForGameweek.rejected),
        (state, { meta, payload }) => {
          if (payload !== SUPERSEDED && !meta.arg.silent) state.failed[meta.arg.tab] = true;
        },
      );
  },
});

export const {
  setGameweekCenterRewardsSelectedTournamentShortId,
  setGameweekCenterBoxesRewardsSelectedTournamentShortId,
  setGameweekCenterRewardsFilters,
  setGameweekCenterBoxesRewardsFilters,
  setGameweekCenterRewardsSortOrder,
  setSearchByNameEnabled,
  setSearchByNameInput,
  searchByNameDisabled,
} = gameweekCenterRewardsPrefSlice.actions;
