import type { FeaturedGameRecord } from '@/records/games';
import type { LandingPageGamesRecord } from '@/records/gameweeks';

const NO_PLAYER_IDS: string[] = [];
/**
 * Returns the ids of the user's players in a game. Before the gameweek starts, these are all players that the user
 * owns, and afterwards only those in lineups.
 */
export const getUserPlayerIdsInGame = (game: FeaturedGameRecord | undefined, isFutureGW: boolean): string[] =>
  (isFutureGW ? game?.playersGalleryIds : game?.playersLinedUpIds) ?? NO_PLAYER_IDS;

/** Whether a row of two games needs less height because neither has players to show. */
export const gameIsSmall = (
  first: FeaturedGameRecord | undefined,
  second: FeaturedGameRecord | undefined,
  isFutureGW: boolean,
): boolean => ![first, second].some((game) => getUserPlayerIdsInGame(game, isFutureGW).length);

const TILE_HEIGHTS = [247, 319, 391] as const;

/** Returns the height of the tile, which depends on how many rows have players to show. */
export const getField = ({ featuredGames = [] }: LandingPageGamesRecord, isFutureGW: boolean) => {
  const [first, second, third, fourth] = featuredGames;
  const areRowsSmall = [gameIsSmall(first, second, isFutureGW), gameIsSmall(third, fourth, isFutureGW)];
  return TILE_HEIGHTS[areRowsSmall.filter((isSmall) => !isSmall).length as 0 | 1 | 2];
};
