import { BaseballPositionsShort as Position } from '@/constants/positions';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BaseballLineupResultCardRecord, BasketballLineupResultCardRecord } from '@/records/results';
import { getBestGameIndex } from '@/utils/bestGame';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/**
 * Returns, for each card, the id of the player's stats in their best game, or in their first game if none has started.
 * The id is empty if the player has no game.
 */
export const getBasketballLineupStatsByGameIds = (
  cards: readonly BasketballLineupResultCardRecord[] | null | undefined,
): string[] =>
  (cards ?? []).map(({ player, games }) => {
    const game = games?.[Math.max(0, getBestGameIndex(games))];
    return game ? getPlayerStatsByGameId(player.PlayerId, game.gameId) : '';
  });

/**
 * Returns, for each card, the id of the player's stats in their first game. The id is empty if the player has no game.
 */
export const getBaseballLineupStatsByGameIds = (
  cards: readonly BaseballLineupResultCardRecord[] | null | undefined,
): string[] =>
  (cards ?? []).map(({ player, games }) =>
    games?.[0] ? getPlayerStatsByGameId(player.PlayerId, games[0].GameId) : '',
  );

const PITCHER_POSITIONS: readonly string[] = [Position.SP, Position.RP];
const HITTER_POSITIONS: readonly string[] = [Position.MI, Position.CI, Position.OF, Position.EXH];

/**
 * Returns a player's total score in the gameweek. Players lined up as pitchers only score by pitching, and those lined
 * up as hitters only by batting.
 */
export const getBaseballTotalScore = (
  position: string | undefined,
  games: readonly BaseballStatsRecord[] | null | undefined,
): number => {
  const isIn = (positions: readonly string[]) => !!position && positions.includes(position);
  const scoreField = isIn(PITCHER_POSITIONS) ? 'PitchingScore' : isIn(HITTER_POSITIONS) ? 'BattingScore' : 'Score';
  return (games ?? []).reduce((sum, game) => sum + (game[scoreField] ?? 0), 0);
};
