import { createSelector } from '@reduxjs/toolkit';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getTeams } from '@/utils/teams';
import { watchlistPlayers } from './pagePlayers';
import { selectWatchlistPageWatchlistSport } from './pageSelectors';

/** For the filter sheet. */
export const watchlistPlayersSheet = gameFilters(watchlistPlayers, {
  selectSport: selectWatchlistPageWatchlistSport,
  prices: ['averagePriceRange', 'floorPriceRange'],
});
export const {
  sortBy: selectWatchlistSortOrder,
  scarcities: selectWatchlistScarcities,
  footballPositions: selectWatchlistFootballPositions,
  baseballPositions: selectWatchlistBaseballPositions,
  basketballPositions: selectWatchlistBasketballPositions,
  playingStatus: selectWatchlistPlayingStatus,
  leagues: selectWatchlistLeagues,
  footballTeams: selectWatchlistFootballTeams,
  basketballTeams: selectWatchlistBasketballTeams,
  baseballTeams: selectWatchlistBaseballTeams,
  gameweekFilterValue: selectWatchlistGameweekFilterValue,
  ageRange: selectWatchlistAgeRange,
  u23Only: selectWatchlistU23Only,
  localCurrency: selectWatchlistCurrency,
  floorPriceFilterActivated: selectWatchlistFloorPriceFilterActivated,
  floorPriceRange: selectWatchlistFloorPriceRange,
  averagePriceFilterActivated: selectWatchlistAveragePriceFilterActivated,
  averagePriceRange: selectWatchlistAveragePriceRange,
  scoreFiltersL5: selectWatchlistScoreFiltersL5,
  scoreFiltersL15: selectWatchlistScoreFiltersL15,
  scoreFiltersL40: selectWatchlistScoreFiltersL40,
  hasLeagues: selectPlayersInWatchlistAllLeaguesEnabled,
  hasTeams: selectPlayersInWatchlistAllTeamsEnabled,
  leaguesLabel: selectPlayersInWatchlistLeaguesLabel,
  teamsLabel: selectPlayersInWatchlistTeamsLabel,
  gameweekLabel: selectWatchlistGameweekFilterLabel,
} = watchlistPlayersSheet.select;
export const selectPlayersInWatchlistTeamsSelected = watchlistPlayersSheet.select.chosen.teams;
export const { updateCurrency: updateWatchlistTemporaryCurrency } = watchlistPlayersSheet.change;
export const updatePlayersInWatchlistLeagues = (slug: string) => watchlistPlayersSheet.change.toggle('leagues', slug);
export const updatePlayersInWatchlistTeams = (slug: string) => watchlistPlayersSheet.change.toggle('teams', slug);
export const togglePlayersInWatchlistSelectAllLeagues = () => watchlistPlayersSheet.change.toggleAll('leagues');
export const togglePlayersInWatchlistSelectAllTeams = () => watchlistPlayersSheet.change.toggleAll('teams');

export const selectWatchlistScoreFiltersL5Enabled = (state: RootState) => selectWatchlistScoreFiltersL5(state).enabled;
export const selectWatchlistScoreFiltersL15Enabled = (state: RootState) =>
  selectWatchlistScoreFiltersL15(state).enabled;
export const selectWatchlistScoreFiltersL40Enabled = (state: RootState) =>
  selectWatchlistScoreFiltersL40(state).enabled;

export const selectPlayersInWatchlistTeams = (state: RootState) => getTeams(selectWatchlistPageWatchlistSport(state));
export const selectWatchlistSortOrderLabel = createSelector(
  [selectWatchlistSortOrder, selectLocale],
  (order) => getPlayersInWatchlistSortOrders().find(({ value }) => value === order)?.name ?? '',
);
export const selectPlayersInWatchlistActiveFilters = createSelector(
  [watchlistPlayers.selectFilters, selectWatchlistPageWatchlistSport],
  (filters, sport) => countActiveFilters(filters, sport, filters.playingStatus !== PlayingStatusOptions.All),
);
