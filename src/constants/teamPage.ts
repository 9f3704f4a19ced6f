import { HomeAwayOptions } from './filters';

/** Which part of a squad is shown. */
export const RosterPlayersDisplayed = { All: 'All', Starters: 'Starters' } as const;
export type RosterPlayersDisplayed = (typeof RosterPlayersDisplayed)[keyof typeof RosterPlayersDisplayed];

export const DEFAULT_PAST_GAMES_FILTERS = {
  homeAway: HomeAwayOptions.All,
  league: 'all',
  opponentId: 'all',
};
/** How many past games come at a time. */
export const TEAM_PREVIOUS_GAMES_LIMIT = 30;
/** Over how many games a team's figures are taken. */
export const TEAM_INFO_PERIOD = 15;
