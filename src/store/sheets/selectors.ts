import type { RootState } from '@/store/store';

export const selectDynamicBottomSheetIndexDisplayed = (state: RootState) => state.filterSheet.indexDisplayed;
export const selectDynamicBottomSheetListIndexDisplayed = (state: RootState) => state.filterSheet.listIndexDisplayed;
export const selectDynamicBottomSheetSearchInput = (state: RootState) => state.filterSheet.searchInput;
