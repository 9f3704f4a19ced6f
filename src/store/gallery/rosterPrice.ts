import { createSelector } from '@reduxjs/toolkit';
import { POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { Currencies } from '@/constants/currencies';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';
import { RoasterPriceListSortId } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { getRoasterPriceCardSortList } from '@/i18n/galleryOptions';
import type { RosterPriceFiltersRecord, RosterPriceRecord } from '@/records/gallery';
import { gameFilters } from '@/store/filters/gameFilters';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { asList } from '@/utils/asList';
import { entriesWith } from '@/utils/entriesWith';
import { oncePerKey } from '@/utils/oncePerKey';
import { getSportFields } from '@/utils/sportFields';
import * as types from './operationTypes';
import { selectorsById } from './selectorsById';

export const DEFAULT_ROSTER_PRICE_CARDS_FILTERS: RosterPriceFiltersRecord = {
  sport: Sports.VexaloFootball,
  order: RoasterPriceListSortId.HIGHEST_TO_LOWEST,
  scarcities: [],
  footballPositions: [],
  basketballPositions: [], // nothing sets them
  baseballPositions: [],
  leagues: [],
  graphType: 'scarcity',
  graphScarcity: 'all',
  graphSports: Sports.VexaloFootball,
};

const CRITERIA: Record<RoasterPriceListSortId, [criteria: string, order: 'asc' | 'desc']> = {
  HIGHEST_TO_LOWEST: ['price', 'desc'],
  LOWEST_TO_HIGHEST: ['price', 'asc'],
  HIGHEST_TO_LOWEST_YESTERDAY_VARIATION: ['yesterday_variation', 'desc'],
  LOWEST_TO_HIGHEST_YESTERDAY_VARIATION: ['yesterday_variation', 'asc'],
  HIGHEST_TO_LOWEST_WEEK_VARIATION: ['last_week_variation', 'desc'],
  LOWEST_TO_HIGHEST_WEEK_VARIATION: ['last_week_variation', 'asc'],
};

/** In which the prices of the cards and their graph are shown. */
export const selectRoasterPriceCurrencyFilters = (state: RootState, id: string): Currencies =>
  state.gallery.entities[id]?.roasterPriceCurrencyFilters ?? selectMainCurrency(state);

export const getAskedFilters = (filters: RosterPriceFiltersRecord) => ({
  league: filters.leagues,
  position: filters[getSportFields(filters.sport).positions],
  scarcity: filters.scarcities,
  sport: filters.sport,
});

const getRoasterPriceBody = (filters: RosterPriceFiltersRecord, currency: Currencies, manager: string) => {
  const [criteria, order] = CRITERIA[filters.order];
  return { criteria, order, manager, currency, ...getAskedFilters(filters) };
};

/** The cards of a gallery by what they are worth. */
export const rosterPrice: FilteredList<RosterPriceFiltersRecord, RosterPriceRecord, types.Asked> = filteredList({
  name: 'rosterPrice',
  kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.rosterPrice },
  filters: DEFAULT_ROSTER_PRICE_CARDS_FILTERS,
  shownFor: { basketballPositions: [] },
  first: types.getGalleryRoasterPrice,
  next: types.loadMoreRoasterPrice,
  again: types.refetchRoasterPrice,
  pageSize: GALLERY_CARDS_BATCH_SIZE,
  emptiedByFailure: true,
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
  answer: (cards: RosterPriceRecord[]) => ({ cards: entriesWith(asList(cards), 'card') }),
  rows: ({ cards }) => cards,
  idOf: ({ card }) => card.TokenId,
});
export const {
  loadFirst: getGalleryRoasterPrice,
  loadNext: loadMoreRoasterPrice,
  loadAgain: refetchRoasterPrice,
} = rosterPrice;

const countFilters = (filters: RosterPriceFiltersRecord) => {
  const { league, position, scarcity, sport } = getAskedFilters(filters);
  return [sport !== Sports.All, scarcity.length, position.length, league.length].filter(Boolean).length;
};

/** By which also the total is asked for. */
export const selectRoasterPriceFiltersInForce = createSelector(
  [(state: RootState, id: string) => rosterPrice.of(id).selectInForce(state)],
  getAskedFilters,
);

export const rosterPriceSheet = oncePerKey((id) => {
  const list = rosterPrice.of(id);
  return {
    ...gameFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectInForce], countFilters),
    // The function takes the language from the app.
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
} = selectorsById(rosterPrice, rosterPriceSheet);
