import { createSelector } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import {
  getSelectedGameweekLabel,
  getSelectedLeaguesLabelFromStore,
  getSelectedSeasonsLabel,
  getSelectedTeamsLabel,
  getSelectedWatchlistsLabel,
} from '@/i18n/filterLabels';
import type { PriceRange, ScoreFilterRecord } from '@/records/market';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import {
  getFormattedEligibleCompetitions,
  selectAllEligibleCompetitions,
  selectAllFootballSeasonsValues,
  selectAllFootballSeasonsValuesWithClassic,
  selectAllFootballSeasonsWithClassic,
  selectLeagues,
  selectLeaguesBySport,
} from '@/store/leagues/selectors';
import type { ListHandle } from '@/store/lists/listHandle';
import type { AppThunk, RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { reportMissingExchangeRates } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import {
  selectFollowedWatchlistsIds,
  selectWatchlistsForFilters,
  selectOwnedWatchlistsIds,
} from '@/store/watchlists/tabSelectors';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { getConvertedPriceRange } from '@/utils/prices';
import { getTeams } from '@/utils/teams';
import { getDefaultPrices } from './defaults';
import { isFilterShown } from './effectiveFilters';

/**
 * Filters of player and card lists. Each list has some of these fields. Some filters have a separate field for each
 * sport, so that they are kept when another sport is selected.
 */
type CommonFilters = Partial<
  Record<
    | 'competitionsEligible'
    | 'leagues'
    | 'scarcities'
    | 'seasons'
    | 'teams'
    | 'watchlists'
    | 'watchlistsIds'
    | `${'football' | 'basketball' | 'baseball'}${'Positions' | 'Teams'}`,
    string[]
  >
> & { sport?: Sports; gameweekFilterValue?: string; localCurrency?: Currencies };

type FieldSelectors<Filters> = { [Field in keyof Filters]: (state: RootState) => Filters[Field] };
const createFieldSelectors = <Filters extends object>(
  selectFilters: (state: RootState) => Filters,
  defaults: Filters,
) => {
  const names = Object.keys(defaults) as (keyof Filters)[];
  const selectors = names.map((name) => [name, (state: RootState) => selectFilters(state)[name]]);
  return Object.fromEntries(selectors) as FieldSelectors<Filters>;
};

const NONE: string[] = [];
const WATCHLIST_ID_SELECTORS = { owned: selectOwnedWatchlistsIds, followed: selectFollowedWatchlistsIds };

type MultiSelectFilter = 'leagues' | 'teams' | 'competitions' | 'seasons' | 'watchlists';
/** Filters whose options can all be selected with one tap. */
type SelectAllFilter = Exclude<MultiSelectFilter, 'watchlists'>;

/** The parts of a list handle that its filter sheet needs. */
export type FilterHandle<Filters> = Pick<
  ListHandle<Filters>,
  | 'defaults'
  | 'selectFilters'
  | 'selectSport'
  | 'selectEffectiveFilters'
  | 'shownFor'
  | 'set'
  | 'change'
  | 'toggle'
  | 'toggleAll'
>;

interface ListFiltersOptions<Filters> {
  /** Whether in-season and classic cards can be selected like a season. */
  withClassicSeasons?: boolean;
  /** Price range filters, each with the filter that enables it. They are converted when the currency changes. */
  prices?: { [Field in keyof Filters as Filters[Field] extends PriceRange ? Field : never]?: keyof Filters };
}

/**
 * Creates the selectors and actions of a list's filter sheet: the value of each filter, labels for the selected
 * options, and the changes that the user can make.
 */
export const createListFilters = <Filters extends object>(
  list: FilterHandle<Filters>,
  { withClassicSeasons = false, prices = {} }: ListFiltersOptions<Filters> = {},
) => {
  const { defaults, selectFilters, selectSport: sport, selectEffectiveFilters } = list;
  const getFilters = (state: RootState) => selectEffectiveFilters(state) as CommonFilters;
  const getField = (filter: MultiSelectFilter, state: RootState): keyof CommonFilters => {
    if (filter === 'competitions') return 'competitionsEligible';
    if (filter === 'teams') return 'teams' in defaults ? 'teams' : getSportFilterFields(sport(state)).teams;
    return filter === 'watchlists' && 'watchlistsIds' in defaults ? 'watchlistsIds' : filter;
  };
  const getValuesSelector = (filter: MultiSelectFilter) => (state: RootState) =>
    (getFilters(state)[getField(filter, state)] as string[] | undefined) ?? NONE;
  const hasValues = (filter: MultiSelectFilter) => (state: RootState) => getValuesSelector(filter)(state).length > 0;
  const hasSelectedWatchlists = (owner: keyof typeof WATCHLIST_ID_SELECTORS) => (state: RootState) =>
    getValuesSelector('watchlists')(state).some((id) => WATCHLIST_ID_SELECTORS[owner](state).includes(id));

  const selectGameweek = (state: RootState) =>
    getFilters(state).gameweekFilterValue ?? PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE;
  const selectTeamsOfSport = (state: RootState) => getTeams(sport(state));
  const selectLeaguesOfSport = (state: RootState) => selectLeaguesBySport(state, sport(state))?.leagues;
  const selectCompetitions = createSelector([selectAllEligibleCompetitions, sport], (allOptions, selectedSport) =>
    getFormattedEligibleCompetitions(allOptions.filter((competition) => competition.sport === selectedSport)),
  );
  const selectSelectedWatchlists = createSelector(
    [getValuesSelector('watchlists'), selectWatchlistsForFilters],
    (ids, availableWatchlists) =>
      ids.flatMap((id) => availableWatchlists?.find((watchlist) => watchlist.id === id) ?? []),
  );
  const allOptions: Record<SelectAllFilter, (state: RootState) => string[]> = {
    leagues: (state) => selectLeagues(state, sport(state)).map(({ slug }) => slug),
    teams: (state) => selectTeamsOfSport(state).map(({ value }) => value),
    competitions: (state) => selectCompetitions(state).map(({ value }) => value),
    seasons: withClassicSeasons ? selectAllFootballSeasonsValuesWithClassic : selectAllFootballSeasonsValues,
  };
  const getListField = (filter: MultiSelectFilter, state: RootState) => getField(filter, state) as never;
  return {
    select: {
      ...createFieldSelectors(selectEffectiveFilters, defaults),
      /** The filters as selected by the user. Use these to change a part of a filter, because other parts may be hidden. */
      filters: selectFilters,
      sport,
      /** Whether the sheet shows a filter for the selected sport. */
      isShown: (filter: string) => (state: RootState) =>
        isFilterShown(filter === 'teams' ? getField('teams', state) : filter, sport(state), list.shownFor),
      /** Selected values, regardless of the field in which the list stores them. */
      selectedValues: {
        leagues: getValuesSelector('leagues'),
        teams: getValuesSelector('teams'),
        competitions: getValuesSelector('competitions'),
        seasons: getValuesSelector('seasons'),
        watchlists: getValuesSelector('watchlists'),
      },
      gameweek: selectGameweek,
      competitions: selectCompetitions,
      leaguesOfSport: selectLeaguesOfSport,
      availableSeasons: allOptions.seasons,
      hasTeams: hasValues('teams'),
      hasLeagues: hasValues('leagues'),
      hasCompetitions: hasValues('competitions'),
      hasSeasons: hasValues('seasons'),
      hasOwnedWatchlists: hasSelectedWatchlists('owned'),
      hasFollowedWatchlists: hasSelectedWatchlists('followed'),

      // `selectLocale` makes the labels update when the language changes.
      teamsLabel: createSelector([getValuesSelector('teams'), selectTeamsOfSport, selectLocale], getSelectedTeamsLabel),
      /** Shows "All leagues" until the leagues are loaded. */
      leaguesLabel: createSelector(
        [selectLeaguesOfSport, getValuesSelector('leagues'), selectLocale],
        (leagues, values) => getSelectedLeaguesLabelFromStore(leagues, leagues ? values : []),
      ),
      competitionsLabel: createSelector(
        [getValuesSelector('competitions'), selectCompetitions, selectLocale],
        getSelectedEligibleCompetitionsLabel,
      ),
      seasonsLabel: createSelector(
        [getValuesSelector('seasons'), selectAllFootballSeasonsWithClassic, selectLocale],
        getSelectedSeasonsLabel,
      ),
      gameweekLabel: createSelector(
        [selectNextFootballGameweeks, selectGameweek, selectLocale],
        getSelectedGameweekLabel,
      ),
      watchlistsLabel: createSelector([selectSelectedWatchlists, selectLocale], getSelectedWatchlistsLabel),
    },
    change: {
      update: list.change,
      /** Adds or removes one value. */
      toggle:
        (filter: MultiSelectFilter, id: string): AppThunk<unknown> =>
        (dispatch, getState) =>
          dispatch(list.toggle(getListField(filter, getState()), id)),
      /** Clears the filter if anything is selected, otherwise selects all options. */
      toggleAll:
        (filter: SelectAllFilter): AppThunk<unknown> =>
        (dispatch, getState) =>
          dispatch(list.toggleAll(getListField(filter, getState()), allOptions[filter](getState()))),
      /**
       * Selects all owned or all followed watchlists of the selected sport, or deselects them if any of them is
       * selected. Other watchlists stay selected.
       */
      toggleAllWatchlists:
        (owner: keyof typeof WATCHLIST_ID_SELECTORS): AppThunk<unknown> =>
        (dispatch, getState) => {
          const state = getState();
          const name = getListField('watchlists', state) as keyof Filters;
          const availableWatchlists = (selectWatchlistsForFilters(state) ?? []).filter(
            (watchlist) => watchlist.sport === sport(state),
          );
          const ids = WATCHLIST_ID_SELECTORS[owner](state).filter((id) =>
            availableWatchlists.some((watchlist) => watchlist.id === id),
          );
          const others = (selectFilters(state)[name] as string[]).filter((id) => !ids.includes(id));
          const watchlists = hasSelectedWatchlists(owner)(state) ? others : [...others, ...ids];
          return dispatch(list.change({ [name]: watchlists } as Partial<Filters>));
        },
      /** Converts the price filters to another currency. They still match the same rows, so nothing is refetched. */
      updateCurrency:
        (localCurrency: Currencies): AppThunk<void> =>
        (dispatch, getState) => {
          const filters = selectFilters(getState());
          const { localCurrency: previousCurrency = localCurrency } = filters as CommonFilters;
          const priceInfo = selectPriceInfo(getState());
          const convertedRanges = (Object.entries(prices) as [keyof Filters, keyof Filters][]).map(
            ([field, switchField]) => {
              const range = getConvertedPriceRange(
                filters[field] as PriceRange,
                localCurrency,
                previousCurrency,
                priceInfo,
              );
              return [field, range ?? (filters[switchField] ? undefined : getDefaultPrices(localCurrency))];
            },
          );
          if (convertedRanges.every(([, range]) => range))
            dispatch(list.set({ ...Object.fromEntries(convertedRanges), localCurrency } as Partial<Filters>));
          else dispatch(reportMissingExchangeRates());
        },
    },
  };
};

/**
 * Selectors and actions of a list's filters, as used by the fields of a filter sheet. The type argument contains only
 * the filters that a field needs.
 */
export type ListFilters<Filters extends object = object> = ReturnType<typeof createListFilters<Filters>>;

/**
 * Matches the names of filters that need more than a non-empty value to count as active. Price ranges only count if
 * they are enabled, and sport-specific filters only if their sport is selected.
 */
const SEPARATELY_COUNTED_FILTERS = /Range$|^(football|basketball|baseball)/;
const isActive = ([name, value]: [string, unknown]) =>
  Array.isArray(value)
    ? value.length > 0 && !SEPARATELY_COUNTED_FILTERS.test(name)
    : value === true || !!(value as ScoreFilterRecord | null)?.enabled;

/**
 * Returns the number of active filters: non-empty lists, enabled switches and enabled score filters. For filters of
 * another kind, such as the playing status, pass whether they are active as `others`.
 */
export const countActiveFilters = (filters: object, sport: Sports, ...others: boolean[]) => {
  const {
    u23Only = false,
    ageRange: [min, max] = [MIN_FOOTBALL_AGE_SELECTABLE, MAX_AGE_SELECTABLE],
    gameweekFilterValue = PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    ...otherFilters
  }: CommonFilters & { u23Only?: boolean; ageRange?: [number, number] } = filters;
  const { positions, teams } = getSportFilterFields(sport);
  return [
    ...Object.entries(otherFilters).map(isActive),
    !!otherFilters[positions]?.length,
    !!otherFilters[teams]?.length,
    u23Only || min > MIN_FOOTBALL_AGE_SELECTABLE || max < MAX_AGE_SELECTABLE,
    gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    ...others,
  ].filter(Boolean).length;
};
