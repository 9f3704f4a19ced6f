import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike } from '@/utils/isLike';
import { DEFAULT_PLAYERS_RANKINGS_FILTERS, playersRankings } from './playersRankings';

export const restorePlayersRankingsFilters = restored(
  AsyncStorageKeys.PlayersRankingFilters,
  playersRankings.set,
  isLike(DEFAULT_PLAYERS_RANKINGS_FILTERS),
);
