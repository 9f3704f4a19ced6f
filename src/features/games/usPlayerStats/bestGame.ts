import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { StatsWithGame } from '@/records/games';

export const hasGameStarted = ({ game }: StatsWithGame) => !!game && !NOT_STARTED_GAME_STATUSES.includes(game.Status);

/** The best score among the games that have begun, the first of equals; -1 without any. */
export const getBestGameIndex = (games: readonly BasketballStatsRecord[]) => {
  const scores = games.map((game) => (hasGameStarted(game) ? (game.score ?? -1) : -1));
  const best = Math.max(-1, ...scores);
  return best > -1 ? scores.indexOf(best) : -1;
};
