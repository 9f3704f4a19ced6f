import { BasketballPositionsShort as Position } from '@/constants/positions';
import type { BasketballPlayerEntry } from '@/records/basketballGames';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/** Ids of statistics, see `getPlayerStatsByGameId`. */
export interface PlayersOnCourtIds {
  guards: string[];
  forwards: string[];
  center: string[];
}

const BASKETBALL_GUARD_POSITIONS: readonly string[] = [Position.G, Position.PG, Position.SG];
const BASKETBALL_FORWARD_POSITIONS: readonly string[] = [Position.F, Position.PF, Position.SF];

type Entry = BasketballPlayerEntry;

const nameOf = ({ player }: Entry) => player.DisplayName.toUpperCase();
export const sortBasketballPlayersByName = (a: Entry, b: Entry) =>
  Number(nameOf(a) > nameOf(b)) - Number(nameOf(a) < nameOf(b));
export const sortBasketballPlayersByScore = (a: Entry, b: Entry) => (b.stats?.score ?? 0) - (a.stats?.score ?? 0);

const heightOf = ({ player }: Entry) => player.Height ?? 0;
/** Takes one player out of a group; the first of equals. */
const takerOf = (extreme: (...heights: number[]) => number) => (group: Entry[]) => {
  const height = extreme(...group.map(heightOf));
  return group.splice(
    group.findIndex((entry) => heightOf(entry) === height),
    1,
  );
};
const takeTallest = takerOf(Math.max);
const takeShortest = takerOf(Math.min);

/**
 * Who stands where on the drawn court: two guards, two forwards and a center, as far as positions and heights allow.
 * A live game shows who is on court, any other its starters.
 */
export const getBasketballPlayersOnFieldIds = (
  players: readonly Entry[],
  gameId: string,
  isLive: boolean,
  onCourt: readonly { playerId: string }[],
  starters: readonly Entry[],
): PlayersOnCourtIds => {
  const isOnCourt = ({ player }: Entry) => onCourt.some(({ playerId }) => playerId === player.PlayerId);
  const five = isLive && onCourt.length ? players.filter(isOnCourt) : starters;
  const at = (positions: readonly string[]) => five.filter(({ player }) => positions.includes(player.Position));
  const forwards = at(BASKETBALL_FORWARD_POSITIONS);
  const center = at([Position.C]);
  const guards = at(BASKETBALL_GUARD_POSITIONS);

  // The order of these steps decides who moves.
  if (!center.length && forwards.length) center.push(...takeTallest(forwards));
  if (center.length > 1) forwards.push(...takeTallest(center));
  while (guards.length > 2) (center.length ? forwards : center).push(...takeTallest(guards));
  while (forwards.length > 2) guards.push(...takeShortest(forwards));

  const idsOf = (group: readonly Entry[]) => group.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId));
  return {
    guards: idsOf(guards.sort(sortBasketballPlayersByName)),
    forwards: idsOf(forwards.sort(sortBasketballPlayersByName)),
    center: idsOf(center),
  };
};
