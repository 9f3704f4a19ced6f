import { createSelector } from '@reduxjs/toolkit';
import { PLAYER_PRICE_SWITCH_FIELDS } from '@/store/filters/defaults';
import { createEffectiveFiltersSelector } from '@/store/filters/effectiveFilters';
import { countActiveFilters, createListFilters } from '@/store/filters/listFilters';
import type { RootState } from '@/store/store';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { foundPlayers } from './foundPlayers';
import { selectPlayerFinderShowFilteredSearchResults } from './selectors';

/** Selectors and actions for the filter sheet. */
export const playerFinderFilters = createListFilters(foundPlayers, { prices: PLAYER_PRICE_SWITCH_FIELDS });
export const {
  sport: selectPlayerFinderSport,
  availabilityStatuses: selectPlayerFinderAvailabilityStatuses,
  scarcity: selectPlayerFinderScarcity,
  competitionsLabel: selectPlayerFinderCompetitionsEligibleSubtitle,
  leaguesLabel: selectPlayerFinderLeaguesLabel,
  teamsLabel: selectPlayerFinderTeamsLabel,
  gameweekLabel: selectPlayerFinderGameweekFilterLabel,
  watchlistsLabel: selectPlayerFinderWatchlistsLabel,
} = playerFinderFilters.select;

/** The filters of the last search, without later changes in the filter sheet. */
export const selectPlayerFinderFilters = (state: RootState) =>
  foundPlayers.select(state).presetFilters ?? foundPlayers.defaults;
export const lastSearchSelectors = {
  selectFilters: selectPlayerFinderFilters,
  selectEffectiveFilters: createEffectiveFiltersSelector({
    defaults: foundPlayers.defaults,
    selectFilters: selectPlayerFinderFilters,
    selectSport: (state) => selectPlayerFinderFilters(state).sport,
  }),
};
/** Number of active filters in the last search. The search itself counts as one. */
const selectPlayerFinderActiveFilters = createSelector([lastSearchSelectors.selectEffectiveFilters], (filters) => {
  const statuses = filters[getSportFilterFields(filters.sport).playingStatus];
  return countActiveFilters(filters, filters.sport, true, !!statuses.length);
});
export const selectPlayerFinderActiveFiltersCount = (state: RootState) =>
  selectPlayerFinderShowFilteredSearchResults(state) ? selectPlayerFinderActiveFilters(state) : 0;
