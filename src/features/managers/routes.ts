import type { Routes } from '@/navigation/route';

export const managers: Routes = {
  ManagersSortOrder: { as: 'sheet', screen: () => require('./ManagersSortOrder').ManagersSortOrder },
  ManagersTournament: { as: 'sheet', screen: () => require('./ManagersTournament').ManagersTournament },
  ManagersWatchlistSelector: {
    as: 'sheet',
    screen: () => require('./ManagersWatchlistSelector').ManagersWatchlistSelector,
  },
};
