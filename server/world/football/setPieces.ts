import { GameEventTypes } from '@/constants/liveEvents';
import { counted } from '../../core/groups';
import type { Game, Player } from '../types';
import { scriptOf } from './script';

const count = (players: readonly Player[]) => [...counted(players)].sort(([, a], [, b]) => b - a);
const eventsOf = (team: string, games: readonly Game[]) =>
  games.flatMap((game) => scriptOf(game).events.filter((event) => event.team === team));

/** Who took a team's penalties in some games: how many, and how many went in. */
export const penaltyTakersOf = (team: string, games: readonly Game[]) => {
  const penalties = eventsOf(team, games).filter(({ kind }) => kind === GameEventTypes.PG || kind === 'missed penalty');
  return count(penalties.map(({ by }) => by)).map(([player, total]) => {
    const scored = penalties.filter(({ by, kind }) => by === player && kind === GameEventTypes.PG).length;
    return { player, total, scored };
  });
};

/** One goal in so many comes from a corner or a free kick. */
const DEAD_BALL_EVERY = 3;

/** Whose corners and free kicks led to goals, and how many. */
export const deadBallAssistsOf = (team: string, games: readonly Game[]) =>
  count(
    eventsOf(team, games).flatMap(({ kind, minute, other }) =>
      kind === GameEventTypes.G && other && minute % DEAD_BALL_EVERY === 0 ? [other] : [],
    ),
  ).map(([player, total]) => ({ player, total }));
