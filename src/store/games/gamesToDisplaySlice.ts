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

const ADD_PLAYERS_FUNCTIONS: Partial<Record<Sports, typeof getLinedUpPlayersInGames>> = {
  [Sports.VexaloFootball]: getLinedUpPlayersInGames,
  [Sports.VexaloBasketball]: getLinedUpPlayersInBasketballGames,
  [Sports.VexaloBaseball]: getLinedUpPlayersInBaseballGames,
};

/** Listed games of all gameweeks visited so far. `addGameProgress` adds their current score and status. */
export const gamesToDisplaySlice = createSlice({
  name: 'gamesToDisplay',
  initialState: gamesToDisplayAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchGames.fulfilled, (state, { payload: { games, gameweek, playersMap, sport } }) => {
        const gamesWithPlayers = ADD_PLAYERS_FUNCTIONS[sport]?.(games, playersMap) ?? [];
        const listedGames = getGamesToDisplay(gamesWithPlayers, sport, gameweek.id);
        // Replace all games of the gameweek, so that games moved to another gameweek are removed.
        replaceMany(gamesToDisplayAdapter, state, listedGames, ({ gameweekId }) => gameweekId === gameweek.id);
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameId, pin } }) => {
        gamesToDisplayAdapter.updateOne(state, { id: gameId, changes: { pinned: pin } });
      });
  },
});
