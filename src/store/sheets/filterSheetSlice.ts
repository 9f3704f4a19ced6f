import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** 0 for the main page, 1 for a list of options. */
  pageIndex: 0,
  /** Index of the visible list of options. */
  listIndex: 0,
  searchInput: '',
};

/** State of the open filter sheet. All filter sheets share it, because only one can be open at a time. */
export const filterSheetSlice = createSlice({
  name: 'filterSheet',
  initialState,
  reducers: {
    setDynamicBottomSheetIndexDisplayed: (state, { payload }: PayloadAction<number>) => {
      state.pageIndex = payload;
    },
    setDynamicBottomSheetListIndexDisplayed: (state, { payload }: PayloadAction<number>) => {
      state.listIndex = payload;
    },
    setDynamicBottomSheetSearchInput: (state, { payload }: PayloadAction<string>) => {
      state.searchInput = payload;
    },
  },
});

export const {
  setDynamicBottomSheetIndexDisplayed,
  setDynamicBottomSheetListIndexDisplayed,
  setDynamicBottomSheetSearchInput,
} = filterSheetSlice.actions;
