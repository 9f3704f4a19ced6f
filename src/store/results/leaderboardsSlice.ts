import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fetchGameweekTournaments } from '@/store/gameweeks/operationTypes';
import { profileLoaded } from '@/store/user/operationTypes';
import { getDefaultTournamentFromScarcity } from '@/utils/tournaments';

const initialState = {
  /** The tournament whose ranking is shown: its short id. */
  selectedTournamentShortId: '',
};

export const leaderboardsSlice = createSlice({
  name: 'leaderboards',
  initialState,
  reducers: {
    setLeaderboardsSelectedTournament: (state, { payload }: PayloadAction<string>) => {
      state.selectedTournamentShortId = payload;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload: { tournaments, scarcity } }) => {
        if (!tournaments.some(({ shortId }) => shortId === state.selectedTournamentShortId))
          state.selectedTournamentShortId = getDefaultTournamentFromScarcity(scarcity);
      })
      .addCase(profileLoaded, (state, { payload }) => {
        state.selectedTournamentShortId ||= getDefaultTournamentFromScarcity(payload.scarcity);
      });
  },
});

export const { setLeaderboardsSelectedTournament } = leaderboardsSlice.actions;
