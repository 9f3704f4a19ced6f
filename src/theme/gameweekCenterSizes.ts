import { GLOBAL_VERTICAL_SEPARATOR_SPACE, HEADER_HEIGHT_WITHOUT_TOP_INSET } from './sizes';

/** Height of the header on pages about a single gameweek, without the top inset. */
export const LANDING_PAGE_HEADER_HEIGHT = HEADER_HEIGHT_WITHOUT_TOP_INSET;
export const GAMEWEEK_CENTER_HEADER_HEIGHT = 114;
export const GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT = 48;
/** Height of the part of the header that slides away while a list is scrolled. Lists start at this offset. */
export const GAMEWEEK_CENTER_TOP_OFFSET = 66;
export const GAMEWEEK_CENTER_PADDING_TOP = GAMEWEEK_CENTER_TOP_OFFSET + GLOBAL_VERTICAL_SEPARATOR_SPACE;
