import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { ApiRequest } from '@/api/QBApi';
import type { Sports } from '@/constants/sports';
import type { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { OperationType } from '@/store/createOperation';
import type { SportsByFilter } from '@/store/filters/effectiveFilters';
import type { RootState } from '@/store/store';
import type { ListState } from './listState';

/** Pagination details that the server returns with each page. */
export interface PaginationInfo {
  paginationHasNext: boolean;
  paginationHasTooMany: boolean;
  paginationTotal: number;
}

export interface RowRange {
  offset: number;
  limit: number;
}

/** Describes the specifics of one list. `createFilteredList` creates the list from this description. */
export interface Description<Filters, Row, Result, Body, Argument> {
  /** Unique name of the list, also used for its slice. */
  name: string;
  /** Default filters. */
  filters: NoInfer<Filters>;
  /** Key under which the filters are stored for the next app start. `hydrateCache` restores them. */
  storageKey?: AsyncStorageKeys;
  /** Operation type for the first page. Shared caches read records from its results. */
  first: OperationType<Result, Argument>;
  /** Operation type for the next page, if the list is loaded in pages. */
  next?: OperationType<Result, Argument>;
  /** Operation type for reloading all rows loaded so far. */
  again?: OperationType<Result, Argument>;
  /** Returns the sport whose filters the filter sheet shows. Defaults to the value of the filter `sport`. */
  selectSport?: (state: RootState, id: string) => Sports;
  /** Overrides the sports for which certain filters are shown. See `isFilterShown`. */
  shownFor?: SportsByFilter;
  /**
   * Returns filter values that replace the selected ones, such as a visible sort order if the selected column is
   * hidden.
   */
  getReplacedFilters?: (filters: NoInfer<Filters>) => Partial<NoInfer<Filters>>;
  /** Whether the request needs exchange rates. If they are missing, they are fetched first. */
  needsPriceInfo?: boolean;
  /**
   * Creates the request from the effective filters. Returns `null` or `undefined` while data for it is missing, such as
   * exchange rates.
   */
  request: (filters: Filters, state: RootState, argument: Argument, page: RowRange) => ApiRequest | null | undefined;
  /** Whether the response body itself is the list. The body is then `null` if the list is empty. */
  isList?: boolean;
  /**
   * Converts the response body to the operation's result. A missing list becomes an empty one. `state` is from the time
   * when the request was sent.
   */
  parseResponse: (body: Body, argument: Argument, state: RootState) => Omit<Result, keyof PaginationInfo>;
  /** Returns the rows of a result: ids if the records are cached elsewhere, otherwise the records themselves. */
  getRows: (result: Result) => readonly Row[];
  /** Returns the id of a row. Not needed if the rows are ids themselves. */
  getRowId?: (row: Row) => string;
  /** Rows per page, if the list is loaded in pages. */
  pageSize?: number;
  /** Set this if the server doesn't report whether there are more rows. A page that isn't full is then the last one. */
  endsWithShortPage?: boolean;
  /** Number of rows to add when the user scrolls near the end of a list that is loaded in full. */
  batchSize?: number;
  /** Number of rows to show initially. Defaults to `batchSize`. */
  firstBatchSize?: number;
  /** Whether `first` keeps the rows until new ones arrive, even if it fails. While loading, `again` always does. */
  keepsRows?: boolean;
  /** Whether a failure to load a later page or to reload the list also clears it and shows an error. */
  clearsOnFailure?: boolean;
  /**
   * What happens after the user changes a filter: the list loads after a short delay (default), loads immediately, or
   * waits for another trigger, such as a button.
   */
  onChange?: 'loadSoon' | 'load' | 'wait';
  /**
   * Set this for a list with several instances, such as one per gallery. `by` is the argument's field that contains the
   * id, and `find` returns the list with that id.
   */
  kept?: { by: keyof Argument; find: (state: RootState, id: string) => ListState<Filters, Row> | undefined };
}

/** Fetches rows of a list. */
export type ListLoader<Argument = void> = (
  argument: Argument,
) => ThunkAction<Promise<unknown>, RootState, undefined, UnknownAction>;
