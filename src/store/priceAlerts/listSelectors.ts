import { createSelector } from '@reduxjs/toolkit';
import { PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { UPPERCASE_SCARCITIES_FOR_LIST } from '@/constants/scarcities';
import { getCardEditionsValues, getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import { createListFilters } from '@/store/filters/listFilters';
import { getResultCount } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { priceAlertsList, selectPriceAlertsOrder } from './list';

// The user's list of price alerts and its filters.

export const selectPriceAlertsAreLoading = (state: RootState) => priceAlertsList.select(state).loading;
export const selectPriceAlertsAreRefreshing = (state: RootState) => priceAlertsList.select(state).isRefreshing;

/** Returns the alerts in the order of the list. Skips deleted alerts, whose ids the list may still contain. */
export const selectSortedPriceAlerts = createSelector(
  [selectPriceAlertsOrder, (state: RootState) => state.priceAlerts.entities],
  (ids, alerts) => ids.flatMap((id) => alerts[id] ?? []),
);

/** Selectors and operations for the filters in the bottom sheet. */
export const priceAlertFilters = createListFilters(priceAlertsList, { withClassicSeasons: true });
export const {
  type: selectPriceAlertsType,
  scarcities: selectPriceAlertsScarcities,
  sortOrder: selectPriceAlertsSortOrder,
  seasonsLabel: selectPriceAlertsSeasonsLabel,
  competitionsLabel: selectPriceAlertsEligibleCompetitionSubtitle,
  teamsLabel: selectPriceAlertsTeamsLabel,
} = priceAlertFilters.select;

/**
 * Ids of the alerts to show. The app itself filters by scarcity and type, so that these filters take effect
 * immediately. Alerts for several players are left out.
 */
export const selectFilteredPriceAlertsIds = createSelector(
  [selectSortedPriceAlerts, selectPriceAlertsScarcities, selectPriceAlertsType],
  (alerts, scarcities, type) =>
    alerts
      .filter(({ playerIds }) => playerIds.length === 1)
      .filter(({ scarcity }) => !scarcities.length || scarcities.includes(scarcity))
      .filter(({ listingType }) => type === PriceAlertTypesLocal.All || type === listingType)
      .map(({ alertConfigId }) => alertConfigId),
);
export const selectPriceAlertsNumber = (state: RootState) =>
  getResultCount(priceAlertsList.select(state), selectFilteredPriceAlertsIds(state).length);

export const selectPriceAlertsTypeLabel = createSelector(
  [selectPriceAlertsType, selectLocale],
  (type, locale) => getPriceAlertsTypes(locale).find(({ value }) => value === type)?.name ?? '',
);
const isPartialSelection = (selected: readonly unknown[], all: readonly unknown[]) =>
  selected.length > 0 && selected.length < all.length;
/**
 * Number of active filter groups. Selecting every option counts as no filter for scarcities and editions, but as a
 * filter for the other groups.
 */
export const selectPriceAlertsActiveFilters = createSelector([priceAlertsList.selectFilters], (filters) => {
  const activeFilters = [
    isPartialSelection(filters.scarcities, UPPERCASE_SCARCITIES_FOR_LIST),
    isPartialSelection(filters.cardEditions, getCardEditionsValues()),
    filters.seasons.length,
    filters.competitionsEligible.length,
    filters.teams.length,
    filters.positions.length,
    filters.playingStatuses.length,
  ];
  return activeFilters.filter(Boolean).length;
});
