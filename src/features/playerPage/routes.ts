import type { Routes } from '@/navigation/route';

export const playerPage = {
  SelectedPlayer: {
    tabs: 'all',
    screen: () => require('./PlayerStatsPageScreen').PlayerStatsPageScreen,
  },
  VX5ScoreFilters: { as: 'sheet', screen: () => require('./scores/VX5ScoreFilters').VX5ScoreFilters },
  PlayerStatsMarketFilters: {
    as: 'sheet',
    screen: () => require('./market/PlayerStatsMarketFilters').PlayerStatsMarketFilters,
  },
  SimilarPlayersFilters: {
    as: 'sheet',
    screen: () => require('./similar/SimilarPlayersFilters').SimilarPlayersFilters,
  },
} satisfies Routes;
