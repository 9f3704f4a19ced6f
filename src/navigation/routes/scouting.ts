import type { Routes } from '@/navigation/route';

export const scouting: Routes = {
  ScoutPlayers: {
    tabs: ['ScoutNavigator'],
    screen: () => require('@/screens/watchlists/WatchlistsScreen').WatchlistsScreen,
  },
};
