import type { FeaturedGameRecord } from '@/records/games';
import type { LandingPageGamesRecord } from '@/records/gameweeks';

const NOBODY: string[] = [];
/** The manager's players in a game that count: before a gameweek all that he owns, then those in his lineups. */
export const getPlayersOfGame = (game: FeaturedGameRecord | undefined, isFutureGW: boolean): string[] =>
  (isFutureGW ? game?.playersGalleryIds : game?.playersLinedUpIds) ?? NOBODY;

/** A row of two games is low where neither has players to show. */
export const gameIsSmall = (
  first: FeaturedGameRecord | undefined,
  second: FeaturedGameRecord | undefined,
  isFutureGW: boolean,
): boolean => ![first, second].some((game) => getPlayersOfGame(game, isFutureGW).length);

const HEIGHTS = [247, 319, 391] as const;

/** How high the tile is: it grows by each row with players. */
export const getField = ({ featuredGames = [] }: LandingPageGamesRecord, isFutureGW: boolean) => {
  const [first, second, third, fourth] = featuredGames;
  const rows = [gameIsSmall(first, second, isFutureGW), gameIsSmall(third, fourth, isFutureGW)];
  return HEIGHTS[rows.filter((isSmall) => !isSmall).length as 0 | 1 | 2];
};
