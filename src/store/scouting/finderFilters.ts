import { createSelector } from '@reduxjs/toolkit';
import { PLAYER_PRICE_SWITCHES } from '@/store/filters/defaults';
import { selectorInForce } from '@/store/filters/filtersInForce';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import type { RootState } from '@/store/store';
import { getSportFields } from '@/utils/sportFields';
import { foundPlayers } from './foundPlayers';
import { selectPlayerFinderShowFilteredSearchResults } from './selectors';

/** For the filter sheet. */
export const playerFinderSheet = gameFilters(foundPlayers, { prices: PLAYER_PRICE_SWITCHES });
export const {
  sport: selectPlayerFinderSport,
  availabilityStatuses: selectPlayerFinderAvailabilityStatuses,
  scarcity: selectPlayerFinderScarcity,
  competitionsLabel: selectPlayerFinderCompetitionsEligibleSubtitle,
  leaguesLabel: selectPlayerFinderLeaguesLabel,
  teamsLabel: selectPlayerFinderTeamsLabel,
  gameweekLabel: selectPlayerFinderGameweekFilterLabel,
  watchlistsLabel: selectPlayerFinderWatchlistsLabel,
} = playerFinderSheet.select;

/** Those that were searched by last; the sheet changes others. */
export const selectPlayerFinderFilters = (state: RootState) =>
  foundPlayers.select(state).presetFilters ?? foundPlayers.defaults;
export const searchedFilters = {
  selectFilters: selectPlayerFinderFilters,
  selectInForce: selectorInForce({
    defaults: foundPlayers.defaults,
    selectFilters: selectPlayerFinderFilters,
    selectSport: (state) => selectPlayerFinderFilters(state).sport,
  }),
};
/** The search itself counts as one. */
const selectPlayerFinderActiveFilters = createSelector([searchedFilters.selectInForce], (filters) => {
  const statuses = filters[getSportFields(filters.sport).playingStatus];
  return countActiveFilters(filters, filters.sport, true, !!statuses.length);
});
export const selectPlayerFinderActiveFiltersCount = (state: RootState) =>
  selectPlayerFinderShowFilteredSearchResults(state) ? selectPlayerFinderActiveFilters(state) : 0;
