import { GLOBAL_VERTICAL_SEPARATOR_SPACE, HEADER_HEIGHT_WITHOUT_TOP_INSET } from './sizes';

/** Header of the landing page and of screens with a similar header. */
export const LANDING_PAGE_HEADER_HEIGHT = HEADER_HEIGHT_WITHOUT_TOP_INSET;
export const GAMEWEEK_CENTER_HEADER_HEIGHT = 114;
export const GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT = 48;
/** Offset at the top of a list that leaves room for the header. */
export const GAMEWEEK_CENTER_TOP_OFFSET = 66;
export const GAMEWEEK_CENTER_PADDING_TOP = GAMEWEEK_CENTER_TOP_OFFSET + GLOBAL_VERTICAL_SEPARATOR_SPACE;
