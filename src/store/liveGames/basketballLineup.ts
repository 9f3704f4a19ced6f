import { BasketballPositionsShort as Position } from '@/constants/positions';
import type { BasketballPlayerResponse } from '@/records/basketballGames';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/** Ids of the players' statistics. See `getPlayerStatsByGameId`. */
export interface OnCourtPlayerIds {
  guards: string[];
  forwards: string[];
  center: string[];
}

const BASKETBALL_GUARD_POSITIONS: readonly string[] = [Position.G, Position.PG, Position.SG];
const BASKETBALL_FORWARD_POSITIONS: readonly string[] = [Position.F, Position.PF, Position.SF];

type Entry = BasketballPlayerResponse;

const getName = ({ player }: Entry) => player.DisplayName.toUpperCase();
export const sortBasketballPlayersByName = (a: Entry, b: Entry) =>
  Number(getName(a) > getName(b)) - Number(getName(a) < getName(b));
export const sortBasketballPlayersByScore = (a: Entry, b: Entry) => (b.stats?.score ?? 0) - (a.stats?.score ?? 0);

const getHeight = ({ player }: Entry) => player.Height ?? 0;
/**
 * Creates a function that removes the tallest or shortest player from a group and returns them in a list. If several
 * have the same height, the first one is taken.
 */
const createPlayerTaker = (pickHeight: (...heights: number[]) => number) => (group: Entry[]) => {
  const height = pickHeight(...group.map(getHeight));
  return group.splice(
    group.findIndex((entry) => getHeight(entry) === height),
    1,
  );
};
const takeTallest = createPlayerTaker(Math.max);
const takeShortest = createPlayerTaker(Math.min);

/**
 * Arranges players on the displayed court: two guards, two forwards and a center, as far as positions and heights
 * allow. Live games show the players on the court, other games show the starters.
 */
export const getBasketballPlayersOnFieldIds = (
  players: readonly Entry[],
  gameId: string,
  isLive: boolean,
  onCourt: readonly { playerId: string }[],
  starters: readonly Entry[],
): OnCourtPlayerIds => {
  const isOnCourt = ({ player }: Entry) => onCourt.some(({ playerId }) => playerId === player.PlayerId);
  const shownPlayers = isLive && onCourt.length ? players.filter(isOnCourt) : starters;
  const filterByPosition = (positions: readonly string[]) =>
    shownPlayers.filter(({ player }) => positions.includes(player.Position));
  const forwards = filterByPosition(BASKETBALL_FORWARD_POSITIONS);
  const center = filterByPosition([Position.C]);
  const guards = filterByPosition(BASKETBALL_GUARD_POSITIONS);

  // The order of these steps determines which players are moved to another group.
  if (!center.length && forwards.length) center.push(...takeTallest(forwards));
  if (center.length > 1) forwards.push(...takeTallest(center));
  while (guards.length > 2) (center.length ? forwards : center).push(...takeTallest(guards));
  while (forwards.length > 2) guards.push(...takeShortest(forwards));

  const getIds = (group: readonly Entry[]) =>
    group.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId));
  return {
    guards: getIds(guards.sort(sortBasketballPlayersByName)),
    forwards: getIds(forwards.sort(sortBasketballPlayersByName)),
    center: getIds(center),
  };
};
