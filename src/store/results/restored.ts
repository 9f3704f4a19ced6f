import { LineupsSortOrders } from '@/constants/sortOrders';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike, isOneOf } from '@/utils/isLike';
import { setBaseballLineupsSortOrder, setBasketballLineupsSortOrder } from './americanLineupsScreenSlices';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';
import { setLeaderboardsSelectedTournament, setLeaderboardsShowDetails } from './leaderboardsSlice';
import { setSelectedManagerWatchlistId } from './managersSlice';

export const restoreFootballLineupsSortOrder = restored(
  AsyncStorageKeys.FootballLineupsSortOrder,
  setFootballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreBasketballLineupsSortOrder = restored(
  AsyncStorageKeys.BasketballLineupsSortOrder,
  setBasketballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreBaseballLineupsSortOrder = restored(
  AsyncStorageKeys.BaseballLineupsSortOrder,
  setBaseballLineupsSortOrder,
  isOneOf(LineupsSortOrders),
);
export const restoreLeaderboardsTournament = restored(
  AsyncStorageKeys.LeaderboardDefaultTournament,
  setLeaderboardsSelectedTournament,
  isLike(''),
);
export const restoreLeaderboardsShowDetails = restored(
  AsyncStorageKeys.LeaderboardsShowDetails,
  setLeaderboardsShowDetails,
  isLike(false),
);
export const restoreManagersWatchlist = restored(
  AsyncStorageKeys.ManagerDefaultWatchList,
  setSelectedManagerWatchlistId,
  isLike(''),
);
