import { ICON_BUTTON_LENGTH, layout, SPACING } from './sizes';

// The header of a live game, below the top inset: in full, and once the page is scrolled.
export const HEADER_HEIGHT = 74;
export const HEADER_PADDING_TOP = 12;
export const SMALL_HEADER_HEIGHT = ICON_BUTTON_LENGTH;
export const SMALL_HEADER_PADDING_TOP = 8;
export const GAME_SUMMARY_TEAM_LOGOS_SIDE = 40;

/** The bar that switches between both teams. */
export const TEAMS_CONTAINER_HEIGHT = 48;

// Players on the drawn fields of every sport.
export const PLAYER_ON_FIELD_WIDTH = 0.19 * layout.width;
export const PLAYER_ON_FIELD_HEIGHT = 92;
/** With the shirt number above the name. */
export const PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE = 106;
export const SUBSTITUTES_LINE_HEIGHT = 124;

// Half a basketball court.
export const BASKETBALL_GAME_FIELD_HEIGHT = 290;
export const BASKETBALL_PLAYER_ON_FIELD_WIDTH = 0.2 * layout.width;

// A football pitch is as high as the lines of its players need.
export const NORMAL_FOOTBALL_FIELD_PLAYER_LINES = 5;
export const SMALL_FOOTBALL_FIELD_PLAYER_LINES = 4;
export const LARGE_FOOTBALL_FIELD_PLAYER_LINES = 6;
export const GAME_FIELD_PADDING_TOP = SPACING.xs;
export const GAME_FIELD_PADDING_BOTTOM = SPACING.l;
export const GAME_FIELD_HORIZONTAL_PADDING = SPACING.m;
export const PLAYER_ON_FIELD_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_LINES_ON_FIELD_ROW_GAP = SPACING.m;
const heightOf = (lines: number) =>
  lines * PLAYER_ON_FIELD_HEIGHT +
  (lines - 1) * PLAYER_LINES_ON_FIELD_ROW_GAP +
  GAME_FIELD_PADDING_TOP +
  GAME_FIELD_PADDING_BOTTOM;
export const GAME_FIELD_HEIGHT = heightOf(NORMAL_FOOTBALL_FIELD_PLAYER_LINES);
export const SMALL_GAME_FIELD_HEIGHT = heightOf(SMALL_FOOTBALL_FIELD_PLAYER_LINES);
export const LARGE_GAME_FIELD_HEIGHT = heightOf(LARGE_FOOTBALL_FIELD_PLAYER_LINES);
/** Formations whose players have places of their own instead of lines. */
export const CUSTOM_HEIGHTS: Partial<Record<string, number>> = { '4-1-2-1-2': 500 };
/** A line with so many players is crowded: each of them is narrower, and higher. */
export const CROWDED_LINE_THRESHOLD = 5;
