import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AutocompleteResultRecord } from '@/records/scouting';

/** Managers whose lineups were opened from the search, the most recent one last. */
export const searchedManagersSlice = createSlice({
  name: 'searchedManagers',
  initialState: [] as AutocompleteResultRecord[],
  reducers: {
    addAutoCompleteSearchedManagerHistory: (state, { payload }: PayloadAction<AutocompleteResultRecord>) => [
      ...state.filter(({ item_id }) => item_id !== payload.item_id),
      payload,
    ],
  },
});

export const { addAutoCompleteSearchedManagerHistory } = searchedManagersSlice.actions;
