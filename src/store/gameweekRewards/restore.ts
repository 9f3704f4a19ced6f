import { DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS } from '@/constants/gameweekRewards';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isLike } from '@/utils/isLike';
import { setGameweekCenterRewardsFilters, setGameweekCenterRewardsSelectedTournamentShortId } from './rewardsPrefSlice';

export const restoreRewardsTournament = restoreFromStorage(
  AsyncStorageKeys.GameweekCenterRewardsDefaultTournament,
  setGameweekCenterRewardsSelectedTournamentShortId,
  isLike(''),
);
export const restoreRewardsFilters = restoreFromStorage(
  AsyncStorageKeys.GameweekCenterRewardsPreferences,
  setGameweekCenterRewardsFilters,
  isLike(DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS),
);
