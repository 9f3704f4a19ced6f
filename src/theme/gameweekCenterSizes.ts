import { GLOBAL_VERTICAL_SEPARATOR_SPACE, HEADER_HEIGHT_WITHOUT_TOP_INSET } from './sizes';

/** The landing page's header, and those of screens that follow it. */
export const LANDING_PAGE_HEADER_HEIGHT = HEADER_HEIGHT_WITHOUT_TOP_INSET;
export const GAMEWEEK_CENTER_HEADER_HEIGHT = 114;
export const GAMEWEEK_CENTER_REDUCED_HEADER_HEIGHT = 48;
/** Where the lists begin under the header. */
export const GAMEWEEK_CENTER_TOP_OFFSET = 66;
export const GAMEWEEK_CENTER_PADDING_TOP = GAMEWEEK_CENTER_TOP_OFFSET + GLOBAL_VERTICAL_SEPARATOR_SPACE;
