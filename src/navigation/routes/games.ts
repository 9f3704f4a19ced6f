import type { Routes } from '@/navigation/route';

export const games: Routes = {
  NextGamesModal: { as: 'sheet', screen: () => require('@/modals/games/NextGamesModal').NextGamesModal },
  Games: { tabs: ['GameweekCenterNavigator'], screen: () => require('@/screens/games/Games').Games },
  GamesFilters: { as: 'modal', screen: () => require('@/modals/games/GamesFilters').GamesFilters },
};
