import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { setLeaderboardsSelectedTournament } from './leaderboardsSlice';
import { setSelectedManagerWatchlistId } from './managersSlice';

export const restoreFootballLineupsSortOrder = restored(
  AsyncStorageKeys.FootballLineupsSortOrder,
  setFootballLineupsSortOrder,
);
export const restoreLeaderboardsTournament = restored(
  AsyncStorageKeys.LeaderboardDefaultTournament,
  setLeaderboardsSelectedTournament,
);
export const restoreManagersWatchlist = restored(
  AsyncStorageKeys.ManagerDefaultWatchList,
  setSelectedManagerWatchlistId,
);
