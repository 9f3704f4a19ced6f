import { createSelector } from '@reduxjs/toolkit';
import { PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { UPPERCASE_SCARCITIES_FOR_LIST } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getSelectedSeasonsLabel, getSelectedTeamsLabel } from '@/i18n/filterLabels';
import { getCardEditionsValues, getPriceAlertsTypes } from '@/i18n/priceAlertOptions';
import type { PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import { selectAllFootballEligibleCompetitions, selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getTeams } from '@/utils/teams';

// The manager's list of alerts, and its filters.

export const selectPriceAlertsAreLoading = (state: RootState) => state.notifications.priceAlertsAreLoading;
export const selectPriceAlertsAreRefreshing = (state: RootState) => state.notifications.priceAlertsAreRefreshing;
export const selectPriceAlertsFilters = (state: RootState) => state.notifications.priceAlertsFilters;
export const selectPriceAlertsOrder = (state: RootState) => state.notifications.priceAlertsOrder;

/** Alerts that are gone are left out. */
export const selectSortedPriceAlerts = createSelector(
  [selectPriceAlertsOrder, (state: RootState) => state.priceAlerts.entities],
  (ids, alerts) => ids.flatMap((id) => alerts[id] ?? []),
);
const selectChosen =
  <Field extends keyof PriceAlertsFiltersRecord>(field: Field) =>
  (state: RootState) =>
    selectPriceAlertsFilters(state)[field];
export const selectPriceAlertsType = selectChosen('type');
export const selectPriceAlertsScarcities = selectChosen('scarcities');
export const selectPriceAlertsSortOrder = selectChosen('sortOrder');
export const selectPriceAlertsSeasons = selectChosen('seasons');
export const selectPriceAlertsCompetitionsEligible = selectChosen('competitionsEligible');
export const selectPriceAlertsTeams = selectChosen('teams');

/** The server knows the other filters; these two take effect at once. */
export const selectFilteredPriceAlertsIds = createSelector(
  [selectSortedPriceAlerts, selectPriceAlertsScarcities, selectPriceAlertsType],
  (alerts, scarcities, type) =>
    alerts
      .filter(({ scarcity }) => !scarcities.length || scarcities.includes(scarcity))
      .filter(({ listingType }) => type === PriceAlertTypesLocal.All || type === listingType)
      .map(({ alertConfigId }) => alertConfigId),
);
export const selectPriceAlertsNumber = (state: RootState) => selectFilteredPriceAlertsIds(state).length;

// Whether the row above the choices clears them all, or chooses them.
export const selectAllPriceAlertsSeasonsEnabled = (state: RootState) => selectPriceAlertsSeasons(state).length > 0;
export const selectPriceAlertsAllEligibleCompetitionsEnabled = (state: RootState) =>
  selectPriceAlertsCompetitionsEligible(state).length > 0;
export const selectPriceAlertsAllTeamsEnabled = (state: RootState) => selectPriceAlertsTeams(state).length > 0;

// Texts are written anew when the language changes.
export const selectPriceAlertsTypeLabel = createSelector(
  [selectPriceAlertsType, selectLocale],
  (type, locale) => getPriceAlertsTypes(locale).find(({ value }) => value === type)?.name ?? '',
);
export const selectPriceAlertsSeasonsLabel = createSelector(
  [selectPriceAlertsSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  (seasons, items) => getSelectedSeasonsLabel(seasons, items),
);
export const selectPriceAlertsEligibleCompetitionSubtitle = createSelector(
  [selectPriceAlertsCompetitionsEligible, selectAllFootballEligibleCompetitions, selectLocale],
  (competitions, options) => getSelectedEligibleCompetitionsLabel(competitions, options),
);
export const selectPriceAlertsTeamsLabel = createSelector([selectPriceAlertsTeams, selectLocale], (teams) =>
  getSelectedTeamsLabel(teams, getTeams(Sports.VexaloFootball)),
);

const isSome = (chosen: readonly unknown[], all: readonly unknown[]) => chosen.length > 0 && chosen.length < all.length;
/** How many groups of filters narrow the list. All clubs, seasons or competitions count like some of them. */
export const selectPriceAlertsActiveFilters = createSelector([selectPriceAlertsFilters], (filters) => {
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
