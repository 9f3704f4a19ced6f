import type { OffersFiltersRecord } from '@/records/market';
import type { PlainOperation } from '@/store/store';
import { getFilterOperations } from './filterOperations';
import {
  resetLiveOffersFiltersToDefault,
  setLiveOffersFilters,
  setLiveOffersFiltersInitialized,
} from './liveOffersSlice';
import { debouncedGetLiveOffers, getMarketPageLiveOffers } from './operations';

export const liveOffersOperations = getFilterOperations({
  select: (state) => state.liveOffers,
  change: setLiveOffersFilters,
  reset: resetLiveOffersFiltersToDefault,
  setInitialized: setLiveOffersFiltersInitialized,
  load: (dispatch) => void dispatch(getMarketPageLiveOffers()),
  loadSoon: debouncedGetLiveOffers,
});

export const { initialize: initializeLiveOffersFilters, reset: resetLiveOffersFilters } = liveOffersOperations;
export const updateLiveOffersFilters: (changes: Partial<OffersFiltersRecord>) => PlainOperation<void> =
  liveOffersOperations.update;
