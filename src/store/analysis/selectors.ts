import { createSelector } from '@reduxjs/toolkit';
import { DEFAULT_PICK_SCORES_FILTERS } from '@/constants/analysis';
import type { FootballPositions } from '@/constants/positions';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { translate, type TextKey } from '@/i18n/translate';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { upperFirst } from '@/utils/upperFirst';

export const selectMatchupsFilters = (state: RootState) => state.matchupsPref.filters;
export const selectMatchupsIsLoading = (state: RootState) => state.matchupsPref.isLoading;
export const selectMatchupsSortOrder = (state: RootState) => state.matchupsPref.sortOrder;
export const selectMatchupsPositionsFilters = (state: RootState) => selectMatchupsFilters(state).footballPositions;
export const selectMatchupSelectedTab = (state: RootState) => state.matchupsPref.selectedTab;
export const selectMatchupSelectedEligibleCompetitions = (state: RootState) =>
  state.matchupsPref.selectedEligibleCompetitions;
/** The row for all competitions then takes them away. */
export const selectMatchupAllEligibleCompetitionsEnabled = (state: RootState) =>
  selectMatchupSelectedEligibleCompetitions(state).length > 0;

// The label for all competitions is a text, so that it follows the language.
export const selectMatchupSelectedEligibleCompetitionName = createSelector(
  [selectMatchupSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

export const selectPickScoresFilters = (state: RootState) => state.pickScorePref.filters;
export const selectPickScoresPreferences = (state: RootState) => state.pickScorePref.preferences;
export const selectPickScorePlayersDisplayed = (state: RootState) => state.pickScorePref.playersDisplayed;
export const selectPickScoresPositionsFilters = (state: RootState) => selectPickScoresFilters(state).footballPositions;
export const selectPickScorePlayerStatus = (state: RootState) => selectPickScoresFilters(state).playerStatus;
export const selectPickScoresPricesFilter = (state: RootState) => selectPickScoresPreferences(state).priceDisplayed;
export const selectPickScoresScarcitiesFilters = (state: RootState) => selectPickScoresPreferences(state).scarcities;
export const selectPickScoresCurrencyFilter = (state: RootState) => selectPickScoresPreferences(state).localCurrency;
export const selectPickScoresCardSeasonFilter = (state: RootState) => selectPickScoresPreferences(state).cardSeasonType;
export const selectPickScoresLoading = (state: RootState) => state.pickScorePref.isLoading;
export const selectPickScoreSelectedEligibleCompetitions = (state: RootState) =>
  state.pickScorePref.selectedEligibleCompetition;
export const selectPickScoreAllEligibleCompetitionsEnabled = (state: RootState) =>
  selectPickScoreSelectedEligibleCompetitions(state).length > 0;
export const selectPickScoreSelectedEligibleCompetitionName = createSelector(
  [selectPickScoreSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

const shortNameOf = (position: FootballPositions): TextKey =>
  `playerPositionsShort.${position.toLowerCase() as Lowercase<FootballPositions>}`;
/** "GK, FOR" */
export const selectPickScoreSelectedPositionsLabel = createSelector(
  [selectPickScoresPositionsFilters, selectLocale],
  (positions, locale) =>
    positions.length
      ? positions.map((position) => translate(shortNameOf(position), {}, locale).toUpperCase()).join(', ')
      : upperFirst(translate('playerPositions.all', {}, locale)),
);

/** Only the cost and the positions count. */
export const countNbrFilters = createSelector([selectPickScoresFilters], ({ costRange, footballPositions }) => {
  const [from, to] = DEFAULT_PICK_SCORES_FILTERS.costRange;
  return Number(costRange[0] !== from || costRange[1] !== to) + Number(footballPositions.length > 0);
});
