import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { MarketPageTabs } from '@/constants/market';
import type { FiltersPresetRecord, MarketTeams } from '@/records/market';
import type { Answer } from '@/store/answer';
import {
  deleteCurrentFilterPresets,
  fetchPresets,
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
  refetchLiveAuctions,
  refetchLiveOffers,
} from './operationTypes';

const initialState = {
  selectedTab: MarketPageTabs.liveAuctions as MarketPageTabs,
  /** As the server last listed them. */
  presets: [] as FiltersPresetRecord[],
  /** When they came, as ISO text. */
  lastPresetUpdateTime: null as string | null,
  presetsAnswer: 'none' as Answer,
  teams: {} as MarketTeams,
};

/** What the lists of the market have in common. */
export const marketPageSlice = createSlice({
  name: 'marketPage',
  initialState,
  reducers: {
    setMarketPageSelectedTab: (state, { payload }: PayloadAction<MarketPageTabs>) => {
      state.selectedTab = payload;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchPresets.pending, (state) => {
        state.presetsAnswer = 'awaited';
      })
      .addCase(fetchPresets.fulfilled, (state, { payload }) => {
        state.presets = payload.presets;
        state.lastPresetUpdateTime = payload.timestamp;
        state.presetsAnswer = 'given';
      })
      .addCase(fetchPresets.rejected, (state) => {
        state.presetsAnswer = 'failed';
      })
      .addCase(deleteCurrentFilterPresets.fulfilled, (state, { payload }) => {
        state.presets = state.presets.filter(({ name }) => name !== payload.presetName);
      })
      .addMatcher(
        isAnyOf(
          getMarketPageLiveAuctions.fulfilled,
          loadMoreLiveAuctions.fulfilled,
          refetchLiveAuctions.fulfilled,
          getMarketPageLiveOffers.fulfilled,
          loadMoreLiveOffers.fulfilled,
          refetchLiveOffers.fulfilled,
        ),
        (state, { payload }) => {
          Object.assign(state.teams, payload.teams);
        },
      );
  },
});

export const { setMarketPageSelectedTab } = marketPageSlice.actions;
