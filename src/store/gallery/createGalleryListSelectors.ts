import type { FilteredList } from '@/store/lists/filteredList';
import { getResultCount } from '@/store/lists/listState';
import type { RootState } from '@/store/store';

/** Creates selectors for a list in a gallery. Each selector takes the gallery's id. */
export const createGalleryListSelectors = <Filters extends object, Row>(
  list: FilteredList<Filters, Row, { id: string }>,
  getFilterSheet: (id: string) => { selectActiveFilters: (state: RootState) => number },
) => {
  const selectList = (state: RootState, id: string) => list.of(id).select(state);
  return {
    selectRows: (state: RootState, id: string) => selectList(state, id).rows,
    selectLength: (state: RootState, id: string) => getResultCount(selectList(state, id)),
    selectLoading: (state: RootState, id: string) => selectList(state, id).loading,
    selectFilters: (state: RootState, id: string) => selectList(state, id).filters,
    selectActiveFilters: (state: RootState, id: string) => getFilterSheet(id).selectActiveFilters(state),
  };
};
