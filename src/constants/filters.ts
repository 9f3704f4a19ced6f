/** The number of recent games that an average score covers, or the whole season. */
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

/** `Device` follows the device's dark mode setting. */
export const LocalThemes = {
  Dark: 'dark',
  Device: 'device',
  Light: 'light',
} as const;
export type LocalThemes = (typeof LocalThemes)[keyof typeof LocalThemes];

/** The price that the player rankings show. */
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

/** The option values that turn off the season filter and the gameweek filter. */
export const ALL_SEASONS_DEFAULT_VALUE = '0';
export const PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE = '0';

export const HOME_AWAY_OPTIONS: readonly HomeAwayOptions[] = Object.values(HomeAwayOptions);

export const MAX_PERCENTAGE_SLIDER_VALUE = 100;

export const MIN_FOOTBALL_AGE_SELECTABLE = 15;
/**
 * The highest age that can be selected. In most filters it means "45 and older", and requests contain
 * `MAX_AGE_TO_FILTER_ON` instead.
 */
export const MAX_AGE_SELECTABLE = 45;
export const MAX_AGE_TO_FILTER_ON = 99;

/** The lowest value in filters for all-around scores, which can be negative. */
export const MIN_ALL_AROUND_SCORE = -20;

/** The delay between the last change of a filter or setting and the request, in milliseconds. */
export const DEBOUNCE_FILTER_TIME = 1000;
/** The delay between the last keystroke in a name search and the request, in milliseconds. */
export const DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE = 300;
