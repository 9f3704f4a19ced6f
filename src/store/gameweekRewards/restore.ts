import { DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS } from '@/constants/gameweekRewards';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { hasTypeOf } from '@/utils/typeChecks';
import { setGameweekCenterRewardsFilters, setGameweekCenterRewardsSelectedTournamentShortId } from './rewardsPrefSlice';

export const restoreRewardsTournament = restoreFromStorage(
  AsyncStorageKeys.GameweekCenterRewardsDefaultTournament,
  setGameweekCenterRewardsSelectedTournamentShortId,
  hasTypeOf(''),
);
export const restoreRewardsFilters = restoreFromStorage(
  AsyncStorageKeys.GameweekCenterRewardsPreferences,
  setGameweekCenterRewardsFilters,
  hasTypeOf(DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS),
);
