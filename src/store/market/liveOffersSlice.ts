import { createSlice } from '@reduxjs/toolkit';
import type { OfferRecord } from '@/records/market';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import { getFilterReducers, getFiltersState } from './filterReducers';
import { createPreset, getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers } from './operationTypes';
import { getPageReducers, initialPagesState } from './pageReducers';

const initialState = {
  /** As the answers gave them: one can be there twice. */
  liveOffers: [] as OfferRecord[],
  totalOffers: 0,
  ...initialPagesState,
  endReached: true,
  ...getFiltersState(DEFAULT_OFFERS_FILTERS),
};

export const getOfferId = ({ offer }: OfferRecord) => offer.OfferId;
const pages = getPageReducers('liveOffers', 'totalOffers', getOfferId);
const filters = getFilterReducers(DEFAULT_OFFERS_FILTERS);

export const liveOffersSlice = createSlice({
  name: 'liveOffers',
  initialState,
  reducers: {
    setLiveOffersFilters: filters.change,
    resetLiveOffersFiltersToDefault: filters.reset,
    restoreLiveOffersFiltersFromPreset: filters.restore,
    setLiveOffersPresetFilters: filters.setPresetFilters,
    setLiveOffersSelectedPreset: filters.setSelectedPreset,
    setLiveOffersFiltersInitialized: filters.setInitialized,
  },
  extraReducers: (listen) => {
    listen
      .addCase(getMarketPageLiveOffers.pending, pages.beginFirst)
      .addCase(getMarketPageLiveOffers.fulfilled, (state, { payload }) => {
        pages.keepFirst(state, payload.offers, payload);
      })
      .addCase(getMarketPageLiveOffers.rejected, pages.failFirst)
      .addCase(loadMoreLiveOffers.pending, pages.beginNext)
      .addCase(loadMoreLiveOffers.fulfilled, (state, { payload }) => pages.keepNext(state, payload.offers, payload))
      .addCase(loadMoreLiveOffers.rejected, pages.endNext)
      // Auctions show nothing of it while they are asked for once more.
      .addCase(refetchLiveOffers.pending, (state) => {
        state.loading = true;
      })
      .addCase(refetchLiveOffers.fulfilled, (state, { payload }) => pages.renew(state, payload.offers))
      .addCase(refetchLiveOffers.rejected, (state) => {
        state.loading = false;
      })
      .addCase(createPreset.fulfilled, (state, action) => filters.keepSaved(state, action, false));
  },
});

export const {
  setLiveOffersFilters,
  resetLiveOffersFiltersToDefault,
  restoreLiveOffersFiltersFromPreset,
  setLiveOffersPresetFilters,
  setLiveOffersSelectedPreset,
  setLiveOffersFiltersInitialized,
} = liveOffersSlice.actions;
