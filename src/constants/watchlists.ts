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

/** Types of search results. */
export const AutocompleteSearchTypes = {
  PlayersBySport: 'players_by_sport',
  Player: 'player',
  Team: 'team',
  User: 'user',
} as const;
export type AutocompleteSearchTypes = (typeof AutocompleteSearchTypes)[keyof typeof AutocompleteSearchTypes];

/** Views of the watchlists tab. */
export const WatchlistsTabs = {
  Owned: 'owned',
  Followed: 'followed',
  Community: 'community',
} as const;
export type WatchlistsTabs = (typeof WatchlistsTabs)[keyof typeof WatchlistsTabs];

/**
 * Minimum age of the user's watchlists before they are refetched, when the user returns to them and on pull-to-refresh.
 */
export const WATCHLISTS_REFRESH_DELAY_MINUTES = 5;
export const WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS = 15;
