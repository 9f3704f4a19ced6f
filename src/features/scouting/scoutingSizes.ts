import { SPACING } from '@/theme/sizes';

/** The search bar and the tabs. Their pages begin below it. */
export const SCOUT_PLAYERS_HEADER_HEIGHT = 100;

export const PLAYER_FOUND_CARD_HEIGHT = 70;
export const AUTOCOMPLETE_RESULT_CARD_HEIGHT = 72;
export const PLAYERS_FOUND_SEPARATOR_HEIGHT = SPACING.s;

// On the overview: five performers below one another, and cards of trending players.
export const PERFORMER_CARD_HEIGHT = 72;
export const SCOUT_PLAYERS_OVERVIEW_HEIGHT = 5 * PERFORMER_CARD_HEIGHT + 4 * SPACING.s;
export const TRENDING_PLAYER_CARD_HEIGHT = 220;
/** Basketball's averages are taller. */
export const TRENDING_BASKETBALL_PLAYER_CARD_HEIGHT = 290;
