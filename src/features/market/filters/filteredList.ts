import type { FilterOperations } from '@/store/market/filterOperations';
import type { FilterSelectors } from '@/store/market/filterSelectors';

/** The filters of one list, for the controls that both filter sheets have. */
export interface FilteredList {
  select: FilterSelectors;
  change: FilterOperations;
}
export interface FilterProps {
  list: FilteredList;
}
