const LONG_NAME_LENGTH = 15;

/** Returns the number of lines for a team's name: two if it's long or has more than one word. */
export const getTeamNamesNumberOfLines = (name: string): 1 | 2 =>
  name.length >= LONG_NAME_LENGTH || name.includes(' ') ? 2 : 1;
