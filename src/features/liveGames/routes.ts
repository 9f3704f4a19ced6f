import type { Routes } from '@/navigation/route';

export const liveGames = {
  Game: {
    tabs: 'all',
    screen: () => require('./LiveGame').LiveGame,
    options: () => require('./gameTopBarOptions').gameTopBarOptions,
  },
} satisfies Routes;
