import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  GameweekCenterRewardsSortOrder,
  type GameweekCenterRewardsTabs,
} from '@/constants/gameweekRewards';
import { ASKED_AGAIN } from '@/store/operation';
import { setterOf } from '@/store/setterOf';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';
import {
  fetchCompetitionsAvailable,
  fetchLandingPageRewardsBreakdownForGameweek,
  fetchLandingPageRewardsForGameweek,
  rewardsAskedFor,
} from './operationTypes';

const initialState = {
  // Short ids of the tournaments: that of the cards, and that of the boxes.
  selectedTournamentShortId: '',
  boxesSelectedTournamentShortId: '',
  filters: DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  boxesFilters: DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  // Both tabs share these.
  sortOrder: GameweekCenterRewardsSortOrder.RANK_ACS as GameweekCenterRewardsSortOrder,
  searchByNameEnabled: false,
  searchByNameInput: '',
  /** Of which tabs another list is on its way. */
  isLoading: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
  /** Where each tab's list is asked for right now. */
  asking: {} as Partial<Record<GameweekCenterRewardsTabs, string>>,
  /** Of which tabs the last question was not answered. */
  failed: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
  /** The same for the figures of all tournaments. */
  haveFiguresFailed: {} as Partial<Record<GameweekCenterRewardsTabs, boolean>>,
};
type State = typeof initialState;

const set = setterOf<State>();

export const gameweekCenterRewardsPrefSlice = createSlice({
  name: 'rewardsPref',
  initialState,
  reducers: {
    setGameweekCenterRewardsSelectedTournamentShortId: set('selectedTournamentShortId'),
    setGameweekCenterBoxesRewardsSelectedTournamentShortId: set('boxesSelectedTournamentShortId'),
    setGameweekCenterRewardsFilters: (state, { payload }: PayloadAction<Partial<State['filters']>>) => {
      Object.assign(state.filters, payload);
    },
    setGameweekCenterBoxesRewardsFilters: (state, { payload }: PayloadAction<Partial<State['boxesFilters']>>) => {
      Object.assign(state.boxesFilters, payload);
    },
    setGameweekCenterRewardsSortOrder: set('sortOrder'),
    setSearchByNameEnabled: set('searchByNameEnabled'),
    setSearchByNameInput: set('searchByNameInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchByNameInput = '';
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchLandingPageRewardsForGameweek.pending, (state, { meta }) => {
        if (!meta.arg.quietly) state.isLoading[meta.arg.tab] = true;
      })
      .addCase(rewardsAskedFor, (state, { payload: { tab, question } }) => {
        state.asking[tab] = question;
      })
      .addCase(fetchLandingPageRewardsForGameweek.fulfilled, (state, { meta }) => {
        state.isLoading[meta.arg.tab] = false;
        delete state.asking[meta.arg.tab];
      })
      .addCase(fetchLandingPageRewardsForGameweek.rejected, (state, { payload, meta }) => {
        if (payload === ASKED_AGAIN) return;
        state.isLoading[meta.arg.tab] = false;
        delete state.asking[meta.arg.tab];
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.pending, (state, { meta }) => {
        state.haveFiguresFailed[meta.arg.tab] = false;
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.rejected, (state, { meta }) => {
        state.haveFiguresFailed[meta.arg.tab] = true;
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
          if (payload !== ASKED_AGAIN && !meta.arg.quietly) state.failed[meta.arg.tab] = true;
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
