import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { NextGameweekGames } from '@/records/gameweeks';
import { getAllGameweeksForSport, updateNextGameweekGames } from './operationTypes';

const initialState = {
  /** Football's; it is asked for as soon as a manager is signed in. */
  isCalendarLoading: true,
  nextGameweekGames: null as NextGameweekGames | null,
  /** The football gameweek that they belong to. */
  nextGameweekGamesGameweekNumber: 0,
};

export const gameweeksSlice = createSlice({
  name: 'gameweeks',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(updateNextGameweekGames.fulfilled, (state, { payload }) => {
        state.nextGameweekGames = payload.nextGames;
        state.nextGameweekGamesGameweekNumber = payload.gameweekNumber;
      })
      .addCase(getAllGameweeksForSport.pending, (state, { meta }) => {
        if (meta.arg === Sports.VexaloFootball) state.isCalendarLoading = true;
      })
      .addMatcher(isAnyOf(getAllGameweeksForSport.fulfilled, getAllGameweeksForSport.rejected), (state, { meta }) => {
        if (meta.arg === Sports.VexaloFootball) state.isCalendarLoading = false;
      });
  },
});
