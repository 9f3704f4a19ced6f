import { createSelector } from '@reduxjs/toolkit';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { PLAYER_PRICE_SWITCH_FIELDS } from '@/store/filters/defaults';
import { countActiveFilters, createListFilters } from '@/store/filters/listFilters';
import { selectLocale } from '@/store/user/selectors';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { watchlistPlayers } from './pagePlayers';

/** Returns the selectors and actions for the filter bottom sheet of a watchlist page. */
export const getWatchlistPlayersFilterSheet = memoizeByKey((routeId) => {
  const list = watchlistPlayers.of(routeId);
  return {
    ...createListFilters(list, { prices: PLAYER_PRICE_SWITCH_FIELDS }),
    list,
    selectActiveFilters: createSelector([list.selectEffectiveFilters, list.selectSport], (filters, sport) =>
      countActiveFilters(filters, sport, filters.playingStatus !== PlayingStatusOptions.All),
    ),
    // Depends on the locale, because the labels are in the app's current language.
    selectOrderLabel: createSelector(
      [list.selectFilters, selectLocale],
      ({ sortBy }) => getPlayersInWatchlistSortOrders().find(({ value }) => value === sortBy)?.name ?? '',
    ),
  };
});
