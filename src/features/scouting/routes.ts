import type { Routes } from '@/navigation/route';

export const scouting: Routes = {
  PlayerFinderFiltersModal: {
    as: 'sheet',
    screen: () => require('./finder/PlayerFinderFiltersModal').PlayerFinderFiltersModal,
  },
  ScoutPlayers: { tabs: ['ScoutNavigator'], screen: () => require('./ScoutPlayersScreen').ScoutPlayersScreen },
};
