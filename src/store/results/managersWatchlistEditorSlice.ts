import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { WatchlistPrivacy } from '@/constants/watchlists';
import type { ManagerSummary } from '@/records/results';
import { editManagersWatchList } from './operationTypes';

export type ChosenManager = Pick<ManagerSummary, 'Slug' | 'Nickname' | 'PictureUrl'>;

const initialState = {
  name: '',
  privacy: WatchlistPrivacy.Private as WatchlistPrivacy,
  /** The watchlist's managers when editing began. */
  members: [] as ChosenManager[],
  /** All managers that the watchlist will have or, in the bottom sheet that adds managers, only the new ones. */
  selected: [] as ChosenManager[],
};
type ManagersWatchlistEditorState = typeof initialState;

/**
 * Input from the bottom sheets that create and edit manager watchlists. Reset when the user starts to create or edit
 * one.
 */
export const managersWatchlistEditorSlice = createSlice({
  name: 'managersWatchlistEditor',
  initialState,
  reducers: {
    resetManagersWatchlistEditor: (_, { payload }: PayloadAction<Partial<ManagersWatchlistEditorState>>) => ({
      ...initialState,
      ...payload,
    }),
    toggleChosenManager: (state, { payload }: PayloadAction<ChosenManager>) => {
      const otherManagers = state.selected.filter(({ Slug }) => Slug !== payload.Slug);
      state.selected = otherManagers.length < state.selected.length ? otherManagers : [...state.selected, payload];
    },
    setCreationWatchListName: (state, { payload }: PayloadAction<string>) => {
      state.name = payload;
    },
    setCreationWatchListPrivacy: (state, { payload }: PayloadAction<WatchlistPrivacy>) => {
      state.privacy = payload;
    },
  },
  extraReducers: (builder) => {
    // The user may have opened the sheet for adding managers while the removal was pending.
    builder.addCase(editManagersWatchList.fulfilled, (state, { payload }) => {
      state.members = state.members.filter(({ Slug }) => !payload.removedSlugs.includes(Slug));
    });
  },
});

export const {
  resetManagersWatchlistEditor,
  toggleChosenManager,
  setCreationWatchListName,
  setCreationWatchListPrivacy,
} = managersWatchlistEditorSlice.actions;
