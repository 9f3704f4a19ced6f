import { createSelector } from '@reduxjs/toolkit';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { PLAYER_PRICE_SWITCHES } from '@/store/filters/defaults';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import { selectLocale } from '@/store/user/selectors';
import { oncePerKey } from '@/utils/oncePerKey';
import { watchlistPlayers } from './pagePlayers';

/** What the filter sheet of a watchlist page shows and changes. */
export const watchlistPlayersSheet = oncePerKey((routeId) => {
  const list = watchlistPlayers.of(routeId);
  return {
    ...gameFilters(list, { prices: PLAYER_PRICE_SWITCHES }),
    list,
    selectActiveFilters: createSelector([list.selectInForce, list.selectSport], (filters, sport) =>
      countActiveFilters(filters, sport, filters.playingStatus !== PlayingStatusOptions.All),
    ),
    // The function takes the language from the app.
    selectOrderLabel: createSelector(
      [list.selectFilters, selectLocale],
      ({ sortBy }) => getPlayersInWatchlistSortOrders().find(({ value }) => value === sortBy)?.name ?? '',
    ),
  };
});
