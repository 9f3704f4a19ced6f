import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { MarketPageTabs } from '@/constants/market';
import type { FiltersPresetRecord, MarketTeams } from '@/records/market';
import {
  deleteCurrentFilterPresets,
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
  /** When they were last asked for, as ISO text. */
  lastPresetUpdateTime: null as string | null,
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
    setLastPresetUpdateTime: (state, { payload }: PayloadAction<string>) => {
      state.lastPresetUpdateTime = payload;
    },
    setLiveTransactionsPresets: (state, { payload }: PayloadAction<FiltersPresetRecord[]>) => {
      state.presets = payload;
    },
  },
  extraReducers: (listen) => {
    listen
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

export const { setMarketPageSelectedTab, setLastPresetUpdateTime, setLiveTransactionsPresets } =
  marketPageSlice.actions;
