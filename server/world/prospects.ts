import { MatchupDifficulties, PickScoreGroups } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { rounded } from '../core/numbers';
import { availabilityOf, isOut } from './availability';
import { averagesIn, averagesOf } from './averages';
import type { Sport } from './gameweeks';
import { teamIn } from './squads';
import { findTeam, opponentOf } from './teams';
import type { Game, Player } from './types';

/** What is expected of players: their averages, bent by the game that comes. */

const USUAL = 15;
/** Football's scores begin where the others end. */
const LEAST_COST: Record<Sport, number> = {
  [Sports.VexaloFootball]: 20,
  [Sports.VexaloBasketball]: 5,
  [Sports.VexaloBaseball]: 1,
};

/** The points that a player takes of a capped lineup's budget. */
export const costOf = (player: Player, now: number) => {
  const { total } = averagesIn(player, player.sport === Sports.VexaloBasketball ? 5 : 15, now);
  return Math.max(LEAST_COST[player.sport], Math.round(total));
};

/** From -1, a much stronger opponent, to 1. */
export const matchupOfTeam = (team: string, game: Game) => {
  const advantage = team === game.home ? 4 : -4;
  return Math.min(Math.max((findTeam(team).strength - opponentOf(game, team).strength + advantage) / 30, -1), 1);
};
export const matchupOf = (player: Player, game: Game) => matchupOfTeam(teamIn(player, game), game);

const DIFFICULTIES: [from: number, label: MatchupDifficulties][] = [
  [0.4, MatchupDifficulties.Great],
  [0.05, MatchupDifficulties.Good],
  [-0.35, MatchupDifficulties.Decent],
  [-1, MatchupDifficulties.Bad],
];
export const difficultyOf = (matchup: number) => DIFFICULTIES.find(([from]) => matchup >= from)?.[1];

/** The score and the minutes that a player can expect in a game. */
export const projectionOf = (player: Player, game: Game, now: number) => {
  const { total, played, games, minutes: usual } = averagesOf(player, USUAL, now);
  if (isOut(player, game.gameweek) || total < 0) return { score: 0, minutes: 0 };
  const { reliability } = availabilityOf(player, game.gameweek);
  const minutes = Math.round(((usual * played) / games) * (reliability / 100));
  return { score: rounded(total * (1 + matchupOf(player, game) * 0.15), 1), minutes };
};

const GRADES: [from: number, grade: PickScoreGroups][] = [
  [66, PickScoreGroups.AAA],
  [62, PickScoreGroups.AA],
  [58, PickScoreGroups.A],
  [54, PickScoreGroups.B],
  [50, PickScoreGroups.C],
  [46, PickScoreGroups.D],
  [42, PickScoreGroups.E],
  [0, PickScoreGroups.F],
];
/** How good a pick he is for a game, from AAA to F. */
export const pickScoreOf = (player: Player, game: Game, now: number): PickScoreGroups => {
  const { score } = projectionOf(player, game, now);
  return GRADES.find(([from]) => score >= from)?.[1] ?? PickScoreGroups.F;
};
