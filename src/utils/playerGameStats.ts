type Stats = object | null | undefined;
const hasAnyField =
  (...fields: string[]) =>
  (stats: Stats): boolean =>
    !!stats && fields.some((field) => (stats as Record<string, unknown>)[field] !== undefined);

// Stats don't include their sport, so these functions recognize the sport by fields that other sports don't have.
export const isFootballPlayerGameStats = hasAnyField('YellowCard', 'Goals');
export const isBasketballPlayerGameStats = hasAnyField('defRebounds', 'threePtAtt');
export const isBaseballPlayerGameStats = hasAnyField('AtBats', 'EliminatedBatters');

/** Returns a player's minutes in a game. Always 0 in baseball, which doesn't count minutes. */
export const getMinutesPlayed = (stats: Stats): number => {
  const { mins_played = 0, minutes = 0 } = (stats ?? {}) as { mins_played?: number; minutes?: number };
  if (isFootballPlayerGameStats(stats)) return mins_played;
  return isBasketballPlayerGameStats(stats) ? minutes : 0;
};
