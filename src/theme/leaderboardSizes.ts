import { SPACING } from './sizes';

// Sizes of the rows in a gameweek leaderboard.
export const RANKINGS_CONTAINER_HEIGHT = 76;
export const RANKINGS_SEPARATOR_HEIGHT = SPACING.s;

// Sizes of the players in a lineup, who can be shown below its row in a gameweek leaderboard.
export const FOOTBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING = SPACING.m;
export const FOOTBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT = 98;
export const BASKETBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING = SPACING.s;
const BASKETBALL_PLAYERS_IN_LINEUP_HEIGHT = 68;
export const BASKETBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT =
  BASKETBALL_PLAYERS_IN_LINEUP_HEIGHT + 2 * BASKETBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING;

// Sizes of the rows in a month-long leaderboard. A row's footer contains the manager's top scores.
export const LEAGUE_LEADERBOARD_BODY_HEIGHT = 55;
export const LEAGUE_LEADERBOARD_FOOTER_HEIGHT = 44;
export const LEAGUE_LEADERBOARD_SEPARATOR_HEIGHT = SPACING.s;
