const LONG_NAME = 15;

/** A name of two words has a line for each. */
export const getTeamNamesNumberOfLines = (name: string): 1 | 2 =>
  name.length >= LONG_NAME || name.includes(' ') ? 2 : 1;
