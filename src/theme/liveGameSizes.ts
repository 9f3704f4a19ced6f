import { ICON_BUTTON_LENGTH, layout, SPACING } from './sizes';

// Sizes of a live football game's header, without the top inset, in full size and after scrolling.
export const HEADER_HEIGHT = 74;
export const HEADER_PADDING_TOP = 12;
export const SMALL_HEADER_HEIGHT = ICON_BUTTON_LENGTH;
export const SMALL_HEADER_PADDING_TOP = 8;
/** Size of the team logo above a list of players or the team stats. */
export const GAME_SUMMARY_TEAM_LOGOS_SIDE = 40;

/** Height of the bar for switching between the two teams. */
export const TEAMS_CONTAINER_HEIGHT = 48;

// Sizes of the players on a football pitch.
export const PLAYER_ON_FIELD_WIDTH = 0.19 * layout.width;
export const PLAYER_ON_FIELD_HEIGHT = 92;
/** Leaves room for the shirt number, which is shown above the name on crowded lines. */
export const PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE = 106;
export const SUBSTITUTES_LINE_HEIGHT = 124;

// Half of a basketball court.
export const BASKETBALL_GAME_FIELD_HEIGHT = 290;
export const BASKETBALL_PLAYER_ON_FIELD_WIDTH = 0.2 * layout.width;

// The height of a football pitch depends on its number of player lines.
export const NORMAL_FOOTBALL_FIELD_PLAYER_LINES = 5;
export const SMALL_FOOTBALL_FIELD_PLAYER_LINES = 4;
export const LARGE_FOOTBALL_FIELD_PLAYER_LINES = 6;
export const GAME_FIELD_PADDING_TOP = SPACING.xs;
export const GAME_FIELD_PADDING_BOTTOM = SPACING.l;
export const GAME_FIELD_HORIZONTAL_PADDING = SPACING.m;
export const PLAYER_ON_FIELD_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_LINES_ON_FIELD_ROW_GAP = SPACING.m;
const getFieldHeight = (lineCount: number) =>
  lineCount * PLAYER_ON_FIELD_HEIGHT +
  (lineCount - 1) * PLAYER_LINES_ON_FIELD_ROW_GAP +
  GAME_FIELD_PADDING_TOP +
  GAME_FIELD_PADDING_BOTTOM;
export const GAME_FIELD_HEIGHT = getFieldHeight(NORMAL_FOOTBALL_FIELD_PLAYER_LINES);
export const SMALL_GAME_FIELD_HEIGHT = getFieldHeight(SMALL_FOOTBALL_FIELD_PLAYER_LINES);
export const LARGE_GAME_FIELD_HEIGHT = getFieldHeight(LARGE_FOOTBALL_FIELD_PLAYER_LINES);
/** Field heights for formations in which players are placed individually instead of in lines. */
export const CUSTOM_HEIGHTS: Partial<Record<string, number>> = { '4-1-2-1-2': 500 };
/** Lines with at least this many players are crowded, so their players are narrower and taller. */
export const CROWDED_LINE_THRESHOLD = 5;
