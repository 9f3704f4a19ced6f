import { createSelector } from '@reduxjs/toolkit';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { GET_TRANSACTION_WITH_FILTERS_ENDPOINT } from '@/api/endpoints';
import { GALLERY_CARDS_BATCH_SIZE, TransactionDateTypeFilter } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { GalleryTransactionsRecord, TransactionFiltersRecord, TransactionRecord } from '@/records/gallery';
import { gameFilters } from '@/store/filters/gameFilters';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { oncePerKey } from '@/utils/oncePerKey';
import { getSportFields } from '@/utils/sportFields';
import { byDate, getTransactionRecords } from '@/utils/transactions';
import * as types from './operationTypes';
import { selectorsById } from './selectorsById';

const ALL = 'all';
/** Without milliseconds. */
const timestampOf = (instant: number | Date) => new Date(instant).toISOString().replace(/\.\d+/, '');

/** What a range begins with. Its days count whole, as those that are chosen do. */
export const getLastWeek = () => {
  const now = Date.now();
  return { start: timestampOf(startOfDay(subDays(now, 7))), end: timestampOf(endOfDay(now)) };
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
  dateRange: getLastWeek(),
};

const getDates = ({ dateType, dateRange }: TransactionFiltersRecord): [start: string, end: string] | undefined => {
  if (dateType === TransactionDateTypeFilter.Range) return [dateRange.start, dateRange.end];
  const now = Date.now();
  return dateType === TransactionDateTypeFilter.LastDay
    ? [timestampOf(now - ONE_DAY_AS_MS), timestampOf(now)]
    : undefined;
};

const SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
/** The query of the request: names may come several times. */
const getTransactionsUrlParameters = (filters: TransactionFiltersRecord): string => {
  const { sport, type, buyType, scarcities, leagues } = filters;
  const dates = getDates(filters);
  const parameters: [name: string, values: readonly string[]][] = [
    ['type', [type]],
    ['buyType', [buyType]],
    ['position', filters[getSportFields(sport).positions]],
    ['league', leagues],
    ['scarcity', scarcities],
    ['sports', sport === Sports.All ? SPORTS : [sport]],
    ['startDate', dates ? [dates[0]] : []],
    ['endDate', dates ? [dates[1]] : []],
  ];
  return parameters
    .flatMap(([name, values]) => values.map((value) => `${name}=${encodeURIComponent(value)}`))
    .join('&');
};

/** What the manager of a gallery has bought, sold, traded and won. */
export const transactions: FilteredList<TransactionFiltersRecord, TransactionRecord, types.Asked> = filteredList({
  name: 'transactions',
  kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.transactions },
  filters: DEFAULT_TRANSACTION_CARDS_FILTERS,
  first: types.getTransactions,
  next: types.loadMoreTransactions,
  again: types.refetchTransactions,
  pageSize: GALLERY_CARDS_BATCH_SIZE,
  emptiedByFailure: true,
  request: (filters, state, { id }) => {
    const managerSlug = state.gallery.entities[id]?.managerSlug;
    const path = `${GET_TRANSACTION_WITH_FILTERS_ENDPOINT}/${encodeURIComponent(managerSlug ?? '')}`;
    return managerSlug ? { endpoint: `${path}?${getTransactionsUrlParameters(filters)}` } : null;
  },
  answer: (body: GalleryTransactionsRecord) => ({ transactions: getTransactionRecords(body) }),
  rows: (answer) => answer.transactions,
  idOf: ({ kind, id }) => `${kind} ${id}`,
});
export const {
  loadFirst: getTransactions,
  loadNext: loadMoreTransactions,
  loadAgain: refetchTransactions,
} = transactions;

const countFilters = (filters: TransactionFiltersRecord) => {
  return [
    filters.sport !== Sports.All,
    filters[getSportFields(filters.sport).positions].length > 0,
    filters.leagues.length > 0,
    filters.scarcities.length > 0,
    filters.type !== ALL,
    filters.buyType !== ALL,
    filters.dateType !== TransactionDateTypeFilter.AllTime,
  ].filter(Boolean).length;
};

/** In the order in which they are shown. The server's pages have each kind for itself. */
export const selectFilteredTransactionCards = createSelector(
  [(state: RootState, id: string) => transactions.of(id).select(state).rows],
  byDate,
);

export const transactionsSheet = oncePerKey((id) => {
  const list = transactions.of(id);
  return { ...gameFilters(list), list, selectActiveFilters: createSelector([list.selectInForce], countFilters) };
});

export const {
  selectLength: selectGalleryTransactionsResultsNumber,
  selectLoading: selectTransactionLoading,
  selectActiveFilters: selectTransactionsActiveFilters,
} = selectorsById(transactions, transactionsSheet);

/** A change counts once the filters have rested. */
export const updateGalleryTransactionsFilters = (id: string, filters: Partial<TransactionFiltersRecord>) =>
  transactions.of(id).change(filters);
