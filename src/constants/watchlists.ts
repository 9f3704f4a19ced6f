export const WatchlistPrivacy = {
  Private: 'private',
  Unlisted: 'unlisted',
  Public: 'public',
} as const;
export type WatchlistPrivacy = (typeof WatchlistPrivacy)[keyof typeof WatchlistPrivacy];

export const WatchlistTypes = {
  Manager: 'manager',
  Player: 'player',
} as const;
export type WatchlistTypes = (typeof WatchlistTypes)[keyof typeof WatchlistTypes];

export const TrendingWatchlistsPeriods = {
  All: 'all',
  Week: '1-week',
  Month: '1-month',
} as const;
export type TrendingWatchlistsPeriods = (typeof TrendingWatchlistsPeriods)[keyof typeof TrendingWatchlistsPeriods];

/** The kinds of item that a search answers with. */
export const AutocompleteSearchTypes = {
  PlayersBySport: 'players_by_sport',
  Player: 'player',
  Team: 'team',
  User: 'user',
} as const;
export type AutocompleteSearchTypes = (typeof AutocompleteSearchTypes)[keyof typeof AutocompleteSearchTypes];

/** The views of the watchlists tab. */
export const WatchlistsTabs = {
  Owned: 'owned',
  Followed: 'followed',
  Community: 'community',
} as const;
export type WatchlistsTabs = (typeof WatchlistsTabs)[keyof typeof WatchlistsTabs];

/** How old the manager's lists may be when he comes back to them, and when he pulls them down. */
export const WATCHLISTS_REFRESH_DELAY_MINUTES = 5;
export const WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS = 15;
