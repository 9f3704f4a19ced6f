import { createSlice } from '@reduxjs/toolkit';
import { updateNextGameweekGames } from './operationTypes';
import type { NextGameweekGames } from './records';

const initialState = {
  nextGameweekGames: null as NextGameweekGames | null,
  /** The football gameweek that they belong to. */
  nextGameweekGamesGameweekNumber: 0,
};

export const gameweeksSlice = createSlice({
  name: 'gameweeks',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(updateNextGameweekGames.fulfilled, (_, { payload }) => ({
      nextGameweekGames: payload.nextGames,
      nextGameweekGamesGameweekNumber: payload.gameweekNumber,
    }));
  },
});
