import type { Routes } from '@/navigation/route';

export const watchlists: Routes = {
  CommunityWatchlistsSortOrder: {
    as: 'sheet',
    screen: () => require('./CommunityWatchlistsSortOrder').CommunityWatchlistsSortOrder,
  },
};
