import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { once, remembered } from '../core/memory';
import { refuse } from '../core/refusal';
import { baseballPlayers } from './baseball/players';
import { basketballPlayers } from './basketball/players';
import { footballPlayers } from './football/players';
import type { Sport } from './gameweeks';

export interface Player {
  id: string;
  sport: Sport;
  slug: string;
  /** "Milo Dervane", "M. Dervane", "Dervane" */
  name: string;
  matchName: string;
  shortName: string;
  born: number;
  country: string;
  /** In centimetres. */
  height: number;
  shirtNumber: number;
  position: string;
  /** What else filters call his position: "Shortstop" and "MI" for "SS". */
  otherPositions?: readonly string[];
  /** Where he stands on the field, the usual place first. */
  places: string[];
  /** From 1 to 100. */
  talent: number;
  /** The latest last. Nothing after `to` means that he is without a club. */
  clubs: { team: string; from: number; to?: number }[];
  contractEnd: number;
  hasCards: boolean;
}

const MAKERS: Record<Sport, () => Player[]> = {
  [Sports.VexaloFootball]: footballPlayers,
  [Sports.VexaloBasketball]: basketballPlayers,
  [Sports.VexaloBaseball]: baseballPlayers,
};
export const playersOf = remembered(3, (sport: Sport): Player[] => MAKERS[sport]());
const byId = once(() => {
  const players = Object.keys(MAKERS).flatMap((sport) => playersOf(sport as Sport));
  return new Map(players.map((player) => [player.id, player]));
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
