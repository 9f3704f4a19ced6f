import { layout } from '@/theme/sizes';

/** Height of the field in the live view. The summary uses `LARGE_FIELD_HEIGHT`, because it shows all positions. */
export const FIELD_HEIGHT = 457;
export const LARGE_FIELD_HEIGHT = 487;
export const BASEBALL_PLAYER_ON_FIELD_WIDTH = 0.2 * layout.width;

export const PLAYER_SECTION_HEIGHT = 56;
export const PLAYER_SECTION_HEADER_HEIGHT = 32;

export const LAST_PLAYS_LINE_HEIGHT = 60;
/** Distance between a play's scores and the right edge. */
export const LAST_PLAYS_RIGHT_MARGIN = 44;
