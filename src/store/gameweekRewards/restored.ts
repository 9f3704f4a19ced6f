import { DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS } from '@/constants/gameweekRewards';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike } from '@/utils/isLike';
import { setGameweekCenterRewardsFilters, setGameweekCenterRewardsSelectedTournamentShortId } from './rewardsPrefSlice';

export const restoreRewardsTournament = restored(
  AsyncStorageKeys.GameweekCenterRewardsDefaultTournament,
  setGameweekCenterRewardsSelectedTournamentShortId,
  isLike(''),
);
export const restoreRewardsFilters = restored(
  AsyncStorageKeys.GameweekCenterRewardsPreferences,
  setGameweekCenterRewardsFilters,
  isLike(DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS),
);
