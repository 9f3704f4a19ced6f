import { createSelector } from '@reduxjs/toolkit';
import { POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { Currencies } from '@/constants/currencies';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';
import { RoasterPriceListSortId } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { getRoasterPriceCardSortList } from '@/i18n/galleryOptions';
import type { RosterPriceFiltersRecord, RosterPriceRecord } from '@/records/gallery';
import { createListFilters } from '@/store/filters/listFilters';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { toArray } from '@/utils/toArray';
import { withFields } from '@/utils/withFields';
import { createGalleryListSelectors } from './createGalleryListSelectors';
import * as types from './operationTypes';

export const DEFAULT_ROSTER_PRICE_CARDS_FILTERS: RosterPriceFiltersRecord = {
  sport: Sports.VexaloFootball,
  order: RoasterPriceListSortId.HIGHEST_TO_LOWEST,
  scarcities: [],
  footballPositions: [],
  basketballPositions: [], // Always empty, because the filter sheet has no basketball positions.
  baseballPositions: [],
  leagues: [],
  graphType: 'scarcity',
  graphScarcity: 'all',
  graphSports: Sports.VexaloFootball,
};

const SORT_CRITERIA: Record<RoasterPriceListSortId, [criteria: string, order: 'asc' | 'desc']> = {
  HIGHEST_TO_LOWEST: ['price', 'desc'],
  LOWEST_TO_HIGHEST: ['price', 'asc'],
  HIGHEST_TO_LOWEST_YESTERDAY_VARIATION: ['yesterday_variation', 'desc'],
  LOWEST_TO_HIGHEST_YESTERDAY_VARIATION: ['yesterday_variation', 'asc'],
  HIGHEST_TO_LOWEST_WEEK_VARIATION: ['last_week_variation', 'desc'],
  LOWEST_TO_HIGHEST_WEEK_VARIATION: ['last_week_variation', 'asc'],
};

/** Currency for the card prices and the price graph. */
export const selectRoasterPriceCurrencyFilters = (state: RootState, id: string): Currencies =>
  state.gallery.entities[id]?.roasterPriceCurrencyFilters ?? selectMainCurrency(state);

export const toRequestFilters = (filters: RosterPriceFiltersRecord) => ({
  league: filters.leagues,
  position: filters[getSportFilterFields(filters.sport).positions],
  scarcity: filters.scarcities,
  sport: filters.sport,
});

const getRoasterPriceBody = (filters: RosterPriceFiltersRecord, currency: Currencies, managerSlug: string) => {
  const [criteria, order] = SORT_CRITERIA[filters.order];
  return { criteria, order, manager: managerSlug, currency, ...toRequestFilters(filters) };
};

/** Cards in a gallery with their prices. Each gallery has its own list. */
export const rosterPrices: FilteredList<RosterPriceFiltersRecord, RosterPriceRecord, types.GalleryListRequest> =
  createFilteredList({
    name: 'rosterPrice',
    kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.rosterPrice },
    filters: DEFAULT_ROSTER_PRICE_CARDS_FILTERS,
    shownFor: { basketballPositions: [] },
    first: types.getGalleryRoasterPrice,
    next: types.loadMoreRoasterPrice,
    again: types.refetchRoasterPrice,
    pageSize: GALLERY_CARDS_BATCH_SIZE,
    clearsOnFailure: true,
    request: (filters, state, { id }) => {
      const managerSlug = state.gallery.entities[id]?.managerSlug;
      return managerSlug
        ? {
            endpoint: POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT,
            method: RestMethods.Post,
            body: getRoasterPriceBody(filters, selectRoasterPriceCurrencyFilters(state, id), managerSlug),
          }
        : null;
    },
    isList: true,
    parseResponse: (cards: RosterPriceRecord[]) => ({ cards: withFields(toArray(cards), 'card') }),
    getRows: ({ cards }) => cards,
    getRowId: ({ card }) => card.TokenId,
  });
export const {
  loadFirst: getGalleryRoasterPrice,
  loadNext: loadMoreRoasterPrice,
  loadAgain: refetchRoasterPrice,
} = rosterPrices;

const countActiveRosterFilters = (filters: RosterPriceFiltersRecord) => {
  const { league, position, scarcity, sport } = toRequestFilters(filters);
  return [sport !== Sports.All, scarcity.length, position.length, league.length].filter(Boolean).length;
};

/** Filters for the request that returns the roster's total value. */
export const selectRoasterPriceRequestFilters = createSelector(
  [(state: RootState, id: string) => rosterPrices.of(id).selectEffectiveFilters(state)],
  toRequestFilters,
);

export const getRosterPriceFilterSheet = memoizeByKey((id) => {
  const list = rosterPrices.of(id);
  return {
    ...createListFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectEffectiveFilters], countActiveRosterFilters),
    // `selectLocale` makes the label update when the language changes.
    selectOrderLabel: createSelector(
      [list.selectFilters, selectLocale],
      ({ order }) => getRoasterPriceCardSortList().find(({ value }) => value === order)?.name ?? '',
    ),
  };
});

export const {
  selectLength: selectRoasterPriceResultsNumber,
  selectLoading: selectRoasterPriceLoading,
  selectFilters: selectRoasterPriceFilters,
  selectActiveFilters: selectRoasterPriceActiveFilters,
} = createGalleryListSelectors(rosterPrices, getRosterPriceFilterSheet);
