import { weakMapMemoize } from '@reduxjs/toolkit';
import type { GameRow } from '@/records/games';
import { baseballDetailsAdapter } from '@/store/liveGames/liveBaseballSlices';
import { basketballDetailsAdapter } from '@/store/liveGames/liveBasketballSlices';
import type { Records } from '@/store/recordCache';
import type { RootState } from '@/store/store';
import { getGameStanding } from '@/utils/gameStanding';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { footballGamesAdapter } from './footballGamesSlice';

export interface GameCaches {
  footballGames: Records<RootState['footballGames']>;
  liveBasketballGameDetails: Records<RootState['liveBasketballGameDetails']>;
  liveBaseballGamesDetails: Records<RootState['liveBaseballGamesDetails']>;
}

/** Where a game of any sport stands: the one record of it that every screen reads. */
export const selectGameRow = (state: GameCaches, gameId: string): GameRow | undefined =>
  footballGamesAdapter.selectById(state.footballGames, gameId)?.game ??
  basketballDetailsAdapter.selectById(state.liveBasketballGameDetails, gameId) ??
  baseballDetailsAdapter.selectById(state.liveBaseballGamesDetails, gameId);

const lay = weakMapMemoize((row: object, game: GameRow) => ({
  ...row,
  ...getGameStanding(game),
  ...withoutAbsent({ liveDetails: game.LiveDetails }),
}));
/** What a list or a page keeps of a game, as it stands now. It gives the same object until one of the two changes. */
export const withStanding = <Row extends { gameId: string }>(state: GameCaches, row: Row): Row => {
  const game = selectGameRow(state, row.gameId);
  return game ? (lay(row, game) as object as Row) : row;
};
