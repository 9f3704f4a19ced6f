import { HomeAwayOptions } from './filters';

/** Which players of a squad are shown. */
export const RosterPlayersDisplayed = { All: 'All', Starters: 'Starters' } as const;
export type RosterPlayersDisplayed = (typeof RosterPlayersDisplayed)[keyof typeof RosterPlayersDisplayed];

export const DEFAULT_PAST_GAMES_FILTERS = {
  homeAway: HomeAwayOptions.All,
  league: 'all',
  opponentId: 'all',
};
/** Number of past games fetched at a time. */
export const TEAM_PREVIOUS_GAMES_LIMIT = 30;
/** Number of games that a team's stats are based on. */
export const TEAM_STATS_GAME_COUNT = 15;
