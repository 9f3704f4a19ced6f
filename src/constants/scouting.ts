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
