import type { PlainOperation } from '@/store/store';
import { getFilterOperations } from './filterOperations';
import {
  resetLiveAuctionsFiltersToDefault,
  setLiveAuctionsFiltersInitialized,
  setMarketPageLiveAuctionsFilters,
} from './liveAuctionsSlice';
import { debouncedGetLiveAuctions, getMarketPageLiveAuctions } from './operations';
import type { MarketFiltersRecord } from './records';

const { update, toggle, toggleAll, initialize, updateCurrency, reset } = getFilterOperations({
  select: (state) => state.liveAuctions,
  change: setMarketPageLiveAuctionsFilters,
  reset: resetLiveAuctionsFiltersToDefault,
  setInitialized: setLiveAuctionsFiltersInitialized,
  load: (dispatch) => void dispatch(getMarketPageLiveAuctions()),
  loadSoon: debouncedGetLiveAuctions,
});

export const updateLiveAuctionsFilters: (changes: Partial<MarketFiltersRecord>) => PlainOperation<void> = update;
export const updateLiveAuctionsLeagues = toggle('leagues');
export const updateLiveAuctionsTeams = toggle('teams');
export const updateLiveAuctionsEligibleCompetitions = toggle('competitions');
export const toggleLiveAuctionsSelectAllLeagues = toggleAll('leagues');
export const toggleLiveAuctionsSelectAllTeams = toggleAll('teams');
export const toggleLiveAuctionsSelectAllEligibleCompetitions = toggleAll('competitions');
export const initializeLiveAuctionsFilters = initialize;
export const updateMarketPageLiveAuctionsCurrency = updateCurrency;
export const resetLiveAuctionsFilters = reset;
