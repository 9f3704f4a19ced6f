export const WatchlistPrivacy = {
  Private: 'private',
  Public: 'public',
  Unlisted: 'unlisted',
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
