import type { FilteredList } from '@/store/lists/filteredList';
import { countOf } from '@/store/lists/listState';
import type { RootState } from '@/store/store';

/** What a list of a gallery holds, and how it is filtered: for whoever has the gallery's id. */
export const selectorsById = <Filters extends object, Row>(
  list: FilteredList<Filters, Row, { id: string }>,
  sheetOf: (id: string) => { selectActiveFilters: (state: RootState) => number },
) => {
  const listOf = (state: RootState, id: string) => list.of(id).select(state);
  return {
    selectRows: (state: RootState, id: string) => listOf(state, id).rows,
    selectLength: (state: RootState, id: string) => countOf(listOf(state, id)),
    selectLoading: (state: RootState, id: string) => listOf(state, id).loading,
    selectFilters: (state: RootState, id: string) => listOf(state, id).filters,
    selectActiveFilters: (state: RootState, id: string) => sheetOf(id).selectActiveFilters(state),
  };
};
