import { createSelector } from '@reduxjs/toolkit';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import type { RootState } from '@/store/store';
import { getSportFields } from '@/utils/sportFields';
import { foundPlayers } from './foundPlayers';
import { selectPlayerFinderShowFilteredSearchResults } from './selectors';

/** For the filter sheet. */
export const playerFinderSheet = gameFilters(foundPlayers, { prices: ['averagePriceRange', 'floorPriceRange'] });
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

/** Of those that were searched by, not of those that the sheet is just changing. The search itself counts as one. */
const selectPlayerFinderActiveFilters = createSelector(
  [(state: RootState) => foundPlayers.select(state).presetFilters ?? foundPlayers.defaults],
  (filters) => {
    const statuses = filters[getSportFields(filters.sport).playingStatus];
    return countActiveFilters(filters, filters.sport, true, !!statuses.length, !!filters.availabilityStatuses.length);
  },
);
export const selectPlayerFinderActiveFiltersCount = (state: RootState) =>
  selectPlayerFinderShowFilteredSearchResults(state) ? selectPlayerFinderActiveFilters(state) : 0;
