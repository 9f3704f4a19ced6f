import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { StatsGameFields } from '@/records/games';

interface ScoreAndMinutes {
  score?: number;
  minutes?: number;
}

/**
 * Returns the index of the game with the best score. Games that the player missed don't count, except for the first
 * game in the list, which is the default.
 */
export const getBasketballBestGameIndex = (games: readonly ScoreAndMinutes[] | null | undefined): number =>
  (games ?? []).reduce(
    (best, { score = 0, minutes = 0 }, i, allGames) => (minutes > 0 && score > (allGames[best]?.score ?? 0) ? i : best),
    0,
  );

export const hasGameStarted = ({ game }: StatsGameFields) => !!game && !NOT_STARTED_GAME_STATUSES.includes(game.Status);

/**
 * Returns the index of the game with the best score among those that have started, or -1 if none of these scores is
 * above -1.
 */
export const getBestGameIndex = (games: readonly BasketballStatsRecord[]) => {
  const scores = games.map((game) => (hasGameStarted(game) ? (game.score ?? -1) : -1));
  const best = Math.max(-1, ...scores);
  return best > -1 ? scores.indexOf(best) : -1;
};
