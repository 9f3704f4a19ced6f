/** What a football game can tell of, in the order in which it is offered. The API names them the same. */
export const GAME_NOTIFICATIONS = [
  'startingLineups',
  'gameStatusChanges',
  'lineupPlayersPositiveActions',
  'lineupPlayersNegativeActions',
  'otherPlayersPositiveActions',
  'otherPlayersNegativeActions',
  'lineupPlayersSubstitutions',
  'otherPlayersSubstitutions',
] as const;
export type GameNotification = (typeof GAME_NOTIFICATIONS)[number];
export const TOTAL_DEFAULT_GAME_NOTIFICATIONS = GAME_NOTIFICATIONS.length;

// The two channels, by the names that the API and Android know them by.
export const GAMES_NOTIFICATIONS_CHANNEL_NAME = 'Games events';
export const MARKET_NOTIFICATIONS_CHANNEL_NAME = 'Market events';
