/** Tabs of the scout screen. */
export const ScoutPlayersTabs = {
  overview: 'Overview',
  playerFinder: 'Advanced search',
  playerRankings: 'Player rankings',
  priceAlerts: 'Price alerts',
  trendingPlayers: 'Trending players',
  watchlists: 'Watchlists',
} as const;
export type ScoutPlayersTabs = (typeof ScoutPlayersTabs)[keyof typeof ScoutPlayersTabs];

/**
 * Number of top performers that the overview shows for each position. If the current gameweek has fewer for any
 * position, the previous gameweek is shown.
 */
export const FEATURED_PERFORMERS_BY_POSITION = 5;
export const TRENDING_PLAYERS_DISPLAYED = 4;
/** Minimum age of a complete overview before it is refetched when the user returns to it. */
export const OVERVIEW_REFRESH_DELAY_MINUTES = 15;

/** Number of filtered search results shown initially, and number added whenever the user nears the end of the list. */
export const DISPLAYED_FILTERED_SEARCH_RESULTS_INITIAL_NUMBER = 40;
export const DISPLAYED_FILTERED_SEARCH_RESULTS_BATCH_SIZE = 20;
/** Number of recently viewed players that are listed. */
export const MAX_PLAYER_FINDER_HISTORY_SIZE = 10;

/** Page size of the player rankings. */
export const DISPLAYED_PLAYERS_RANKINGS_BATCH_SIZE = 30;
/** The default minimum number of games that a player must have played, out of the last 15. */
export const PLAYER_RANKING_DEFAULT_MIN_GAMES_PLAYED = 7;
/** The default maximum for a player's average points per game, over the last 10 games. */
export const PLAYER_RANKING_BASKETBALL_DEFAULT_MAX_POINT_AVERAGE = 100;
