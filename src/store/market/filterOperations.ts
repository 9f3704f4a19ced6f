import type { UnknownAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import type { Sports } from '@/constants/sports';
import type { MarketFiltersRecord, OffersFiltersRecord, PriceRange } from '@/records/market';
import {
  selectAllEligibleCompetitions,
  selectAllFootballSeasonsValues,
  selectLeagueItems,
} from '@/store/leagues/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { selectFollowedWatchlistsIds, selectOwnedWatchlistsIds } from '@/store/watchlists/tabSelectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getConvertedPriceRange } from '@/utils/prices';
import { getTeams } from '@/utils/teams';
import { getDefaultPrices } from './defaultFilters';
import { getSportFields } from './sportFields';

/** Some lists have filters of their own. */
type Filters = MarketFiltersRecord & Partial<OffersFiltersRecord>;

type Ids = 'competitionsEligible' | 'leagues' | 'seasons' | ReturnType<typeof getSportFields>['teams'];
/** The filters that hold ids: in which field, and what there is to choose from. */
const CHOICES = {
  leagues: [() => 'leagues', (state, sport) => selectLeagueItems(state, sport).map(({ slug }) => slug)],
  teams: [(sport) => getSportFields(sport).teams, (_, sport) => getTeams(sport).map(({ value }) => value)],
  competitions: [
    () => 'competitionsEligible',
    (state, sport) => selectAllEligibleCompetitions(state).flatMap((one) => (one.sport === sport ? one.id : [])),
  ],
  seasons: [() => 'seasons', selectAllFootballSeasonsValues],
} satisfies Record<string, [field: (sport: Sports) => Ids, all: (state: RootState, sport: Sports) => string[]]>;
type Choice = keyof typeof CHOICES;

const WATCHLISTS = { owned: selectOwnedWatchlistsIds, followed: selectFollowedWatchlistsIds };

interface FilteredList {
  select: (state: RootState) => { filters: Filters; initialized: boolean };
  change: (changes: Partial<Filters>) => UnknownAction;
  reset: () => UnknownAction;
  setInitialized: (isInitialized: boolean) => UnknownAction;
  load: PlainOperation<void>;
  /** Loads once the filters have rested. */
  loadSoon: () => PlainOperation<void>;
}

/** What a manager can do to the filters of a list. */
export const getFilterOperations = ({ select, change, reset, setInitialized, load, loadSoon }: FilteredList) => {
  const update =
    (changes: Partial<Filters>): PlainOperation<void> =>
    (dispatch) => {
      dispatch(change(changes));
      dispatch(loadSoon());
    };
  const choose =
    (name: Choice, getChosen: (chosen: string[], getAll: () => string[]) => string[]): PlainOperation<void> =>
    (dispatch, getState) => {
      const { filters } = select(getState());
      const [getField, getAll] = CHOICES[name];
      const field = getField(filters.sport);
      dispatch(update({ [field]: getChosen(filters[field] ?? [], () => getAll(getState(), filters.sport)) }));
    };
  const chooseWatchlists =
    (getChosen: (chosen: string[], state: RootState) => string[]): PlainOperation<void> =>
    (dispatch, getState) =>
      dispatch(update({ watchlists: getChosen(select(getState()).filters.watchlists, getState()) }));
  return {
    update,
    /** Adds or removes one. */
    toggle: (name: Choice, id: string) => choose(name, (chosen) => getNewValuesOnPressItem(chosen, id)),
    /** Clears a choice as soon as there is any, else chooses all. */
    toggleAll: (name: Choice) => choose(name, (chosen, getAll) => (chosen.length ? [] : getAll())),
    toggleWatchlist: (id: string) => chooseWatchlists((chosen) => getNewValuesOnPressItem(chosen, id)),
    /** Clears or chooses the manager's own watchlists, or those that he follows, and leaves the others. */
    toggleAllWatchlists: (part: keyof typeof WATCHLISTS) =>
      chooseWatchlists((chosen, state) => {
        const ids = WATCHLISTS[part](state);
        if (!chosen.some((id) => ids.includes(id))) return [...new Set([...chosen, ...ids])];
        const known = Object.values(WATCHLISTS).flatMap((selectIds) => selectIds(state));
        return chosen.filter((id) => known.includes(id) && !ids.includes(id));
      }),

    /** Lets a list begin with what the manager usually looks at. */
    initialize: (): PlainOperation<void> => (dispatch, getState) => {
      const state = getState();
      if (select(state).initialized) return;
      const localCurrency = selectMainCurrency(state);
      const prices = getDefaultPrices(localCurrency);
      dispatch(
        change({
          averagePriceRange: prices,
          currentPriceRange: prices,
          bmpRange: prices,
          localCurrency,
          scarcities: [selectFavoriteScarcity(state)],
        }),
      );
      dispatch(setInitialized(true));
    },
    /** Nothing is asked for: the same prices in another currency find the same cards. */
    updateCurrency:
      (localCurrency: Currencies): PlainOperation<void> =>
      (dispatch, getState) => {
        const { filters } = select(getState());
        const priceInfo = selectPriceInfo(getState());
        const convert = (range: PriceRange) =>
          getConvertedPriceRange(range, localCurrency, filters.localCurrency, priceInfo);
        dispatch(
          change({
            averagePriceRange: convert(filters.averagePriceRange),
            bmpRange: convert(filters.bmpRange),
            currentPriceRange: convert(filters.currentPriceRange),
            localCurrency,
          }),
        );
      },
    reset: (): PlainOperation<void> => (dispatch) => {
      dispatch(reset());
      dispatch(load);
    },
  };
};
export type FilterOperations = ReturnType<typeof getFilterOperations>;
