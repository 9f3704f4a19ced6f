const LONG_NAME_LENGTH = 15;

/** Long names and names with more than one word get two lines. */
export const getTeamNamesNumberOfLines = (name: string): 1 | 2 =>
  name.length >= LONG_NAME_LENGTH || name.includes(' ') ? 2 : 1;
