import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { GameToDisplayRecord } from '@/records/games';
import {
  getGamesToDisplay,
  getLinedUpPlayersInBaseballGames,
  getLinedUpPlayersInBasketballGames,
  getLinedUpPlayersInGames,
} from '@/utils/gamesList';
import { fetchGames, pinGame } from './operationTypes';

export const gamesToDisplayAdapter = createEntityAdapter<GameToDisplayRecord, string>({
  selectId: ({ gameId }) => gameId,
});

const JOINS: Partial<Record<Sports, typeof getLinedUpPlayersInGames>> = {
  [Sports.VexaloFootball]: getLinedUpPlayersInGames,
  [Sports.VexaloBasketball]: getLinedUpPlayersInBasketballGames,
  [Sports.VexaloBaseball]: getLinedUpPlayersInBaseballGames,
};

/** The games of every gameweek that the manager has looked at. */
export const gamesToDisplaySlice = createSlice({
  name: 'gamesToDisplay',
  initialState: gamesToDisplayAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload: { games, gameweek, playersMap, sport } }) => {
        const joined = JOINS[sport]?.(games, playersMap) ?? [];
        const shown = getGamesToDisplay(joined, sport, gameweek.id);
        const listed = new Set(shown.map(({ gameId }) => gameId));
        // A game that was moved to another gameweek has left this one.
        const gone = Object.values(state.entities).filter(
          (game) => game.gameweekId === gameweek.id && !listed.has(game.gameId),
        );
        gamesToDisplayAdapter.removeMany(
          state,
          gone.map(({ gameId }) => gameId),
        );
        gamesToDisplayAdapter.setMany(state, shown);
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameId, pin } }) => {
        gamesToDisplayAdapter.updateOne(state, { id: gameId, changes: { pinned: pin } });
      });
  },
});
