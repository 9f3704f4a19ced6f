import { getOddsForGame, getPlayerOddsForNextGame } from '@/utils/odds';
import { rounded } from '../../core/numbers';
import { findTeam } from '../teams';
import type { Game } from '../types';

/** Powers of e, by plain arithmetic: the same on every machine. */
const decay = (rate: number) => 1 / (1 + rate + rate ** 2 / 2 + rate ** 3 / 6 + rate ** 4 / 24 + rate ** 5 / 120);

/** How many goals both sides can hope for, by how much stronger the home side is. */
export const expectedGoals = (difference: number) => ({
  home: 1.45 * (1 + Math.max(-0.75, difference / 45)),
  away: 1.15 * (1 + Math.max(-0.75, -difference / 45)),
});

const decimal = (chance: number) => rounded(0.96 / Math.min(Math.max(chance, 0.01), 0.97), 2);

/** `home` pays for more goals than that, `away` for fewer. */
const market = (goals: number, line: 0.5 | 2.5) => {
  const fewer = line === 0.5 ? decay(goals) : decay(goals) * (1 + goals + goals ** 2 / 2);
  return { home: decimal(1 - fewer), away: decimal(fewer) };
};

/** A bookmaker's decimal odds. */
export const oddsOf = (game: Game) => {
  const difference = findTeam(game.home).strength - findTeam(game.away).strength;
  const goals = expectedGoals(difference);
  const draw = Math.max(0.12, 0.28 - Math.abs(difference) / 250);
  const share = Math.min(Math.max(0.5 + (goals.home - goals.away) / 3.2, 0.06), 0.94);
  return {
    result: { home: decimal((1 - draw) * share), draw: decimal(draw), away: decimal((1 - draw) * (1 - share)) },
    goals: {
      home_goals500: market(goals.home, 0.5),
      away_goals500: market(goals.away, 0.5),
      home_goals2500: market(goals.home, 2.5),
      away_goals2500: market(goals.away, 2.5),
    },
  };
};

/** What one side can expect, in whole per cent: the same as the app makes of these odds, where it has them. */
export const chancesOf = (game: Game, team: string) => {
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
