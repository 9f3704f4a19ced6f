import { isDraft, original, type ActionReducerMapBuilder, type UnknownAction } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { SilentOption } from '@/store/createOperation';
import type { Description, PaginationInfo } from './description';
import { EMPTY_ROWS_STATE, type ListState } from './listState';

/**
 * Drops duplicates and rows without an id. The server returns a row twice if its list shifts between two page requests.
 */
const getDistinctRows = <Row>(rows: readonly Row[], getRowId: (row: Row) => string): Row[] => {
  const seenIds = new Set(['']);
  return rows.filter((row) => seenIds.size < seenIds.add(getRowId(row)).size);
};

type Matcher<Payload, Meta> = {
  match: (action: UnknownAction) => action is UnknownAction & { payload: Payload; meta: Meta };
};
interface ListActions<Filters, Row> {
  /** `set` merges its payload into the filters, `put` into the whole state of the list. */
  set: Matcher<Partial<Filters>, { id: string }>;
  put: Matcher<Partial<ListState<Filters, Row>>, { id: string }>;
}

/**
 * Rejection reason for a reload if the rows have changed in the meantime. Counts as a failure, unlike `SUPERSEDED`, so
 * that `useAutoRefresh` soon tries again.
 */
export const OUTDATED_RESPONSE = 'Outdated';

/** Adds the reducers of a list to a slice. `findList` returns the list from the slice's state. */
export const addListReducers = <Filters, Row, Result, Body, Argument, SliceState>(
  description: Description<Filters, Row, Result, Body, Argument>,
  { set, put }: ListActions<Filters, Row>,
  getId: (argument: Argument) => string,
  builder: ActionReducerMapBuilder<SliceState>,
  findList: (state: SliceState, id: string) => ListState<Filters, Row> | undefined,
) => {
  type State = ListState<Filters, Row>;
  const { getRowId = String, pageSize, batchSize = 0, firstBatchSize = batchSize } = description;
  const addReducer = <Payload>(
    matcher: Matcher<Payload, { arg: Argument }>,
    reducer: (state: State, payload: Payload, argument: Argument) => void,
  ) =>
    builder.addMatcher(matcher.match, (state, { payload, meta }) => {
      const list = findList(state as SliceState, getId(meta.arg));
      if (list) reducer(list, payload, meta.arg);
    });
  const getOriginalRows = ({ rows }: { rows: unknown }) => (isDraft(rows) ? original(rows) : rows) as Row[];
  const storePage = (state: State, result: Result, rows: readonly Row[]) => {
    const pagination = result as Partial<PaginationInfo>;
    state.rows = getDistinctRows(rows, getRowId) as State['rows'];
    state.total = Math.max(pagination.paginationTotal || 0, state.rows.length);
    state.hasTooMany = !!pagination.paginationHasTooMany;
    const rowCount = description.getRows(result).length;
    state.receivedCount += rowCount;
    const isPartialPage = !rowCount || rowCount % (pageSize ?? 1) > 0;
    // An empty page ends the list even if the server reports more, because the next request would be the same.
    state.endReached =
      !batchSize && (description.endsWithShortPage ? isPartialPage : !rowCount || !pagination.paginationHasNext);
    state.hasFailed = false;
    state.hasMoreFailed &&= !state.endReached;
  };
  /** Replaces the rows, but reuses unchanged objects so that they aren't re-rendered. */
  const replaceRows = (state: State, result: Result) => {
    const previousRows = new Map(getOriginalRows(state).map((row) => [getRowId(row), row]));
    state.receivedCount = 0;
    storePage(
      state,
      result,
      description.getRows(result).map((row) => copyWithStructuralSharing(previousRows.get(getRowId(row)), row) as Row),
    );
  };

  builder.addMatcher(set.match, (state, { payload, meta }) => {
    const list = findList(state as SliceState, meta.id);
    if (list) list.filters = { ...list.filters, ...payload };
  });
  builder.addMatcher(put.match, (state, { payload, meta }) => {
    const list = findList(state as SliceState, meta.id);
    if (list) Object.assign(list, payload);
  });
  // A new request for the first page silently cancels earlier requests, so their flags are reset here.
  addReducer(description.first.pending, (state, _, argument) => {
    const isRefreshing = !!(argument as { refresh?: boolean } | undefined)?.refresh;
    Object.assign(state, { loading: true, isLoadingMore: false, hasMoreFailed: false, isRefreshing, hasFailed: false });
    if (!description.keepsRows) Object.assign(state, EMPTY_ROWS_STATE);
  });
  addReducer(description.first.fulfilled, (state, result) => {
    replaceRows(state, result);
    Object.assign(state, {
      loading: false,
      isRefreshing: false,
      shownCount: Math.max(state.shownCount, firstBatchSize),
    });
  });
  addReducer(
    description.first.rejected,
    (state) => void Object.assign(state, { loading: false, isRefreshing: false, hasFailed: true }),
  );
  const handleFailure = (state: State, reason?: string) => {
    if (!description.clearsOnFailure || reason === OUTDATED_RESPONSE) return;
    Object.assign(state, { ...EMPTY_ROWS_STATE, endReached: true, hasFailed: true });
  };
  if (description.next) {
    const stopLoading = (state: State) => void (state.isLoadingMore = false);
    addReducer(
      description.next.pending,
      (state) => void Object.assign(state, { isLoadingMore: true, hasMoreFailed: false }),
    );
    addReducer(description.next.fulfilled, (state, result) => {
      storePage(state, result, [...getOriginalRows(state), ...description.getRows(result)]);
      stopLoading(state);
    });
    addReducer(description.next.rejected, (state, reason) => {
      state.hasMoreFailed = true;
      handleFailure(state, reason);
      stopLoading(state);
    });
  }
  if (description.again) {
    const isSilent = (argument: Argument) => !!(argument as SilentOption | undefined)?.silent;
    const stopLoading = (state: State) => void (state.isRefreshing = false);
    addReducer(description.again.pending, (state, _, argument) => void (state.isRefreshing = !isSilent(argument)));
    addReducer(description.again.fulfilled, (state, result) => {
      replaceRows(state, result);
      stopLoading(state);
    });
    addReducer(description.again.rejected, (state, reason, argument) => {
      if (!isSilent(argument)) handleFailure(state, reason);
      stopLoading(state);
    });
  }
};
