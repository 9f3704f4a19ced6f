import { getOddsForGame, getPlayerOddsForNextGame } from '@/utils/odds';
import { roundTo } from '../../core/numbers';
import { findTeam } from '../teams';
import type { Game } from '../types';

/** Approximates e to the power of `-rate` with basic arithmetic, so that the result is the same on every machine. */
const approximateExpOfNegative = (rate: number) =>
  1 / (1 + rate + rate ** 2 / 2 + rate ** 3 / 6 + rate ** 4 / 24 + rate ** 5 / 120);

/**
 * Returns the number of goals that each side is expected to score. `strengthDifference` is positive if the home side is
 * stronger.
 */
export const getExpectedGoals = (strengthDifference: number) => ({
  home: 1.45 * (1 + Math.max(-0.75, strengthDifference / 45)),
  away: 1.15 * (1 + Math.max(-0.75, -strengthDifference / 45)),
});

const toDecimalOdds = (probability: number) => roundTo(0.96 / Math.min(Math.max(probability, 0.01), 0.97), 2);

/**
 * Returns the odds on a side's number of goals. Despite their names, `home` is for more than `line` goals, and `away`
 * for fewer.
 */
const toGoalOdds = (goals: number, line: 0.5 | 2.5) => {
  const fewerProbability =
    line === 0.5 ? approximateExpOfNegative(goals) : approximateExpOfNegative(goals) * (1 + goals + goals ** 2 / 2);
  return { home: toDecimalOdds(1 - fewerProbability), away: toDecimalOdds(fewerProbability) };
};

/** Returns a bookmaker's decimal odds for a game. */
export const oddsOf = (game: Game) => {
  const strengthDifference = findTeam(game.home).strength - findTeam(game.away).strength;
  const goals = getExpectedGoals(strengthDifference);
  const drawProbability = Math.max(0.12, 0.28 - Math.abs(strengthDifference) / 250);
  const homeShare = Math.min(Math.max(0.5 + (goals.home - goals.away) / 3.2, 0.06), 0.94);
  return {
    result: {
      home: toDecimalOdds((1 - drawProbability) * homeShare),
      draw: toDecimalOdds(drawProbability),
      away: toDecimalOdds((1 - drawProbability) * (1 - homeShare)),
    },
    goals: {
      home_goals500: toGoalOdds(goals.home, 0.5),
      away_goals500: toGoalOdds(goals.away, 0.5),
      home_goals2500: toGoalOdds(goals.home, 2.5),
      away_goals2500: toGoalOdds(goals.away, 2.5),
    },
  };
};

/**
 * Returns how likely a team is to win, to keep a clean sheet, and to score or concede at least three goals, in whole
 * percent. The probabilities are calculated from the odds in the same way as in the app.
 */
export const getResultProbabilities = (game: Game, team: string) => {
  const isHome = team === game.home;
  const { result, goals } = oddsOf(game);
  const { csProb, threeGsProb, threeGcProb } = getPlayerOddsForNextGame(isHome, goals);
  return {
    win: getOddsForGame(result)?.[isHome ? 'home' : 'away'] ?? 0,
    cleanSheet: Math.round(csProb),
    threeScored: Math.round(threeGsProb),
    threeConceded: Math.round(threeGcProb),
  };
};
