/** A list as the store keeps it. */
export interface ListState<Filters, Row> {
  filters: Filters;
  /** What the manager usually looks at has been set. That happens once. */
  initialized: boolean;
  /** Empty while no preset is applied. */
  presetName: string;
  /** The preset's own filters, as they were applied or saved; none without a preset. */
  presetFilters: Filters | null;

  /** Ids where the records are cached, else the records. Each is there once. */
  rows: Row[];
  /** How many have come, also twice. The next page begins after them. */
  given: number;
  /** How many there are with those that have not come yet. */
  total: number;
  /** There are more than the server counts. */
  hasTooMany: boolean;
  /** How many rows are shown of a list that comes whole and grows on the screen. */
  shown: number;
  endReached: boolean;

  /** The first page is on its way, or not yet asked for. */
  loading: boolean;
  isLoadingMore: boolean;
  /** The next page. What is there stays. */
  hasMoreFailed: boolean;
  /** What is shown is asked for once more. */
  isRefreshing: boolean;
  /** The first page could not be had: nobody knows whether there is anything. */
  hasFailed: boolean;
}

/** Of a list that is emptied. */
export const NOTHING = { rows: [], given: 0, total: 0, hasTooMany: false };

export const newList = <Filters, Row>(filters: Filters): ListState<Filters, Row> => ({
  filters,
  initialized: false,
  presetName: '',
  presetFilters: null,
  ...NOTHING,
  shown: 0,
  endReached: false,
  loading: true,
  isLoadingMore: false,
  hasMoreFailed: false,
  isRefreshing: false,
  hasFailed: false,
});

/** For the heads of filter sheets: how many there are, "500+" where nobody counts further, or nothing where nobody knows. */
export const countOf = <Count = number | string>(
  { hasFailed, rows, total, hasTooMany }: ListState<unknown, unknown>,
  count = (hasTooMany ? `${total}+` : total) as Count,
) => (hasFailed && !rows.length ? undefined : count);
