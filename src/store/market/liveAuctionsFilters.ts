import type { MarketFiltersRecord } from '@/records/market';
import type { PlainOperation } from '@/store/store';
import { getFilterOperations } from './filterOperations';
import {
  resetLiveAuctionsFiltersToDefault,
  setLiveAuctionsFiltersInitialized,
  setMarketPageLiveAuctionsFilters,
} from './liveAuctionsSlice';
import { debouncedGetLiveAuctions, getMarketPageLiveAuctions } from './operations';

export const liveAuctionsOperations = getFilterOperations({
  select: (state) => state.liveAuctions,
  change: setMarketPageLiveAuctionsFilters,
  reset: resetLiveAuctionsFiltersToDefault,
  setInitialized: setLiveAuctionsFiltersInitialized,
  load: (dispatch) => void dispatch(getMarketPageLiveAuctions()),
  loadSoon: debouncedGetLiveAuctions,
});

export const { initialize: initializeLiveAuctionsFilters, reset: resetLiveAuctionsFilters } = liveAuctionsOperations;
export const updateLiveAuctionsFilters: (changes: Partial<MarketFiltersRecord>) => PlainOperation<void> =
  liveAuctionsOperations.update;
