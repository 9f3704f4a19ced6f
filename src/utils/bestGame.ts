import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { StatsWithGame } from '@/records/games';

interface PlayedGame {
  score?: number;
  minutes?: number;
}

/** The place of the game that counts: the first of the best ones. A game that he did not play never beats the first. */
export const getBasketballBestGameIndex = (games: readonly PlayedGame[] | null | undefined): number =>
  (games ?? []).reduce(
    (best, { score = 0, minutes = 0 }, i, all) => (minutes > 0 && score > (all[best]?.score ?? 0) ? i : best),
    0,
  );

export const hasGameStarted = ({ game }: StatsWithGame) => !!game && !NOT_STARTED_GAME_STATUSES.includes(game.Status);

/** The best score among the games that have begun, the first of equals; -1 without any. */
export const getBestGameIndex = (games: readonly BasketballStatsRecord[]) => {
  const scores = games.map((game) => (hasGameStarted(game) ? (game.score ?? -1) : -1));
  const best = Math.max(-1, ...scores);
  return best > -1 ? scores.indexOf(best) : -1;
};
