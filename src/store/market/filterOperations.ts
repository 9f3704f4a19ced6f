import type { UnknownAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import type { Sports } from '@/constants/sports';
import {
  selectAllEligibleCompetitions,
  selectAllFootballSeasonsValues,
  selectLeagueItems,
} from '@/store/leagues/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getConvertedPriceRange } from '@/utils/prices';
import { getTeams } from '@/utils/teams';
import { getDefaultPrices } from './defaultFilters';
import type { MarketFiltersRecord, OffersFiltersRecord, PriceRange } from './records';
import { getSportFields } from './sportFields';

/** Some lists have filters of their own. */
type Filters = MarketFiltersRecord & Partial<OffersFiltersRecord>;

interface Choice {
  /** Where the chosen ids are kept. */
  getField: (
    sport: Sports,
  ) => 'leagues' | 'competitionsEligible' | 'seasons' | ReturnType<typeof getSportFields>['teams'];
  /** What there is to choose from. */
  getAll: (state: RootState, sport: Sports) => readonly string[];
}
const CHOICES = {
  leagues: {
    getField: () => 'leagues',
    getAll: (state, sport) => selectLeagueItems(state, sport).map(({ slug }) => slug),
  },
  teams: {
    getField: (sport) => getSportFields(sport).teams,
    getAll: (_, sport) => getTeams(sport).map(({ value }) => value),
  },
  competitions: {
    getField: () => 'competitionsEligible',
    getAll: (state, sport) =>
      selectAllEligibleCompetitions(state).flatMap((one) => (one.sport === sport ? one.id : [])),
  },
  seasons: { getField: () => 'seasons', getAll: selectAllFootballSeasonsValues },
} satisfies Record<string, Choice>;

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
    (
      { getField, getAll }: Choice,
      getChosen: (chosen: string[], getAll: () => string[]) => string[],
    ): PlainOperation<void> =>
    (dispatch, getState) => {
      const { filters } = select(getState());
      const field = getField(filters.sport);
      dispatch(update({ [field]: getChosen(filters[field] ?? [], () => [...getAll(getState(), filters.sport)]) }));
    };
  return {
    update,
    /** Adds or removes one. */
    toggle: (name: keyof typeof CHOICES) => (id: string) =>
      choose(CHOICES[name], (chosen) => getNewValuesOnPressItem(chosen, id)),
    /** Clears a choice as soon as there is any, else chooses all. */
    toggleAll: (name: keyof typeof CHOICES) => () =>
      choose(CHOICES[name], (chosen, getAll) => (chosen.length ? [] : getAll())),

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
