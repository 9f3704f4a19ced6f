import { createLineupsScreenSlice } from './lineupsScreen';
import { getFootballLineupsResults } from './operationTypes';

export const footballLineupsResultsScreenSlice = createLineupsScreenSlice(
  'footballLineupsResultsScreen',
  getFootballLineupsResults,
);

/** The sort order applies to the football lineups of all managers, and to the user's month-long leagues. */
export const { setSortOrder: setFootballLineupsSortOrder } = footballLineupsResultsScreenSlice.actions;
