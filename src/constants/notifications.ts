/** Events in a football game that the user can be notified about, in display order. The API uses the same names. */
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

// Names of the two notification channels, used by both the API and Android.
export const GAMES_NOTIFICATIONS_CHANNEL_NAME = 'Games events';
export const MARKET_NOTIFICATIONS_CHANNEL_NAME = 'Market events';
