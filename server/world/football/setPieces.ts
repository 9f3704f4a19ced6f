import { GameEventTypes } from '@/constants/liveEvents';
import { countByValue } from '../../core/groups';
import type { Game, Player } from '../types';
import { scriptOf } from './script';

const countByPlayer = (players: readonly Player[]) => [...countByValue(players)].sort(([, a], [, b]) => b - a);
const eventsOf = (team: string, games: readonly Game[]) =>
  games.flatMap((game) => scriptOf(game).events.filter((event) => event.team === team));

/**
 * Returns the players who took a team's penalties in the given games, with the number of penalties that each one took
 * and scored.
 */
export const penaltyTakersOf = (team: string, games: readonly Game[]) => {
  const penalties = eventsOf(team, games).filter(({ kind }) => kind === GameEventTypes.PG || kind === 'missed penalty');
  return countByPlayer(penalties.map(({ by }) => by)).map(([player, total]) => {
    const scored = penalties.filter(({ by, kind }) => by === player && kind === GameEventTypes.PG).length;
    return { player, total, scored };
  });
};

/**
 * Simulated games have no corners or free kicks. Instead, a goal counts as coming from one if its minute is divisible
 * by this number.
 */
const SET_PIECE_GOAL_INTERVAL = 3;

/** Returns the players whose corners and free kicks led to goals, with the number of these goals. */
export const setPieceAssistersOf = (team: string, games: readonly Game[]) =>
  countByPlayer(
    eventsOf(team, games).flatMap(({ kind, minute, other }) =>
      kind === GameEventTypes.G && other && minute % SET_PIECE_GOAL_INTERVAL === 0 ? [other] : [],
    ),
  ).map(([player, total]) => ({ player, total }));
