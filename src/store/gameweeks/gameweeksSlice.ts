import { createSlice } from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { NextGameweekGames } from '@/records/gameweeks';
import type { Answer } from '@/store/answer';
import { setterOf } from '@/store/setterOf';
import { getAllGameweeksForSport, updateNextGameweekGames } from './operationTypes';

const initialState = {
  /** What became of the last question for each sport's calendar. They are asked for as soon as a manager is signed in. */
  calendars: {} as Partial<Record<Sports, Answer>>,
  /** See `selectCalendarTime`. It is here so that open screens hear of a deadline: nothing else in the store changes then. */
  calendarTime: 0,
  nextGameweekGames: null as NextGameweekGames | null,
  /** The football gameweek that they belong to. */
  nextGameweekGamesGameweekNumber: 0,
  /** When they were asked for, by the phone's clock. */
  nextGameweekGamesAskedAt: 0,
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
        state.nextGameweekGamesAskedAt = payload.askedAt ?? 0;
      })
      .addCase(getAllGameweeksForSport.pending, (state, { meta }) => {
        state.calendars[meta.arg] = 'awaited';
      })
      .addCase(getAllGameweeksForSport.fulfilled, (state, { meta }) => {
        state.calendars[meta.arg] = 'given';
      })
      .addCase(getAllGameweeksForSport.rejected, (state, { meta }) => {
        state.calendars[meta.arg] = 'failed';
      });
  },
});

export const { calendarTimeNoted } = gameweeksSlice.actions;
