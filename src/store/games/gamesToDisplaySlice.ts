import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { ListedGameRecord } from '@/records/games';
import { replaceMany } from '@/store/replaceMany';
import {
  getGamesToDisplay,
  getLinedUpPlayersInBaseballGames,
  getLinedUpPlayersInBasketballGames,
  getLinedUpPlayersInGames,
} from '@/utils/gamesList';
import { fetchGames, pinGame } from './operationTypes';

export const gamesToDisplayAdapter = createEntityAdapter<ListedGameRecord, string>({
  selectId: ({ gameId }) => gameId,
});

const JOINS: Partial<Record<Sports, typeof getLinedUpPlayersInGames>> = {
  [Sports.VexaloFootball]: getLinedUpPlayersInGames,
  [Sports.VexaloBasketball]: getLinedUpPlayersInBasketballGames,
  [Sports.VexaloBaseball]: getLinedUpPlayersInBaseballGames,
};

/** The games of every gameweek that the manager has looked at. Where they stand, `withStanding` tells. */
export const gamesToDisplaySlice = createSlice({
  name: 'gamesToDisplay',
  initialState: gamesToDisplayAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload: { games, gameweek, playersMap, sport } }) => {
        const joined = JOINS[sport]?.(games, playersMap) ?? [];
        const shown = getGamesToDisplay(joined, sport, gameweek.id);
        // A game that was moved to another gameweek has left this one.
        replaceMany(gamesToDisplayAdapter, state, shown, ({ gameweekId }) => gameweekId === gameweek.id);
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameId, pin } }) => {
        gamesToDisplayAdapter.updateOne(state, { id: gameId, changes: { pinned: pin } });
      });
  },
});
