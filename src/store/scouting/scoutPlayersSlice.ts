import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ScoutPlayersTabs } from '@/constants/scouting';

const initialState = {
  activeTab: ScoutPlayersTabs.overview as ScoutPlayersTabs,
  /** Up to three lists, in the server's order. */
  watchlistsGlimpseIds: [] as string[],
};

/** What the scout screen shows. */
export const scoutPlayersSlice = createSlice({
  name: 'scoutPlayers',
  initialState,
  reducers: {
    setScoutPlayersActiveTab: (state, { payload }: PayloadAction<ScoutPlayersTabs>) => {
      state.activeTab = payload;
    },
    setWatchlistsGlimpseIds: (state, { payload }: PayloadAction<string[]>) => {
      state.watchlistsGlimpseIds = payload;
    },
  },
});

export const { setScoutPlayersActiveTab, setWatchlistsGlimpseIds } = scoutPlayersSlice.actions;
