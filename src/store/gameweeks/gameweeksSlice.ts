import { createSlice } from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { NextGameweekGames } from '@/records/gameweeks';
import { createFieldSetter } from '@/store/createFieldSetter';
import type { RequestStatus } from '@/store/requestStatus';
import { getAllGameweeksForSport, updateNextGameweekGames } from './operationTypes';

const initialState = {
  /** Status of the latest calendar request for each sport. Calendars are fetched as soon as the user is signed in. */
  calendars: {} as Partial<Record<Sports, RequestStatus>>,
  /**
   * The last value of `selectCalendarTime`. It is stored so that open screens re-render when a gameweek starts or ends,
   * because nothing else in the store changes then.
   */
  calendarTime: 0,
  nextGameweekGames: null as NextGameweekGames | null,
  /** Number of the football gameweek that `nextGameweekGames` belongs to. */
  nextGameweekGamesGameweekNumber: 0,
  /** When `nextGameweekGames` was requested, in milliseconds. */
  nextGameweekGamesRequestedAt: 0,
};

const setField = createFieldSetter<typeof initialState>();

export const gameweeksSlice = createSlice({
  name: 'gameweeks',
  initialState,
  reducers: { calendarTimeChanged: setField('calendarTime') },
  extraReducers: (builder) => {
    builder
      .addCase(updateNextGameweekGames.fulfilled, (state, { payload }) => {
        state.nextGameweekGames = payload.nextGames;
        state.nextGameweekGamesGameweekNumber = payload.gameweekNumber;
        state.nextGameweekGamesRequestedAt = payload.requestedAt ?? 0;
      })
      .addCase(getAllGameweeksForSport.pending, (state, { meta }) => {
        state.calendars[meta.arg] = 'pending';
      })
      .addCase(getAllGameweeksForSport.fulfilled, (state, { meta }) => {
        state.calendars[meta.arg] = 'succeeded';
      })
      .addCase(getAllGameweeksForSport.rejected, (state, { meta }) => {
        state.calendars[meta.arg] = 'failed';
      });
  },
});

export const { calendarTimeChanged } = gameweeksSlice.actions;
