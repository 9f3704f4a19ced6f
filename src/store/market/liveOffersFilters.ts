import type { PlainOperation } from '@/store/store';
import { getFilterOperations } from './filterOperations';
import {
  resetLiveOffersFiltersToDefault,
  setLiveOffersFilters,
  setLiveOffersFiltersInitialized,
} from './liveOffersSlice';
import { debouncedGetLiveOffers, getMarketPageLiveOffers } from './operations';
import type { OffersFiltersRecord } from './records';

const { update, toggle, toggleAll, initialize, updateCurrency, reset } = getFilterOperations({
  select: (state) => state.liveOffers,
  change: setLiveOffersFilters,
  reset: resetLiveOffersFiltersToDefault,
  setInitialized: setLiveOffersFiltersInitialized,
  load: (dispatch) => void dispatch(getMarketPageLiveOffers()),
  loadSoon: debouncedGetLiveOffers,
});

export const updateLiveOffersFilters: (changes: Partial<OffersFiltersRecord>) => PlainOperation<void> = update;
export const updateLiveOffersLeagues = toggle('leagues');
export const updateLiveOffersTeams = toggle('teams');
export const updateLiveOffersEligibleCompetitions = toggle('competitions');
export const updateLiveOffersSeasons = toggle('seasons');
export const toggleLiveOffersSelectAllLeagues = toggleAll('leagues');
export const toggleLiveOffersSelectAllTeams = toggleAll('teams');
export const toggleLiveOffersSelectAllEligibleCompetitions = toggleAll('competitions');
export const toggleLiveOffersSelectAllSeasons = toggleAll('seasons');
export const initializeLiveOffersFilters = initialize;
export const updateMarketPageLiveOffersCurrency = updateCurrency;
export const resetLiveOffersFilters = reset;
