import { LineupsSortOrders } from '@/constants/sortOrders';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { hasTypeOf, isOneOf } from '@/utils/typeChecks';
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
export const restoreLeaderboardTournament = restoreFromStorage(
  AsyncStorageKeys.LeaderboardDefaultTournament,
  setLeaderboardsSelectedTournament,
  hasTypeOf(''),
);
export const restoreLeaderboardDetailsVisibility = restoreFromStorage(
  AsyncStorageKeys.LeaderboardsShowDetails,
  setLeaderboardsShowDetails,
  hasTypeOf(false),
);
export const restoreSelectedManagerWatchlist = restoreFromStorage(
  AsyncStorageKeys.ManagerDefaultWatchList,
  setSelectedManagerWatchlistId,
  hasTypeOf(''),
);
