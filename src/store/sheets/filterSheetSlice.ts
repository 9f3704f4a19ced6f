import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** 0 for the main page, 1 for a list of options. */
  indexDisplayed: 0,
  /** Index of the options list that is shown. */
  listIndexDisplayed: 0,
  searchInput: '',
};

/** State of the open filter sheet. All filter sheets share it, because only one can be open at a time. */
export const filterSheetSlice = createSlice({
  name: 'filterSheet',
  initialState,
  reducers: {
    setDynamicBottomSheetIndexDisplayed: (state, { payload }: PayloadAction<number>) => {
      state.indexDisplayed = payload;
    },
    setDynamicBottomSheetListIndexDisplayed: (state, { payload }: PayloadAction<number>) => {
      state.listIndexDisplayed = payload;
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
