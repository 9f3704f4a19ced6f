import type { Routes } from '@/navigation/route';

export const scouting: Routes = {
  ScoutPlayers: { tabs: ['ScoutNavigator'], screen: () => require('./ScoutPlayersScreen').ScoutPlayersScreen },
};
