import { LineupsSortOrders } from '@/constants/sortOrders';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike, isOneOf } from '@/utils/isLike';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { setLeaderboardsSelectedTournament } from './leaderboardsSlice';
import { setSelectedManagerWatchlistId } from './managersSlice';

export const restoreFootballLineupsSortOrder = restored(
  AsyncStorageKeys.FootballLineupsSortOrder,
  setFootballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreLeaderboardsTournament = restored(
  AsyncStorageKeys.LeaderboardDefaultTournament,
  setLeaderboardsSelectedTournament,
  isLike(''),
);
export const restoreManagersWatchlist = restored(
  AsyncStorageKeys.ManagerDefaultWatchList,
  setSelectedManagerWatchlistId,
  isLike(''),
);
