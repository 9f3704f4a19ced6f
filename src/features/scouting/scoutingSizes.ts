import { SPACING } from '@/theme/sizes';

/** Height of the search bar and the tabs. */
export const SCOUT_PLAYERS_HEADER_HEIGHT = 100;

export const PLAYER_FOUND_CARD_HEIGHT = 70;
export const AUTOCOMPLETE_RESULT_CARD_HEIGHT = 72;
export const PLAYERS_FOUND_SEPARATOR_HEIGHT = SPACING.s;

export const PERFORMER_CARD_HEIGHT = 72;
/** Height of a column of five performers. */
export const SCOUT_PLAYERS_OVERVIEW_HEIGHT = 5 * PERFORMER_CARD_HEIGHT + 4 * SPACING.s;
export const TRENDING_PLAYER_CARD_HEIGHT = 220;
/** Basketball players' cards are taller, with a larger picture. */
export const TRENDING_BASKETBALL_PLAYER_CARD_HEIGHT = 290;
