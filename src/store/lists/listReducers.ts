import { isDraft, original, type ActionReducerMapBuilder, type UnknownAction } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { Quiet } from '@/store/operation';
import type { Description, PageOfList } from './description';
import { NOTHING, type ListState } from './listState';

/** The first row of each id; one without an id tells nothing. A list moves between two pages, say, and brings what another page has. */
const getDistinct = <Row>(rows: readonly Row[], idOf: (row: Row) => string): Row[] => {
  const known = new Set(['']);
  return rows.filter((row) => known.size < known.add(idOf(row)).size);
};

type Matcher<Payload, Meta> = {
  match: (action: UnknownAction) => action is UnknownAction & { payload: Payload; meta: Meta };
};
interface Changes<Filters, Row> {
  /** Merge what they bring into the filters, and into the list. */
  set: Matcher<Partial<Filters>, { id: string }>;
  put: Matcher<Partial<ListState<Filters, Row>>, { id: string }>;
}

/** Why an answer is dropped that was not needed any more. */
export const OUTDATED = 'Outdated';

/** Lets a slice follow what happens to a list. `find` gives the list in the slice's state. */
export const listenForList = <Filters, Row, Answer, Body, Argument, SliceState>(
  own: Description<Filters, Row, Answer, Body, Argument>,
  { set, put }: Changes<Filters, Row>,
  idIn: (argument: Argument) => string,
  builder: ActionReducerMapBuilder<SliceState>,
  find: (state: SliceState, id: string) => ListState<Filters, Row> | undefined,
) => {
  type State = ListState<Filters, Row>;
  const { idOf = String, pageSize, batchSize = 0, firstBatchSize = batchSize } = own;
  const on = <Payload>(
    heard: Matcher<Payload, { arg: Argument }>,
    change: (state: State, payload: Payload, argument: Argument) => void,
  ) =>
    builder.addMatcher(heard.match, (state, { payload, meta }) => {
      const list = find(state as SliceState, idIn(meta.arg));
      if (list) change(list, payload, meta.arg);
    });
  const heldIn = ({ rows }: { rows: unknown }) => (isDraft(rows) ? original(rows) : rows) as Row[];
  const keep = (state: State, answer: Answer, rows: readonly Row[]) => {
    const page = answer as Partial<PageOfList>;
    state.rows = getDistinct(rows, idOf) as State['rows'];
    state.total = Math.max(page.paginationTotal || 0, state.rows.length);
    state.hasTooMany = !!page.paginationHasTooMany;
    const count = own.rows(answer).length;
    state.given += count;
    const isShort = !count || count % (pageSize ?? 1) > 0;
    // After a page without rows the next question would be the same, whatever is said to follow.
    state.endReached = !batchSize && (own.endsWithShortPage ? isShort : !count || !page.paginationHasNext);
    state.hasFailed = false;
    state.hasMoreFailed &&= !state.endReached;
  };
  /** What has not changed stays the same object, and is not drawn again. */
  const renew = (state: State, answer: Answer) => {
    const held = new Map(heldIn(state).map((row) => [idOf(row), row]));
    state.given = 0;
    keep(
      state,
      answer,
      own.rows(answer).map((row) => copyWithStructuralSharing(held.get(idOf(row)), row) as Row),
    );
  };

  builder.addMatcher(set.match, (state, { payload, meta }) => {
    const list = find(state as SliceState, meta.id);
    if (list) list.filters = { ...list.filters, ...payload };
  });
  builder.addMatcher(put.match, (state, { payload, meta }) => {
    const list = find(state as SliceState, meta.id);
    if (list) Object.assign(list, payload);
  });
  // Whatever was asked before is void: nobody hears how it ends.
  on(own.first.pending, (state, _, argument) => {
    const isRefreshing = !!(argument as { refresh?: boolean } | undefined)?.refresh;
    Object.assign(state, { loading: true, isLoadingMore: false, hasMoreFailed: false, isRefreshing, hasFailed: false });
    if (!own.keepsRows) Object.assign(state, NOTHING);
  });
  on(own.first.fulfilled, (state, answer) => {
    renew(state, answer);
    Object.assign(state, { loading: false, isRefreshing: false, shown: Math.max(state.shown, firstBatchSize) });
  });
  on(
    own.first.rejected,
    (state) => void Object.assign(state, { loading: false, isRefreshing: false, hasFailed: true }),
  );
  const fail = (state: State, reason?: string) => {
    if (!own.emptiedByFailure || reason === OUTDATED) return;
    Object.assign(state, { ...NOTHING, endReached: true, hasFailed: true });
  };
  if (own.next) {
    const end = (state: State) => void (state.isLoadingMore = false);
    on(own.next.pending, (state) => void Object.assign(state, { isLoadingMore: true, hasMoreFailed: false }));
    on(own.next.fulfilled, (state, answer) => {
      keep(state, answer, [...heldIn(state), ...own.rows(answer)]);
      end(state);
    });
    on(own.next.rejected, (state, reason) => {
      state.hasMoreFailed = true;
      fail(state, reason);
      end(state);
    });
  }
  if (own.again) {
    const isQuiet = (argument: Argument) => !!(argument as Quiet | undefined)?.quietly;
    const end = (state: State) => void (state.isRefreshing = false);
    on(own.again.pending, (state, _, argument) => void (state.isRefreshing = !isQuiet(argument)));
    on(own.again.fulfilled, (state, answer) => {
      renew(state, answer);
      end(state);
    });
    on(own.again.rejected, (state, reason, argument) => {
      if (!isQuiet(argument)) fail(state, reason);
      end(state);
    });
  }
};
