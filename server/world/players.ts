import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { once, remembered } from '../core/memory';
import { refuse } from '../core/refusal';
import { baseballPlayers } from './baseball/players';
import { basketballPlayers } from './basketball/players';
import { footballPlayers } from './football/players';
import { SPORTS, type Sport } from './gameweeks';
import type { Player } from './types';

const MAKERS: Record<Sport, () => Player[]> = {
  [Sports.VexaloFootball]: footballPlayers,
  [Sports.VexaloBasketball]: basketballPlayers,
  [Sports.VexaloBaseball]: baseballPlayers,
};
export const playersOf = remembered(3, (sport: Sport): Player[] => MAKERS[sport]());
const byId = once(() => {
  return new Map(SPORTS.flatMap(playersOf).map((player) => [player.id, player]));
});

export const findPlayer = (id = ''): Player =>
  byId().get(id) ?? refuse(BasicError.NotFound, `There is no player "${id}"`);

/** His club at an instant. */
export const clubAt = (player: Player, instant: number): string | undefined =>
  player.clubs.find(({ from, to = Infinity }) => from <= instant && instant < to)?.team;

export const ageOf = ({ born }: Player, now: number) => {
  const [birth, today] = [new Date(born), new Date(now)];
  const years = today.getUTCFullYear() - birth.getUTCFullYear();
  return Date.UTC(today.getUTCFullYear(), birth.getUTCMonth(), birth.getUTCDate()) > now ? years - 1 : years;
};
/** Until when he counts as under 23: the end of the season in which he turns 23. */
export const under23End = ({ born }: Player) => Date.UTC(new Date(born).getUTCFullYear() + 23, 6, 1);
