import type { Routes } from '@/navigation/route';

export const games: Routes = {
  NextGamesModal: { as: 'sheet', screen: () => require('@/modals/games/NextGamesModal').NextGamesModal },
};
