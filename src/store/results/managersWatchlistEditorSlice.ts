import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { WatchlistPrivacy } from '@/constants/watchlists';
import type { ListedManager } from '@/records/results';

export type ChosenManager = Pick<ListedManager, 'Slug' | 'Nickname' | 'PictureUrl'>;

const initialState = {
  name: '',
  privacy: WatchlistPrivacy.Private as WatchlistPrivacy,
  /** Who stood in the watchlist when its editing began. */
  members: [] as ChosenManager[],
  /** Who is to stand in it; while managers are added, the new ones alone. */
  chosen: [] as ChosenManager[],
};
type ManagersWatchlistEditorState = typeof initialState;

/** What the sheets for a watchlist of managers have gathered so far. Whoever opens them starts anew. */
export const managersWatchlistEditorSlice = createSlice({
  name: 'managersWatchlistEditor',
  initialState,
  reducers: {
    startManagersWatchlist: (_, { payload }: PayloadAction<Partial<ManagersWatchlistEditorState>>) => ({
      ...initialState,
      ...payload,
    }),
    toggleChosenManager: (state, { payload }: PayloadAction<ChosenManager>) => {
      const others = state.chosen.filter(({ Slug }) => Slug !== payload.Slug);
      state.chosen = others.length < state.chosen.length ? others : [...state.chosen, payload];
    },
    setCreationWatchListName: (state, { payload }: PayloadAction<string>) => {
      state.name = payload;
    },
    setCreationWatchListPrivacy: (state, { payload }: PayloadAction<WatchlistPrivacy>) => {
      state.privacy = payload;
    },
  },
});

export const { startManagersWatchlist, toggleChosenManager, setCreationWatchListName, setCreationWatchListPrivacy } =
  managersWatchlistEditorSlice.actions;
