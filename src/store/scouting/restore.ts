import { Sports } from '@/constants/sports';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isOneOf, isPartOf } from '@/utils/isLike';
import { DEFAULT_PLAYERS_RANKINGS_FILTERS, playersRankings } from './playersRankings';

export const restorePlayersRankingsFilters = restoreFromStorage(
  AsyncStorageKeys.PlayersRankingFilters,
  playersRankings.set,
  isPartOf({ ...DEFAULT_PLAYERS_RANKINGS_FILTERS, sport: isOneOf(Sports) }),
);
