import type { FeaturePageLoaders, Routes } from '@/navigation/route';

export const managers = {
  DeleteManagerWatchListModal: {
    as: 'modal',
    screen: () => require('./DeleteManagersWatchlist').DeleteManagersWatchlist,
  },
  EditWatchListModal: {
    as: 'sheet',
    screen: () => require('./EditManagersWatchlistModal').EditManagersWatchlistModal,
  },
  ManagersSortOrder: { as: 'sheet', screen: () => require('./ManagersSortOrder').ManagersSortOrder },
  ManagersTournament: { as: 'sheet', screen: () => require('./ManagersTournament').ManagersTournament },
  ManagersWatchlistSelector: {
    as: 'sheet',
    screen: () => require('./ManagersWatchlistSelector').ManagersWatchlistSelector,
  },
  NewWatchListModal: { as: 'sheet', screen: () => require('./NewManagersWatchlist').NewManagersWatchlist },
  WatchListMenuModal: { as: 'modal', screen: () => require('./WatchlistMenu').WatchlistMenu },
  ManagersWatchlists: {
    tabs: ['GameweekCenterNavigator'],
    screen: () => require('./ManagersWatchlists').ManagersWatchlists,
  },
} satisfies Routes;

export const managersPages = {
  GameweekManagers: () => require('./ManagersFlatlist').ManagersFlatlist,
} satisfies FeaturePageLoaders;
