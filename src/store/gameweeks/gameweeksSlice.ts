import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { NextGameweekGames } from '@/records/gameweeks';
import { setterOf } from '@/store/setterOf';
import { getAllGameweeksForSport, updateNextGameweekGames } from './operationTypes';

const initialState = {
  /** Football's; it is asked for as soon as a manager is signed in. */
  isCalendarLoading: true,
  /** See `selectCalendarTime`. It is here so that open screens hear of a deadline: nothing else in the store changes then. */
  calendarTime: 0,
  nextGameweekGames: null as NextGameweekGames | null,
  /** The football gameweek that they belong to. */
  nextGameweekGamesGameweekNumber: 0,
};

const set = setterOf<typeof initialState>();

export const gameweeksSlice = createSlice({
  name: 'gameweeks',
  initialState,
  reducers: { calendarTimeNoted: set('calendarTime') },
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

export const { calendarTimeNoted } = gameweeksSlice.actions;
