type Stats = object | null | undefined;
const hasOneOf =
  (...fields: string[]) =>
  (stats: Stats): boolean =>
    !!stats && fields.some((field) => (stats as Record<string, unknown>)[field] !== undefined);

// Each sport's statistics of a player in a game are told by what only they hold.
export const isFootballPlayerGameStats = hasOneOf('YellowCard', 'Goals');
export const isBasketballPlayerGameStats = hasOneOf('defRebounds', 'threePtAtt');
export const isBaseballPlayerGameStats = hasOneOf('AtBats', 'EliminatedBatters');

/** 0 in baseball, which counts none. */
export const getMinutesPlayed = (stats: Stats): number => {
  const { mins_played = 0, minutes = 0 } = (stats ?? {}) as { mins_played?: number; minutes?: number };
  if (isFootballPlayerGameStats(stats)) return mins_played;
  return isBasketballPlayerGameStats(stats) ? minutes : 0;
};
