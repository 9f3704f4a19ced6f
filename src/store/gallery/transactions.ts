import { createSelector } from '@reduxjs/toolkit';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { GET_TRANSACTION_WITH_FILTERS_ENDPOINT } from '@/api/endpoints';
import { GALLERY_CARDS_BATCH_SIZE, TransactionDateTypeFilter } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { GalleryTransactionsRecord, TransactionFiltersRecord, TransactionRecord } from '@/records/gallery';
import { createListFilters } from '@/store/filters/listFilters';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { sortTransactionsByDate, getTransactionRecords } from '@/utils/transactions';
import { createGalleryListSelectors } from './createGalleryListSelectors';
import * as types from './operationTypes';

const ALL = 'all';
/** Returns an ISO timestamp without milliseconds. */
const toIsoTimestamp = (time: number | Date) => new Date(time).toISOString().replace(/\.\d+/, '');

/** Returns the default date range. It consists of full days, like the ranges that the user selects. */
export const getLastWeekRange = () => {
  const now = Date.now();
  return { start: toIsoTimestamp(startOfDay(subDays(now, 7))), end: toIsoTimestamp(endOfDay(now)) };
};
export const DEFAULT_TRANSACTION_CARDS_FILTERS: TransactionFiltersRecord = {
  sport: Sports.VexaloFootball,
  type: ALL,
  buyType: ALL,
  scarcities: [],
  footballPositions: [],
  basketballPositions: [],
  baseballPositions: [],
  leagues: [],
  dateType: TransactionDateTypeFilter.AllTime,
  dateRange: getLastWeekRange(),
};

const getDateRange = ({ dateType, dateRange }: TransactionFiltersRecord): [start: string, end: string] | undefined => {
  if (dateType === TransactionDateTypeFilter.Range) return [dateRange.start, dateRange.end];
  const now = Date.now();
  return dateType === TransactionDateTypeFilter.LastDay
    ? [toIsoTimestamp(now - ONE_DAY_AS_MS), toIsoTimestamp(now)]
    : undefined;
};

const ALL_SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
/** Returns the query string. A parameter is repeated for each of its values. */
const getTransactionsUrlParameters = (filters: TransactionFiltersRecord): string => {
  const { sport, type, buyType, scarcities, leagues } = filters;
  const dates = getDateRange(filters);
  const parameters: [name: string, values: readonly string[]][] = [
    ['type', [type]],
    ['buyType', [buyType]],
    ['position', filters[getSportFilterFields(sport).positions]],
    ['league', leagues],
    ['scarcity', scarcities],
    ['sports', sport === Sports.All ? ALL_SPORTS : [sport]],
    ['startDate', dates ? [dates[0]] : []],
    ['endDate', dates ? [dates[1]] : []],
  ];
  return parameters
    .flatMap(([name, values]) => values.map((value) => `${name}=${encodeURIComponent(value)}`))
    .join('&');
};

/** A manager's transactions, except for instant buys. */
export const transactions: FilteredList<TransactionFiltersRecord, TransactionRecord, types.GalleryListRequest> =
  createFilteredList({
    name: 'transactions',
    kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.transactions },
    filters: DEFAULT_TRANSACTION_CARDS_FILTERS,
    first: types.getTransactions,
    next: types.loadMoreTransactions,
    again: types.refetchTransactions,
    pageSize: GALLERY_CARDS_BATCH_SIZE,
    clearsOnFailure: true,
    request: (filters, state, { id }) => {
      const managerSlug = state.gallery.entities[id]?.managerSlug;
      const path = `${GET_TRANSACTION_WITH_FILTERS_ENDPOINT}/${encodeURIComponent(managerSlug ?? '')}`;
      return managerSlug ? { endpoint: `${path}?${getTransactionsUrlParameters(filters)}` } : null;
    },
    parseResponse: (body: GalleryTransactionsRecord) => ({ transactions: getTransactionRecords(body) }),
    getRows: (response) => response.transactions,
    getRowId: ({ kind, id }) => `${kind} ${id}`,
  });
export const {
  loadFirst: getTransactions,
  loadNext: loadMoreTransactions,
  loadAgain: refetchTransactions,
} = transactions;

const countActiveTransactionFilters = (filters: TransactionFiltersRecord) => {
  return [
    filters.sport !== Sports.All,
    filters[getSportFilterFields(filters.sport).positions].length > 0,
    filters.leagues.length > 0,
    filters.scarcities.length > 0,
    filters.type !== ALL,
    filters.buyType !== ALL,
    filters.dateType !== TransactionDateTypeFilter.AllTime,
  ].filter(Boolean).length;
};

/** Transactions sorted by date, because the server groups each page by kind. */
export const selectFilteredTransactionCards = createSelector(
  [(state: RootState, id: string) => transactions.of(id).select(state).rows],
  sortTransactionsByDate,
);

export const getTransactionsFilterSheet = memoizeByKey((id) => {
  const list = transactions.of(id);
  return {
    ...createListFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectEffectiveFilters], countActiveTransactionFilters),
  };
});

export const {
  selectLength: selectGalleryTransactionsResultsNumber,
  selectLoading: selectTransactionLoading,
  selectActiveFilters: selectTransactionsActiveFilters,
} = createGalleryListSelectors(transactions, getTransactionsFilterSheet);

/** Changes filters. The list is refetched once the user stops changing them. */
export const updateGalleryTransactionsFilters = (id: string, filters: Partial<TransactionFiltersRecord>) =>
  transactions.of(id).change(filters);
