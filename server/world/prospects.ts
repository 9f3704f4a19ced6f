import { MatchupDifficulties, PickScoreGroups } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { roundTo } from '../core/numbers';
import { availabilityOf, isOut } from './availability';
import { getWindowAverages, averagesOf } from './averages';
import type { Sport } from './gameweeks';
import { getTeamIdInGame } from './squads';
import { findTeam, opponentOf } from './teams';
import type { Game, Player } from './types';

/** Predictions for players, based on their averages and the upcoming game. */

const PROJECTION_GAME_COUNT = 15;
/** Minimum cost of a player. It is higher in football because even substitutes start with 20 points. */
const MIN_COSTS: Record<Sport, number> = {
  [Sports.VexaloFootball]: 20,
  [Sports.VexaloBasketball]: 5,
  [Sports.VexaloBaseball]: 1,
};

/** Returns a player's cost, which counts toward the cap of a lineup. */
export const getPlayerCost = (player: Player, now: number) => {
  const { total } = getWindowAverages(player, player.sport === Sports.VexaloBasketball ? 5 : 15, now);
  return Math.max(MIN_COSTS[player.sport], Math.round(total));
};

/** Returns how favorable a game is for a team, from -1 (much stronger opponent) to 1 (much weaker opponent). */
export const rateTeamMatchup = (team: string, game: Game) => {
  const advantage = team === game.home ? 4 : -4;
  return Math.min(Math.max((findTeam(team).strength - opponentOf(game, team).strength + advantage) / 30, -1), 1);
};
export const rateMatchup = (player: Player, game: Game) => rateTeamMatchup(getTeamIdInGame(player, game), game);

const MATCHUP_DIFFICULTIES: [from: number, label: MatchupDifficulties][] = [
  [0.4, MatchupDifficulties.Great],
  [0.05, MatchupDifficulties.Good],
  [-0.35, MatchupDifficulties.Decent],
  [-1, MatchupDifficulties.Bad],
];
export const toMatchupDifficulty = (matchupRating: number) =>
  MATCHUP_DIFFICULTIES.find(([from]) => matchupRating >= from)?.[1];

/** Returns a player's expected score and minutes in a game. */
export const projectionOf = (player: Player, game: Game, now: number) => {
  const { total, played, games, minutes: averageMinutes } = averagesOf(player, PROJECTION_GAME_COUNT, now);
  if (isOut(player, game.gameweek) || total < 0) return { score: 0, minutes: 0 };
  const { reliability } = availabilityOf(player, game.gameweek);
  const minutes = Math.round(((averageMinutes * played) / games) * (reliability / 100));
  return { score: roundTo(total * (1 + rateMatchup(player, game) * 0.15), 1), minutes };
};

const PICK_SCORE_GRADES: [from: number, grade: PickScoreGroups][] = [
  [66, PickScoreGroups.AAA],
  [62, PickScoreGroups.AA],
  [58, PickScoreGroups.A],
  [54, PickScoreGroups.B],
  [50, PickScoreGroups.C],
  [46, PickScoreGroups.D],
  [42, PickScoreGroups.E],
  [0, PickScoreGroups.F],
];
/** Returns a grade from AAA to F that shows how good a pick the player is for a game. */
export const pickScoreOf = (player: Player, game: Game, now: number): PickScoreGroups => {
  const { score } = projectionOf(player, game, now);
  return PICK_SCORE_GRADES.find(([from]) => score >= from)?.[1] ?? PickScoreGroups.F;
};
