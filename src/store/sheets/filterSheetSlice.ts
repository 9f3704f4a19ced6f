import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** 0 is the main page, 1 a list. */
  indexDisplayed: 0,
  /** Which of its lists. */
  listIndexDisplayed: 0,
  searchInput: '',
};

/** The one filter sheet that can be open. */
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
