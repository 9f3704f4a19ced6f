/** What the scout screen shows. */
export const ScoutPlayersTabs = {
  overview: 'Overview',
  playerFinder: 'Advanced search',
  playerRankings: 'Player rankings',
  priceAlerts: 'Price alerts',
  trendingPlayers: 'Trending players',
  watchlists: 'Watchlists',
} as const;
export type ScoutPlayersTabs = (typeof ScoutPlayersTabs)[keyof typeof ScoutPlayersTabs];

/** Performers of a gameweek that the overview shows of each position; with fewer of one it takes the week before. */
export const FEATURED_PERFORMERS_BY_POSITION = 5;
export const TRENDING_PLAYERS_DISPLAYED = 4;
/** How old the overview may be when the manager comes back to it. */
export const OVERVIEW_REFRESH_DELAY_MINUTES = 15;

/** Of the players found by filters, how many are shown at first, and how many more each time that the end is near. */
export const DISPLAYED_FILTERED_SEARCH_RESULTS_INITIAL_NUMBER = 40;
export const DISPLAYED_FILTERED_SEARCH_RESULTS_BATCH_SIZE = 20;
/** Players looked at before. */
export const MAX_PLAYER_FINDER_HISTORY_SIZE = 10;

/** Rows of a page of the players' ranking. */
export const DISPLAYED_PLAYERS_RANKINGS_BATCH_SIZE = 30;
/** Of the last 15 games. */
export const PLAYER_RANKING_DEFAULT_MIN_GAMES_PLAYED = 7;
/** Over the last 10 games. */
export const PLAYER_RANKING_BASKETBALL_DEFAULT_MAX_POINT_AVERAGE = 100;
