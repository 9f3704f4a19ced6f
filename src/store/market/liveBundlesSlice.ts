import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BundlesFiltersRecord, BundleRecord } from '@/records/market';
import { DEFAULT_BUNDLE_FILTERS } from './defaultFilters';

const initialState = {
  liveBundles: [] as BundleRecord[],
  loading: false,
  filters: DEFAULT_BUNDLE_FILTERS,
};

export const liveBundlesSlice = createSlice({
  name: 'liveBundles',
  initialState,
  reducers: {
    setMarketPageLiveBundles: (state, { payload }: PayloadAction<BundleRecord[]>) => {
      state.liveBundles = payload;
    },
    setLiveBundlesFilters: (state, { payload }: PayloadAction<Partial<BundlesFiltersRecord>>) => {
      state.filters = { ...state.filters, ...payload };
    },
    resetLiveBundlesFiltersToDefault: (state) => {
      state.filters = DEFAULT_BUNDLE_FILTERS;
    },
  },
});

export const { setMarketPageLiveBundles, setLiveBundlesFilters, resetLiveBundlesFiltersToDefault } =
  liveBundlesSlice.actions;
