import type { GameFilters } from '@/store/filters/gameFilters';
import type { FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';

type Sheet<Filters extends object> = GameFilters<Filters> & { selectActiveFilters: (state: RootState) => number };

/** What a list of a gallery holds, and how it is filtered: for whoever has the gallery's id. */
export const selectorsById = <Filters extends object, Row>(
  list: FilteredList<Filters, Row, { id: string }>,
  sheetOf: (id: string) => Sheet<Filters>,
) => {
  const listOf = (state: RootState, id: string) => list.of(id).select(state);
  const filtersOf = (id: string) => sheetOf(id).select;
  return {
    selectRows: (state: RootState, id: string) => listOf(state, id).rows,
    selectLength: (state: RootState, id: string) => listOf(state, id).rows.length,
    selectLoading: (state: RootState, id: string) => listOf(state, id).loading,
    selectRefreshing: (state: RootState, id: string) => listOf(state, id).isRefreshing,
    selectEndReached: (state: RootState, id: string) => listOf(state, id).endReached,
    selectFilters: (state: RootState, id: string) => listOf(state, id).filters,
    selectActiveFilters: (state: RootState, id: string) => sheetOf(id).selectActiveFilters(state),
    selectSport: (state: RootState, id: string) => filtersOf(id).sport(state),
    selectLeagues: (state: RootState, id: string) => filtersOf(id).chosen.leagues(state),
    selectHasLeagues: (state: RootState, id: string) => filtersOf(id).hasLeagues(state),
    selectLeaguesLabel: (state: RootState, id: string) => filtersOf(id).leaguesLabel(state),
    selectGameweek: (state: RootState, id: string) => filtersOf(id).gameweek(state),
    selectGameweekLabel: (state: RootState, id: string) => filtersOf(id).gameweekLabel(state),
  };
};
