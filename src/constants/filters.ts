/** The window of a score average. */
export const LastGames = {
  L5: 'L5',
  L10: 'L10',
  L15: 'L15',
  L40: 'L40',
  Season: 'season',
} as const;
export type LastGames = (typeof LastGames)[keyof typeof LastGames];

export const LoadingStates = {
  Fulfilled: 'fulfilled',
  Idle: 'idle',
  Pending: 'pending',
  Rejected: 'rejected',
} as const;
export type LoadingStates = (typeof LoadingStates)[keyof typeof LoadingStates];

/** `Device` follows the phone. */
export const LocalThemes = {
  Dark: 'dark',
  Device: 'device',
  Light: 'light',
} as const;
export type LocalThemes = (typeof LocalThemes)[keyof typeof LocalThemes];

/** Which price the player rankings show. */
export const DisplayFloorPrice = {
  floorPrice: 'floorPrice',
  latestValuation: 'latestValuation',
} as const;
export type DisplayFloorPrice = (typeof DisplayFloorPrice)[keyof typeof DisplayFloorPrice];

export const HomeAwayOptions = {
  All: 'all',
  Home: 'home',
  Away: 'away',
} as const;
export type HomeAwayOptions = (typeof HomeAwayOptions)[keyof typeof HomeAwayOptions];

/** Filter values that restrict nothing. */
export const ALL_SEASONS_DEFAULT_VALUE = '0';
export const PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE = '0';

export const HOME_AWAY_OPTIONS: readonly HomeAwayOptions[] = Object.values(HomeAwayOptions);

export const MAX_PERCENTAGE_SLIDER_VALUE = 100;

export const MIN_FOOTBALL_AGE_SELECTABLE = 15;
/** Means "45 and older": requests send `MAX_AGE_TO_FILTER_ON` in its place. */
export const MAX_AGE_SELECTABLE = 45;
export const MAX_AGE_TO_FILTER_ON = 99;

/** All-around scores can be negative; every other score begins at 0. */
export const MIN_ALL_AROUND_SCORE = -20;

/** From the last change of a filter to its request. */
export const DEBOUNCE_FILTER_TIME = 1000;
/** From the last key stroke of a name search to its request. */
export const DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE = 300;
