/** The gameweek center's full header; screens with a like header start from it. */
export const GAMEWEEK_CENTER_HEADER_HEIGHT = 114;
