import type { PageLoaders, Routes } from '@/navigation/route';

export const watchlists: Routes = {
  CommunityWatchlistsSortOrder: {
    as: 'sheet',
    screen: () => require('./CommunityWatchlistsSortOrder').CommunityWatchlistsSortOrder,
  },
};

export const watchlistsPages = {
  Watchlists: () => require('./UserWatchlists').UserWatchlists,
  WatchlistsGlimpse: () => require('./WatchlistGlimpseFlatList').WatchlistGlimpseFlatList,
} satisfies PageLoaders;
