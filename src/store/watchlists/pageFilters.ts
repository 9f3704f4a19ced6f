import { createSelector } from '@reduxjs/toolkit';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import { selectLocale } from '@/store/user/selectors';
import { watchlistPlayers } from './pagePlayers';
import { selectWatchlistPageWatchlistSport } from './pageSelectors';

/** For the filter sheet. */
export const watchlistPlayersSheet = gameFilters(watchlistPlayers, {
  selectSport: selectWatchlistPageWatchlistSport,
  prices: ['averagePriceRange', 'floorPriceRange'],
});
export const selectWatchlistSortOrderLabel = createSelector(
  [watchlistPlayersSheet.select.sortBy, selectLocale],
  (order) => getPlayersInWatchlistSortOrders().find(({ value }) => value === order)?.name ?? '',
);
export const selectPlayersInWatchlistActiveFilters = createSelector(
  [watchlistPlayers.selectFilters, selectWatchlistPageWatchlistSport],
  (filters, sport) => countActiveFilters(filters, sport, filters.playingStatus !== PlayingStatusOptions.All),
);
