import type { PageLoaders, Routes } from '@/navigation/route';

export const leaderboards: Routes = {
  Leaderboards: { tabs: ['GameweekCenterNavigator'], screen: () => require('./Leaderboards').Leaderboards },
  LeaderboardsFiltersModal: {
    as: 'modal',
    screen: () => require('./LeaderboardsFiltersModal').LeaderboardsFiltersModal,
  },
  LeaderboardsPreferencesModal: {
    as: 'modal',
    screen: () => require('./LeaderboardsPreferencesModal').LeaderboardsPreferencesModal,
  },
  LeaderboardsTournament: { as: 'sheet', screen: () => require('./LeaderboardsTournament').LeaderboardsTournament },
};

export const leaderboardsPages = {
  GameweekLeaderboard: () => require('./LeaderboardsFlatList').LeaderboardsFlatList,
} satisfies PageLoaders;
