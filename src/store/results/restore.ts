import { LineupsSortOrders } from '@/constants/sortOrders';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isLike, isOneOf } from '@/utils/isLike';
import { setBaseballLineupsSortOrder, setBasketballLineupsSortOrder } from './americanLineupsScreenSlices';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { setLeaderboardsSelectedTournament, setLeaderboardsShowDetails } from './leaderboardsSlice';
import { setSelectedManagerWatchlistId } from './managersSlice';

export const restoreFootballLineupsSortOrder = restoreFromStorage(
  AsyncStorageKeys.FootballLineupsSortOrder,
  setFootballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreBasketballLineupsSortOrder = restoreFromStorage(
  AsyncStorageKeys.BasketballLineupsSortOrder,
  setBasketballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreBaseballLineupsSortOrder = restoreFromStorage(
  AsyncStorageKeys.BaseballLineupsSortOrder,
  setBaseballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreLeaderboardsTournament = restoreFromStorage(
  AsyncStorageKeys.LeaderboardDefaultTournament,
  setLeaderboardsSelectedTournament,
  isLike(''),
);
export const restoreLeaderboardsShowDetails = restoreFromStorage(
  AsyncStorageKeys.LeaderboardsShowDetails,
  setLeaderboardsShowDetails,
  isLike(false),
);
export const restoreManagersWatchlist = restoreFromStorage(
  AsyncStorageKeys.ManagerDefaultWatchList,
  setSelectedManagerWatchlistId,
  isLike(''),
);
