import { weakMapMemoize } from '@reduxjs/toolkit';
import type { GameRow, GameStanding } from '@/records/games';
import { baseballDetailsAdapter } from '@/store/liveGames/liveBaseballSlices';
import { basketballDetailsAdapter } from '@/store/liveGames/liveBasketballSlices';
import type { Records } from '@/store/recordCache';
import type { RootState } from '@/store/store';
import { footballGamesAdapter } from './footballGamesSlice';

export interface GameCaches {
  footballGames: Records<RootState['footballGames']>;
  liveBasketballGameDetails: Records<RootState['liveBasketballGameDetails']>;
  liveBaseballGamesDetails: Records<RootState['liveBaseballGamesDetails']>;
}

/** Where a game of any sport stands: the one record of it that every screen reads. */
export const selectGameRow = (state: GameCaches, gameId: string): GameRow | undefined =>
  basketballDetailsAdapter.selectById(state.liveBasketballGameDetails, gameId) ??
  baseballDetailsAdapter.selectById(state.liveBaseballGamesDetails, gameId) ??
  footballGamesAdapter.selectById(state.footballGames, gameId)?.game;

const join = weakMapMemoize((kept: object, game: GameRow): GameStanding => ({
  ...kept,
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
/** What a list or a page keeps of a game, with where it stands now. The same object until one of the two changes. */
export const withStanding = <Kept extends { gameId: string }>(state: GameCaches, kept: Kept) => {
  const game = selectGameRow(state, kept.gameId);
  return game && (join(kept, game) as Kept & GameStanding);
};
