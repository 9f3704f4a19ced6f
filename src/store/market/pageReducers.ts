import { isDraft, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { PageOfList } from './operationTypes';

export interface PagesState {
  /** The first page is on its way, or not yet asked for. */
  loading: boolean;
  isLoadingMore: boolean;
  endReached: boolean;
  /** There are more than the server counts. */
  hasTooMany: boolean;
  /** The first page could not be had: the list is empty, but nobody knows whether there is anything. */
  hasFailed: boolean;
}

export const initialPagesState: PagesState = {
  loading: true,
  isLoadingMore: false,
  endReached: false,
  hasTooMany: false,
  hasFailed: false,
};

/** The first row of each id: the market moves between two pages, and one of them can bring what the other has. */
export const getDistinct = <Row>(rows: readonly Row[], idOf: (row: Row) => string): Row[] => {
  const known = new Set<string>();
  return rows.filter((row) => known.size < known.add(idOf(row)).size);
};

/** What happens to a list that comes in pages. Its rows and their total number stand in fields of its own. */
export const getPageReducers = <Row, Rows extends string, Total extends string>(
  rowsField: Rows,
  totalField: Total,
  idOf: (row: Row) => string,
) => {
  type State = PagesState & Record<Rows, Row[]> & Record<Total, number>;
  const heldIn = (state: State): Row[] => {
    const rows: unknown = state[rowsField];
    return (isDraft(rows) ? original(rows) : rows) as Row[];
  };
  const keepPage = (state: State, rows: Row[], page: PageOfList) => {
    Object.assign(state, { [rowsField]: rows, [totalField]: page.paginationTotal });
    state.endReached = !page.paginationHasNext;
    state.hasTooMany = page.paginationHasTooMany;
  };
  return {
    /** Whatever was asked before is void: nobody hears how it ends. */
    beginFirst: (state: State) => {
      Object.assign(state, { [rowsField]: [], loading: true, isLoadingMore: false, hasFailed: false });
    },
    keepFirst: (state: State, rows: Row[], page: PageOfList) => {
      keepPage(state, rows, page);
      state.loading = false;
    },
    failFirst: (state: State) => {
      state.loading = false;
      state.hasFailed = true;
    },
    beginNext: (state: State) => {
      state.isLoadingMore = true;
    },
    keepNext: (state: State, rows: Row[], page: PageOfList) => {
      keepPage(state, getDistinct([...heldIn(state), ...rows], idOf), page);
      state.isLoadingMore = false;
    },
    endNext: (state: State) => {
      state.isLoadingMore = false;
    },
    /** What has not changed stays the same object: its card is not drawn again. */
    renew: (state: State, rows: Row[]) => {
      const held = new Map(heldIn(state).map((row) => [idOf(row), row]));
      const renewed = rows.map((row): Row => copyWithStructuralSharing(held.get(idOf(row)), row));
      Object.assign(state, { [rowsField]: renewed, loading: false, hasFailed: false });
    },
  };
};
