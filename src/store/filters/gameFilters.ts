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
  selectLeagueItems,
  selectLeaguesBySport,
} from '@/store/leagues/selectors';
import type { ListHandle } from '@/store/lists/listHandle';
import type { PlainOperation, RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { missRates } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import {
  selectFollowedWatchlistsIds,
  selectOfferedWatchlists,
  selectOwnedWatchlistsIds,
} from '@/store/watchlists/tabSelectors';
import { getConvertedPriceRange } from '@/utils/prices';
import { getSportFields } from '@/utils/sportFields';
import { getTeams } from '@/utils/teams';
import { getDefaultPrices } from './defaults';
import { isShownFor } from './filtersInForce';

/**
 * By what lists of players and cards are filtered. Each list has some of it, under these names. What a sport has for
 * itself stands in its own field: choosing another sport leaves it as it is.
 */
type Filters = Partial<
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

type FieldSelectors<Own> = { [Field in keyof Own]: (state: RootState) => Own[Field] };
const getFieldSelectors = <Own extends object>(selectFilters: (state: RootState) => Own, defaults: Own) => {
  const names = Object.keys(defaults) as (keyof Own)[];
  const selectors = names.map((name) => [name, (state: RootState) => selectFilters(state)[name]]);
  return Object.fromEntries(selectors) as FieldSelectors<Own>;
};

const NONE: string[] = [];
const OWNERS = { owned: selectOwnedWatchlistsIds, followed: selectFollowedWatchlistsIds };

/** The filters that hold ids or slugs of what there is to choose from. */
type Choice = 'leagues' | 'teams' | 'competitions' | 'seasons' | 'watchlists';
/** Of all that the others offer, one press chooses all. */
type WholeChoice = Exclude<Choice, 'watchlists'>;

/** What a list gives for its filter sheet. */
export type FilterHandle<Own> = Pick<
  ListHandle<Own>,
  | 'defaults'
  | 'selectFilters'
  | 'selectSport'
  | 'selectInForce'
  | 'shownFor'
  | 'set'
  | 'change'
  | 'toggle'
  | 'toggleAll'
>;

interface Options<Own> {
  /** In-season and classic cards can be chosen like a season. */
  withClassicSeasons?: boolean;
  /** Which filters are prices, each with its switch: another currency converts them. */
  prices?: { [Field in keyof Own as Own[Field] extends PriceRange ? Field : never]?: keyof Own };
}

/**
 * What the game offers to filter a list by, for its filter sheet: the filters one by one, what is chosen and its names in
 * one line, and what a press does.
 */
export const gameFilters = <Own extends object>(
  list: FilterHandle<Own>,
  { withClassicSeasons = false, prices = {} }: Options<Own> = {},
) => {
  const { defaults, selectFilters, selectSport: sport, selectInForce } = list;
  const filtersIn = (state: RootState) => selectInForce(state) as Filters;
  const fieldOf = (choice: Choice, state: RootState): keyof Filters => {
    if (choice === 'competitions') return 'competitionsEligible';
    if (choice === 'teams') return 'teams' in defaults ? 'teams' : getSportFields(sport(state)).teams;
    return choice === 'watchlists' && 'watchlistsIds' in defaults ? 'watchlistsIds' : choice;
  };
  const chosen = (choice: Choice) => (state: RootState) =>
    (filtersIn(state)[fieldOf(choice, state)] as string[] | undefined) ?? NONE;
  const hasAny = (choice: Choice) => (state: RootState) => chosen(choice)(state).length > 0;
  const hasWatchlistOf = (owner: keyof typeof OWNERS) => (state: RootState) =>
    chosen('watchlists')(state).some((id) => OWNERS[owner](state).includes(id));

  const gameweek = (state: RootState) => filtersIn(state).gameweekFilterValue ?? PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE;
  const teamsOfSport = (state: RootState) => getTeams(sport(state));
  const leaguesOfSport = (state: RootState) => selectLeaguesBySport(state, sport(state))?.leagues;
  const competitions = createSelector([selectAllEligibleCompetitions, sport], (all, asked) =>
    getFormattedEligibleCompetitions(all.filter((competition) => competition.sport === asked)),
  );
  const knownWatchlists = createSelector([chosen('watchlists'), selectOfferedWatchlists], (ids, offered) =>
    ids.flatMap((id) => offered?.find((watchlist) => watchlist.id === id) ?? []),
  );
  const all: Record<WholeChoice, (state: RootState) => string[]> = {
    leagues: (state) => selectLeagueItems(state, sport(state)).map(({ slug }) => slug),
    teams: (state) => teamsOfSport(state).map(({ value }) => value),
    competitions: (state) => competitions(state).map(({ value }) => value),
    seasons: withClassicSeasons ? selectAllFootballSeasonsValuesWithClassic : selectAllFootballSeasonsValues,
  };
  const nameOf = (choice: Choice, state: RootState) => fieldOf(choice, state) as never;
  return {
    select: {
      ...getFieldSelectors(selectInForce, defaults),
      sport,
      /** Whether the sheet shows a filter, as long as the sport is chosen. */
      isShown: (filter: string) => (state: RootState) =>
        isShownFor(filter === 'teams' ? fieldOf('teams', state) : filter, sport(state), list.shownFor),
      /** What is chosen, whatever the filter that holds it is called. */
      chosen: {
        leagues: chosen('leagues'),
        teams: chosen('teams'),
        competitions: chosen('competitions'),
        seasons: chosen('seasons'),
        watchlists: chosen('watchlists'),
      },
      gameweek,
      competitions,
      leaguesOfSport,
      seasonsOffered: all.seasons,
      hasTeams: hasAny('teams'),
      hasLeagues: hasAny('leagues'),
      hasCompetitions: hasAny('competitions'),
      hasSeasons: hasAny('seasons'),
      hasOwnedWatchlists: hasWatchlistOf('owned'),
      hasFollowedWatchlists: hasWatchlistOf('followed'),

      // Their functions take the language from the app.
      teamsLabel: createSelector([chosen('teams'), teamsOfSport, selectLocale], getSelectedTeamsLabel),
      /** While the leagues are not known, any choice of them reads as all. */
      leaguesLabel: createSelector([leaguesOfSport, chosen('leagues'), selectLocale], (known, values) =>
        getSelectedLeaguesLabelFromStore(known, known ? values : []),
      ),
      competitionsLabel: createSelector(
        [chosen('competitions'), competitions, selectLocale],
        getSelectedEligibleCompetitionsLabel,
      ),
      seasonsLabel: createSelector(
        [chosen('seasons'), selectAllFootballSeasonsWithClassic, selectLocale],
        getSelectedSeasonsLabel,
      ),
      gameweekLabel: createSelector([selectNextFootballGameweeks, gameweek, selectLocale], getSelectedGameweekLabel),
      watchlistsLabel: createSelector([knownWatchlists, selectLocale], getSelectedWatchlistsLabel),
    },
    change: {
      update: list.change,
      /** Adds or removes one. */
      toggle:
        (choice: Choice, id: string): PlainOperation<unknown> =>
        (dispatch, getState) =>
          dispatch(list.toggle(nameOf(choice, getState()), id)),
      /** Clears a choice as soon as there is any, else chooses all. */
      toggleAll:
        (choice: WholeChoice): PlainOperation<unknown> =>
        (dispatch, getState) =>
          dispatch(list.toggleAll(nameOf(choice, getState()), all[choice](getState()))),
      /** Clears or chooses the manager's own watchlists, or those that he follows, and leaves the others. */
      toggleAllWatchlists:
        (owner: keyof typeof OWNERS): PlainOperation<unknown> =>
        (dispatch, getState) => {
          const state = getState();
          const name = nameOf('watchlists', state) as keyof Own;
          const offered = (selectOfferedWatchlists(state) ?? []).filter((one) => one.sport === sport(state));
          const ids = OWNERS[owner](state).filter((id) => offered.some((one) => one.id === id));
          const others = (selectFilters(state)[name] as string[]).filter((id) => !ids.includes(id));
          const watchlists = hasWatchlistOf(owner)(state) ? others : [...others, ...ids];
          return dispatch(list.change({ [name]: watchlists } as Partial<Own>));
        },
      /** Nothing is asked for: the same prices in another currency find the same. */
      updateCurrency:
        (localCurrency: Currencies): PlainOperation<void> =>
        (dispatch, getState) => {
          const filters = selectFilters(getState());
          const { localCurrency: before = localCurrency } = filters as Filters;
          const priceInfo = selectPriceInfo(getState());
          const converted = (Object.entries(prices) as [keyof Own, keyof Own][]).map(([field, toggle]) => {
            const range = getConvertedPriceRange(filters[field] as PriceRange, localCurrency, before, priceInfo);
            return [field, range ?? (filters[toggle] ? undefined : getDefaultPrices(localCurrency))];
          });
          if (converted.every(([, range]) => range))
            dispatch(list.set({ ...Object.fromEntries(converted), localCurrency } as Partial<Own>));
          else dispatch(missRates());
        },
    },
  };
};

/** The filters of a list, for the fields of a filter sheet. Each field says which it needs. */
export type GameFilters<Own extends object = object> = ReturnType<typeof gameFilters<Own>>;

/** Price ranges count by their switches, and what a sport has for itself while it is chosen. */
const COUNTS_OTHERWISE = /Range$|^(football|basketball|baseball)/;
const isOn = ([name, value]: [string, unknown]) =>
  Array.isArray(value)
    ? value.length > 0 && !COUNTS_OTHERWISE.test(name)
    : value === true || !!(value as ScoreFilterRecord | null)?.enabled;

/**
 * How many filters are on: lists that hold anything, switches, and scores that are enabled. A filter of another kind is
 * given with it, such as the playing status.
 */
export const countActiveFilters = (filters: object, sport: Sports, ...more: boolean[]) => {
  const {
    u23Only = false,
    ageRange: [min, max] = [MIN_FOOTBALL_AGE_SELECTABLE, MAX_AGE_SELECTABLE],
    gameweekFilterValue = PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    ...rest
  }: Filters & { u23Only?: boolean; ageRange?: [number, number] } = filters;
  const { positions, teams } = getSportFields(sport);
  return [
    ...Object.entries(rest).map(isOn),
    !!rest[positions]?.length,
    !!rest[teams]?.length,
    u23Only || min > MIN_FOOTBALL_AGE_SELECTABLE || max < MAX_AGE_SELECTABLE,
    gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    ...more,
  ].filter(Boolean).length;
};
