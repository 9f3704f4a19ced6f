/** From this gameweek on, the displayed numbers start again at 1. */
export const GAMEWEEK_RESET_NUMBER = 502;

/** Returns the number to display for a gameweek. Requests need the full number. */
export const getDisplayedGameweekNumber = (gameweek: number): number =>
  gameweek >= GAMEWEEK_RESET_NUMBER ? gameweek - (GAMEWEEK_RESET_NUMBER - 1) : gameweek;
