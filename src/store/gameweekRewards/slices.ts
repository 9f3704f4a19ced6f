import { emptied } from '@/store/signOut';
import { gameweekCenterRewardsPrefSlice } from './rewardsPrefSlice';
import { gameweekCenterBoxesRewardsSlice, gameweekCenterCardRewardsSlice } from './rewardsSlices';

// The lists go too: the manager's own watchlists may have filtered them.
export const gameweekRewards = {
  gameweekCenterBoxesRewards: emptied(gameweekCenterBoxesRewardsSlice),
  gameweekCenterCardRewards: emptied(gameweekCenterCardRewardsSlice),
  gameweekCenterRewardsPref: emptied(gameweekCenterRewardsPrefSlice),
};
