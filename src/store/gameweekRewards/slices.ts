import { clearOnSignOut } from '@/store/signOut';
import { gameweekCenterRewardsPrefSlice } from './rewardsPrefSlice';
import { gameweekCenterBoxesRewardsSlice, gameweekCenterCardRewardsSlice } from './rewardsSlices';

// The lists of rewards are also cleared on sign-out, because they may be filtered by the user's own watchlists.
export const gameweekRewards = {
  gameweekCenterBoxesRewards: clearOnSignOut(gameweekCenterBoxesRewardsSlice),
  gameweekCenterCardRewards: clearOnSignOut(gameweekCenterCardRewardsSlice),
  gameweekCenterRewardsPref: clearOnSignOut(gameweekCenterRewardsPrefSlice),
};
