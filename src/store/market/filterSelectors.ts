import { createSelector } from '@reduxjs/toolkit';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import {
  getSelectedGameweekLabel,
  getSelectedLeaguesLabelFromStore,
  getSelectedTeamsLabel,
  getSelectedWatchlistsLabel,
} from '@/i18n/filterLabels';
import type { MarketFiltersRecord } from '@/records/market';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import {
  getFormattedEligibleCompetitions,
  selectAllEligibleCompetitions,
  selectLeaguesBySport,
} from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import {
  selectFollowedWatchlistsIds,
  selectOwnedWatchlistsIds,
  selectSortedFollowedWatchlists,
  selectSortedOwnedWatchlists,
} from '@/store/watchlists/tabSelectors';
import { getTeams } from '@/utils/teams';
import { getSportFields } from './sportFields';

type FieldSelectors<Filters> = { [Field in keyof Filters]: (state: RootState) => Filters[Field] };

/** A selector for each filter of a list. */
export const getFieldSelectors = <Filters extends object>(
  selectFilters: (state: RootState) => Filters,
  defaults: Filters,
) => {
  const names = Object.keys(defaults) as (keyof Filters)[];
  const selectors = names.map((name) => [name, (state: RootState) => selectFilters(state)[name]]);
  return Object.fromEntries(selectors) as FieldSelectors<Filters>;
};

const hasAny = (select: (state: RootState) => readonly unknown[]) => (state: RootState) => select(state).length > 0;

/** The filters of a list, one by one, and what they come to: what is chosen, and its names in one line. */
export const getFilterSelectors = <Filters extends MarketFiltersRecord>(
  selectFilters: (state: RootState) => Filters,
  defaults: Filters,
) => {
  const fields = getFieldSelectors(selectFilters, defaults);
  const { sport, leagues, competitionsEligible, gameweekFilterValue, watchlists }: FieldSelectors<MarketFiltersRecord> =
    fields;

  const teams = (state: RootState): string[] => {
    const filters = selectFilters(state);
    return filters[getSportFields(filters.sport).teams];
  };
  const leaguesOfSport = (state: RootState) => selectLeaguesBySport(state, sport(state))?.leagues;
  const competitions = createSelector([selectAllEligibleCompetitions, sport], (all, chosen) =>
    getFormattedEligibleCompetitions(all.filter((competition) => competition.sport === chosen)),
  );
  const knownWatchlists = createSelector(
    [watchlists, selectSortedOwnedWatchlists, selectSortedFollowedWatchlists],
    (ids, ...lists) => {
      const known = new Map(lists.flat().map((watchlist) => [watchlist.id, watchlist]));
      return ids.flatMap((id) => known.get(id) ?? []);
    },
  );
  const hasWatchlistOf = (selectIds: (state: RootState) => readonly string[]) => (state: RootState) =>
    watchlists(state).some((id) => selectIds(state).includes(id));
  return {
    ...fields,
    teams,
    competitions,
    leaguesOfSport,
    hasTeams: hasAny(teams),
    hasLeagues: hasAny(leagues),
    hasCompetitions: hasAny(competitionsEligible),
    hasOwnedWatchlists: hasWatchlistOf(selectOwnedWatchlistsIds),
    hasFollowedWatchlists: hasWatchlistOf(selectFollowedWatchlistsIds),

    // Their functions take the language from the app.
    teamsLabel: createSelector(
      [teams, (state: RootState) => getTeams(sport(state)), selectLocale],
      getSelectedTeamsLabel,
    ),
    /** While the leagues are not known, any choice of them reads as all. */
    leaguesLabel: createSelector([leaguesOfSport, leagues, selectLocale], (known, chosen) =>
      getSelectedLeaguesLabelFromStore(known, known ? chosen : []),
    ),
    competitionsLabel: createSelector(
      [competitionsEligible, competitions, selectLocale],
      getSelectedEligibleCompetitionsLabel,
    ),
    gameweekLabel: createSelector(
      [selectNextFootballGameweeks, gameweekFilterValue, selectLocale],
      getSelectedGameweekLabel,
    ),
    watchlistsLabel: createSelector([knownWatchlists, selectLocale], getSelectedWatchlistsLabel),
  };
};
export type FilterSelectors = ReturnType<typeof getFilterSelectors<MarketFiltersRecord>>;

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
