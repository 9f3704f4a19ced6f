import { Sports } from '@/constants/sports';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isOneOf, hasPartialTypeOf } from '@/utils/typeChecks';
import { DEFAULT_PLAYERS_RANKINGS_FILTERS, playersRankings } from './playersRankings';

export const restorePlayersRankingsFilters = restoreFromStorage(
  AsyncStorageKeys.PlayersRankingFilters,
  playersRankings.set,
  hasPartialTypeOf({ ...DEFAULT_PLAYERS_RANKINGS_FILTERS, sport: isOneOf(Sports) }),
);
