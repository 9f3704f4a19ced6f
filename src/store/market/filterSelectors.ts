import { createSelector } from '@reduxjs/toolkit';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getSelectedGameweekLabel, getSelectedLeaguesLabelFromStore, getSelectedTeamsLabel } from '@/i18n/filterLabels';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import {
  getFormattedEligibleCompetitions,
  selectAllEligibleCompetitions,
  selectLeaguesBySport,
} from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getTeams } from '@/utils/teams';
import type { MarketFiltersRecord } from './records';
import { getSportFields } from './sportFields';

type FieldSelectors<Filters> = { [Field in keyof Filters]: (state: RootState) => Filters[Field] };

/** A selector for each filter of a list. */
export const getFieldSelectors = <Filters extends object>(
  selectFilters: (state: RootState) => Filters,
  defaults: Filters,
) => {
  const fields = Object.keys(defaults) as (keyof Filters)[];
  const selectors = fields.map((field) => [field, (state: RootState) => selectFilters(state)[field]]);
  return Object.fromEntries(selectors) as FieldSelectors<Filters>;
};

const hasAny = (select: (state: RootState) => readonly unknown[]) => (state: RootState) => select(state).length > 0;

/** What the filters of a list come to: the choices that its sport offers, and how a sheet sums up what is chosen. */
export const getChoiceSelectors = (
  selectFilters: (state: RootState) => MarketFiltersRecord,
  fields: FieldSelectors<MarketFiltersRecord>,
) => {
  const { sport, leagues, competitionsEligible } = fields;
  const isOn = (window: 'scoreFiltersL5' | 'scoreFiltersL15' | 'scoreFiltersL40') => (state: RootState) =>
    fields[window](state).enabled ?? false;
  const teamsSelected = (state: RootState) => {
    const filters = selectFilters(state);
    return filters[getSportFields(filters.sport).teams];
  };
  const allTeams = (state: RootState) => getTeams(sport(state));
  const allEligibleCompetitions = createSelector([selectAllEligibleCompetitions, sport], (all, chosen) =>
    getFormattedEligibleCompetitions(all.filter((competition) => competition.sport === chosen)),
  );
  const leaguesOfSport = (state: RootState) => selectLeaguesBySport(state, sport(state))?.leagues;
  // Labels follow the language, which their functions take from the app.
  return {
    teamsSelected,
    allTeams,
    allTeamsEnabled: hasAny(teamsSelected),
    teamsLabel: createSelector([teamsSelected, allTeams, selectLocale], getSelectedTeamsLabel),
    allLeaguesEnabled: hasAny(leagues),
    /** While the leagues are not known, any choice of them reads as all. */
    leaguesLabel: createSelector([leaguesOfSport, leagues, selectLocale], (known, chosen) =>
      getSelectedLeaguesLabelFromStore(known, known ? chosen : []),
    ),
    allEligibleCompetitions,
    allEligibleCompetitionsEnabled: hasAny(competitionsEligible),
    eligibleCompetitionsLabel: createSelector(
      [competitionsEligible, allEligibleCompetitions, selectLocale],
      getSelectedEligibleCompetitionsLabel,
    ),
    gameweekFilterLabel: createSelector(
      [selectNextFootballGameweeks, fields.gameweekFilterValue, selectLocale],
      getSelectedGameweekLabel,
    ),
    scoreFiltersL5Enabled: isOn('scoreFiltersL5'),
    scoreFiltersL15Enabled: isOn('scoreFiltersL15'),
    scoreFiltersL40Enabled: isOn('scoreFiltersL40'),
  };
};

const isNarrowed = ([min, max]: MarketFiltersRecord['ageRange']) =>
  min > MIN_FOOTBALL_AGE_SELECTABLE || max < MAX_AGE_SELECTABLE;

/** How many filters are on. Each list says for itself whether its playing status counts. */
export const countActiveFilters = (filters: MarketFiltersRecord, ...more: boolean[]) => {
  const { positions, teams } = getSportFields(filters.sport);
  return [
    filters.scarcities.length > 0,
    filters[positions].length > 0,
    filters.leagues.length > 0,
    filters[teams].length > 0,
    filters.currentPriceFilter,
    filters.bmpFilter,
    filters.averagePriceFilter,
    filters.underAverage,
    filters.underMp,
    filters.scoreFiltersL5.enabled,
    filters.scoreFiltersL15.enabled,
    filters.scoreFiltersL40.enabled,
    filters.u23Only || isNarrowed(filters.ageRange),
    filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    filters.watchlists.length > 0,
    filters.competitionsEligible.length > 0,
    ...more,
  ].filter(Boolean).length;
};

/** Whether filters have changed since a preset was applied, or else since the defaults. */
export const areModified = (filters: MarketFiltersRecord, applied: MarketFiltersRecord) =>
  JSON.stringify(filters) !== JSON.stringify(applied);

/** "500+" when there are more than the server counts. */
export const getResultsNumber = (total: number, hasTooMany: boolean) => (hasTooMany ? `${total}+` : total);
