import type { Routes } from '@/navigation/route';

export const games: Routes = {
  Games: { tabs: ['GameweekCenterNavigator'], screen: () => require('@/screens/games/Games').Games },
  GamesFilters: { as: 'modal', screen: () => require('@/modals/games/GamesFilters').GamesFilters },
};
