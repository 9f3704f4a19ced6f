import { weakMapMemoize } from '@reduxjs/toolkit';
import type { GameRow, GameProgress } from '@/records/games';
import { baseballGameDetailsAdapter } from '@/store/liveGames/liveBaseballSlices';
import { basketballGameDetailsAdapter } from '@/store/liveGames/liveBasketballSlices';
import type { CachedRecords } from '@/store/recordCache';
import type { RootState } from '@/store/store';
import { footballGamesAdapter } from './footballGamesSlice';

export interface GameCaches {
  footballGames: CachedRecords<RootState['footballGames']>;
  liveBasketballGameDetails: CachedRecords<RootState['liveBasketballGameDetails']>;
  liveBaseballGamesDetails: CachedRecords<RootState['liveBaseballGamesDetails']>;
}

/** Returns a game's current score and status for any sport, from the record that all screens share. */
export const selectGameRow = (state: GameCaches, gameId: string): GameRow | undefined =>
  basketballGameDetailsAdapter.selectById(state.liveBasketballGameDetails, gameId) ??
  baseballGameDetailsAdapter.selectById(state.liveBaseballGamesDetails, gameId) ??
  footballGamesAdapter.selectById(state.footballGames, gameId)?.game;

const mergeGameProgress = weakMapMemoize((storedGame: object, game: GameRow): GameProgress => ({
  ...storedGame,
  gameTime: game.GameTime,
  status: game.Status,
  period: game.Period ?? 0,
  timeMin: game.TimeMin ?? 0,
  liveDetails: game.LiveDetails,
  homeCode: game.HomeCode,
  awayCode: game.AwayCode,
  homeGoals: game.HomeGoals || game.HomeScore || 0,
  awayGoals: game.AwayGoals || game.AwayScore || 0,
  hasLineups: game.HasLineups,
}));
/** Adds the current score and status to a stored game. Returns the same object as long as nothing changes. */
export const addGameProgress = <StoredGame extends { gameId: string }>(state: GameCaches, storedGame: StoredGame) => {
  const game = selectGameRow(state, storedGame.gameId);
  return game && (mergeGameProgress(storedGame, game) as StoredGame & GameProgress);
};
