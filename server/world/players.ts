import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { lazy, memoize } from '../core/memory';
import { refuse } from '../core/refusal';
import { baseballPlayers } from './baseball/players';
import { basketballPlayers } from './basketball/players';
import { footballPlayers } from './football/players';
import { SPORTS, type Sport } from './gameweeks';
import type { Player } from './types';

const PLAYER_CREATORS: Record<Sport, () => Player[]> = {
  [Sports.VexaloFootball]: footballPlayers,
  [Sports.VexaloBasketball]: basketballPlayers,
  [Sports.VexaloBaseball]: baseballPlayers,
};
export const playersOf = memoize(3, (sport: Sport): Player[] => PLAYER_CREATORS[sport]());
const getPlayersById = lazy(() => {
  return new Map(SPORTS.flatMap(playersOf).map((player) => [player.id, player]));
});

export const findPlayer = (id = ''): Player =>
  getPlayersById().get(id) ?? refuse(BasicError.NotFound, `There is no player "${id}"`);

/** Returns the id of a player's club at the given time, or `undefined` if they had none. */
export const clubIdAt = (player: Player, timestamp: number): string | undefined =>
  player.clubs.find(({ from, to = Infinity }) => from <= timestamp && timestamp < to)?.team;

export const ageOf = ({ born }: Player, now: number) => {
  const [birthDate, today] = [new Date(born), new Date(now)];
  const years = today.getUTCFullYear() - birthDate.getUTCFullYear();
  return Date.UTC(today.getUTCFullYear(), birthDate.getUTCMonth(), birthDate.getUTCDate()) > now ? years - 1 : years;
};
/** Returns the date from which a player no longer counts as under 23: July 1 of the year in which they turn 23. */
export const getUnder23EndDate = ({ born }: Player) => Date.UTC(new Date(born).getUTCFullYear() + 23, 6, 1);
