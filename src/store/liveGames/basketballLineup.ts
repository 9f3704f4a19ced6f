import { BasketballPositionsShort as Position } from '@/constants/positions';
import type { BasketballGamePlayer } from '@/records/basketballGames';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/** Ids of the players' statistics. See `getPlayerStatsByGameId`. */
export interface OnCourtPlayerIds {
  guards: string[];
  forwards: string[];
  center: string[];
}

const BASKETBALL_GUARD_POSITIONS: readonly string[] = [Position.G, Position.PG, Position.SG];
const BASKETBALL_FORWARD_POSITIONS: readonly string[] = [Position.F, Position.PF, Position.SF];

type GamePlayer = BasketballGamePlayer;

const getUpperCaseName = ({ player }: GamePlayer) => player.DisplayName.toUpperCase();
export const sortBasketballPlayersByName = (a: GamePlayer, b: GamePlayer) =>
  Number(getUpperCaseName(a) > getUpperCaseName(b)) - Number(getUpperCaseName(a) < getUpperCaseName(b));
export const sortBasketballPlayersByScore = (a: GamePlayer, b: GamePlayer) =>
  (b.stats?.score ?? 0) - (a.stats?.score ?? 0);

const getHeight = ({ player }: GamePlayer) => player.Height ?? 0;
/**
 * Creates a function that removes the tallest or shortest player from a group and returns them in a list. If several
 * have the same height, the first one is removed.
 */
const createPlayerRemover = (pickHeight: (...heights: number[]) => number) => (group: GamePlayer[]) => {
  const height = pickHeight(...group.map(getHeight));
  return group.splice(
    group.findIndex((entry) => getHeight(entry) === height),
    1,
  );
};
const removeTallestPlayer = createPlayerRemover(Math.max);
const removeShortestPlayer = createPlayerRemover(Math.min);

/**
 * Arranges a team's players on the displayed court: two guards, two forwards and a center, if possible. A live game
 * shows the players who are on the court, if known. Other games show the starters.
 */
export const getBasketballPlayersOnFieldIds = (
  players: readonly GamePlayer[],
  gameId: string,
  isLive: boolean,
  onCourt: readonly { playerId: string }[],
  starters: readonly GamePlayer[],
): OnCourtPlayerIds => {
  const isOnCourt = ({ player }: GamePlayer) => onCourt.some(({ playerId }) => playerId === player.PlayerId);
  const shownPlayers = isLive && onCourt.length ? players.filter(isOnCourt) : starters;
  const filterByPosition = (positions: readonly string[]) =>
    shownPlayers.filter(({ player }) => positions.includes(player.Position));
  const forwards = filterByPosition(BASKETBALL_FORWARD_POSITIONS);
  const center = filterByPosition([Position.C]);
  const guards = filterByPosition(BASKETBALL_GUARD_POSITIONS);

  // The order of these steps determines which players are moved to another group.
  if (!center.length && forwards.length) center.push(...removeTallestPlayer(forwards));
  if (center.length > 1) forwards.push(...removeTallestPlayer(center));
  while (guards.length > 2) (center.length ? forwards : center).push(...removeTallestPlayer(guards));
  while (forwards.length > 2) guards.push(...removeShortestPlayer(forwards));

  const getStatsIds = (group: readonly GamePlayer[]) =>
    group.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId));
  return {
    guards: getStatsIds(guards.sort(sortBasketballPlayersByName)),
    forwards: getStatsIds(forwards.sort(sortBasketballPlayersByName)),
    center: getStatsIds(center),
  };
};
