export interface ListState<Filters, Row> {
  filters: Filters;
  /** Whether `initialize` has already run, so that it doesn't change the filters again. */
  initialized: boolean;
  /** Empty if no preset is applied. */
  presetName: string;
  /** The preset's filters at the time when it was applied or saved. `null` if there is no preset. */
  presetFilters: Filters | null;

  /** Ids if the records are cached elsewhere, otherwise the records themselves. Contains no duplicates. */
  rows: Row[];
  /** Number of rows received, including duplicates. This is the offset of the next page. */
  receivedCount: number;
  /** Total number of rows, including those that aren't loaded yet. */
  total: number;
  /** Whether there are more rows than `total`, because the server stops counting at a limit. */
  hasTooMany: boolean;
  /** Number of rows shown, for a list that is loaded in full but rendered in batches. */
  shownCount: number;
  endReached: boolean;

  /** Whether the first page is loading or hasn't been requested yet. */
  loading: boolean;
  isLoadingMore: boolean;
  /** Whether the next page failed to load. */
  hasMoreFailed: boolean;
  /** Whether to show that the displayed rows are being refreshed. */
  isRefreshing: boolean;
  /** Whether the list failed to load, so that it's unknown if there are any rows. */
  hasFailed: boolean;
}

/** Merge this into a list's state to clear its rows. */
export const EMPTY_ROWS_STATE = { rows: [], receivedCount: 0, total: 0, hasTooMany: false };

export const createListState = <Filters, Row>(filters: Filters): ListState<Filters, Row> => ({
  filters,
  initialized: false,
  presetName: '',
  presetFilters: null,
  ...EMPTY_ROWS_STATE,
  shownCount: 0,
  endReached: false,
  loading: true,
  isLoadingMore: false,
  hasMoreFailed: false,
  isRefreshing: false,
  hasFailed: false,
});

/**
 * Number of results for the header of a filter sheet: "500+" if the server doesn't count further, or `undefined` if
 * loading failed.
 */
export const getResultCount = <Count = number | string>(
  { hasFailed, rows, total, hasTooMany }: ListState<unknown, unknown>,
  count = (hasTooMany ? `${total}+` : total) as Count,
) => (hasFailed && !rows.length ? undefined : count);
