import { lineupsScreen } from './lineupsScreen';
import { getFootballLineupsResults } from './operationTypes';

export const footballLineupsResultsScreenSlice = lineupsScreen(
  'footballLineupsResultsScreen',
  getFootballLineupsResults,
);

/** The order holds for football lineups wherever they are listed, and for the manager's long-term leagues. */
export const { setSortOrder: setFootballLineupsSortOrder } = footballLineupsResultsScreenSlice.actions;
