import { BaseballPositionsShort as Position } from '@/constants/positions';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BaseballLineupResultCardRecord, BasketballLineupResultCardRecord } from '@/records/results';
import { getBestGameIndex } from '@/utils/bestGame';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/**
 * For each card the id of its player's statistics in his best game, or in the first one before he has played. It is
 * empty without a game.
 */
export const getBasketballLineupStatsByGameIds = (
  cards: readonly BasketballLineupResultCardRecord[] | null | undefined,
): string[] =>
  (cards ?? []).map(({ player, games }) => {
    const game = games?.[Math.max(0, getBestGameIndex(games))];
    return game ? getPlayerStatsByGameId(player.PlayerId, game.gameId) : '';
  });

/** The same for the first game of each baseball card. */
export const getBaseballLineupStatsByGameIds = (
  cards: readonly BaseballLineupResultCardRecord[] | null | undefined,
): string[] =>
  (cards ?? []).map(({ player, games }) =>
    games?.[0] ? getPlayerStatsByGameId(player.PlayerId, games[0].GameId) : '',
  );

const PITCHERS: readonly string[] = [Position.SP, Position.RP];
const HITTERS: readonly string[] = [Position.MI, Position.CI, Position.OF, Position.EXH];

/** What a baseball player has made of his games in that place of the lineup: pitchers pitch, hitters bat. */
export const getBaseballTotalScore = (
  position: string | undefined,
  games: readonly BaseballStatsRecord[] | null | undefined,
): number => {
  const isIn = (positions: readonly string[]) => !!position && positions.includes(position);
  const field = isIn(PITCHERS) ? 'PitchingScore' : isIn(HITTERS) ? 'BattingScore' : 'Score';
  return (games ?? []).reduce((sum, game) => sum + (game[field] ?? 0), 0);
};
