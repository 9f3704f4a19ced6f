import { createSlice } from '@reduxjs/toolkit';
import type { AuctionRecord } from '@/records/market';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import { getFilterReducers, getFiltersState } from './filterReducers';
import { createPreset, getMarketPageLiveAuctions, loadMoreLiveAuctions, refetchLiveAuctions } from './operationTypes';
import { getPageReducers, initialPagesState } from './pageReducers';

const initialState = {
  /** As the answers gave them: one can be there twice. */
  liveAuctions: [] as AuctionRecord[],
  totalAuctions: 0,
  ...initialPagesState,
  ...getFiltersState(DEFAULT_AUCTIONS_FILTERS),
};

export const getAuctionId = ({ auction }: AuctionRecord) => auction.AuctionId;
const pages = getPageReducers('liveAuctions', 'totalAuctions', getAuctionId);
const filters = getFilterReducers(DEFAULT_AUCTIONS_FILTERS);

export const liveAuctionsSlice = createSlice({
  name: 'liveAuctions',
  initialState,
  reducers: {
    setMarketPageLiveAuctionsFilters: filters.change,
    resetLiveAuctionsFiltersToDefault: filters.reset,
    restoreLiveAuctionsFiltersFromPreset: filters.restore,
    setLiveAuctionsPresetFilters: filters.setPresetFilters,
    setLiveAuctionsSelectedPreset: filters.setSelectedPreset,
    setLiveAuctionsFiltersInitialized: filters.setInitialized,
  },
  extraReducers: (listen) => {
    listen
      .addCase(getMarketPageLiveAuctions.pending, pages.beginFirst)
      .addCase(getMarketPageLiveAuctions.fulfilled, (state, { payload }) => {
        pages.keepFirst(state, payload.auctions, payload);
      })
      .addCase(getMarketPageLiveAuctions.rejected, pages.failFirst)
      .addCase(loadMoreLiveAuctions.pending, pages.beginNext)
      .addCase(loadMoreLiveAuctions.fulfilled, (state, { payload }) => {
        pages.keepNext(state, payload.auctions, payload);
      })
      .addCase(loadMoreLiveAuctions.rejected, pages.endNext)
      .addCase(refetchLiveAuctions.fulfilled, (state, { payload }) => pages.renew(state, payload.auctions))
      .addCase(createPreset.fulfilled, (state, action) => filters.keepSaved(state, action, true));
  },
});

export const {
  setMarketPageLiveAuctionsFilters,
  resetLiveAuctionsFiltersToDefault,
  restoreLiveAuctionsFiltersFromPreset,
  setLiveAuctionsPresetFilters,
  setLiveAuctionsSelectedPreset,
  setLiveAuctionsFiltersInitialized,
} = liveAuctionsSlice.actions;
