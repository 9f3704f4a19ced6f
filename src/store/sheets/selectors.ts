import type { RootState } from '@/store/store';

export const selectDynamicBottomSheetIndexDisplayed = (state: RootState) => state.filterSheet.pageIndex;
export const selectDynamicBottomSheetListIndexDisplayed = (state: RootState) => state.filterSheet.listIndex;
export const selectDynamicBottomSheetSearchInput = (state: RootState) => state.filterSheet.searchInput;
