/** Gameweeks from this one on are shown counted again from 1. */
export const GAMEWEEK_RESET_NUMBER = 502;

/** The number that managers know a gameweek by; requests keep the full one. */
export const getShownGameweekNumber = (gameweek: number): number =>
  gameweek >= GAMEWEEK_RESET_NUMBER ? gameweek - (GAMEWEEK_RESET_NUMBER - 1) : gameweek;
