import { createSelector } from '@reduxjs/toolkit';
import { PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { UPPERCASE_SCARCITIES_FOR_LIST } from '@/constants/scarcities';
import { getCardEditionsValues, getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import { gameFilters } from '@/store/filters/gameFilters';
import { countOf } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { priceAlertsList, selectPriceAlertsOrder } from './list';

// The manager's list of alerts, and its filters.

export const selectPriceAlertsAreLoading = (state: RootState) => priceAlertsList.select(state).loading;
export const selectPriceAlertsAreRefreshing = (state: RootState) => priceAlertsList.select(state).isRefreshing;

/** Alerts that are gone are left out. */
export const selectSortedPriceAlerts = createSelector(
  [selectPriceAlertsOrder, (state: RootState) => state.priceAlerts.entities],
  (ids, alerts) => ids.flatMap((id) => alerts[id] ?? []),
);

/** For the filter sheet. */
export const priceAlertsSheet = gameFilters(priceAlertsList, { withClassicSeasons: true });
export const {
  type: selectPriceAlertsType,
  scarcities: selectPriceAlertsScarcities,
  sortOrder: selectPriceAlertsSortOrder,
  seasonsLabel: selectPriceAlertsSeasonsLabel,
  competitionsLabel: selectPriceAlertsEligibleCompetitionSubtitle,
  teamsLabel: selectPriceAlertsTeamsLabel,
} = priceAlertsSheet.select;

/** The server knows the other filters; these two take effect at once. What watches several players has no card. */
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
  countOf(priceAlertsList.select(state), selectFilteredPriceAlertsIds(state).length);

export const selectPriceAlertsTypeLabel = createSelector(
  [selectPriceAlertsType, selectLocale],
  (type, locale) => getPriceAlertsTypes(locale).find(({ value }) => value === type)?.name ?? '',
);
const isSome = (chosen: readonly unknown[], all: readonly unknown[]) => chosen.length > 0 && chosen.length < all.length;
/** How many groups of filters narrow the list. All clubs, seasons or competitions count like some of them. */
export const selectPriceAlertsActiveFilters = createSelector([priceAlertsList.selectFilters], (filters) => {
  const counts = [
    isSome(filters.scarcities, UPPERCASE_SCARCITIES_FOR_LIST),
    isSome(filters.cardEditions, getCardEditionsValues()),
    filters.seasons.length,
    filters.competitionsEligible.length,
    filters.teams.length,
    filters.positions.length,
    filters.playingStatuses.length,
  ];
  return counts.filter(Boolean).length;
});
