import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { MarketPageTabs } from '@/constants/market';
import type { MarketTeams } from '@/records/market';
import type { RequestStatus } from '@/store/requestStatus';
import {
  createPreset,
  deleteCurrentFilterPresets,
  fetchPresets,
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
  refetchLiveAuctions,
  refetchLiveOffers,
  type FiltersPreset,
} from './operationTypes';

const initialState = {
  selectedTab: MarketPageTabs.liveAuctions as MarketPageTabs,
  presets: [] as FiltersPreset[],
  /** When the presets were last fetched, as an ISO string. */
  lastPresetUpdateTime: null as string | null,
  presetsStatus: 'idle' as RequestStatus,
  teams: {} as MarketTeams,
};

/** State of the market page that doesn't belong to a single list. */
export const marketPageSlice = createSlice({
  name: 'marketPage',
  initialState,
  reducers: {
    setMarketPageSelectedTab: (state, { payload }: PayloadAction<MarketPageTabs>) => {
      state.selectedTab = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchPresets.pending, (state) => {
        state.presetsStatus = 'pending';
      })
      .addCase(fetchPresets.fulfilled, (state, { payload }) => {
        state.presets = payload.presets;
        state.lastPresetUpdateTime = payload.timestamp;
        state.presetsStatus = 'succeeded';
      })
      .addCase(fetchPresets.rejected, (state) => {
        state.presetsStatus = 'failed';
      })
      .addCase(createPreset.fulfilled, ({ presets }, { payload }) => {
        const index = presets.findIndex(({ name }) => name === payload.name);
        presets[index < 0 ? presets.length : index] = payload;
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
