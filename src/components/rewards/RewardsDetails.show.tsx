import { View } from 'react-native';
import { BoxQuality, RewardLevel } from '@/constants/rewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import { getLandingPageRewardDetails, getNumberOfLinesForSummary } from '@/utils/rewardDetails';
import { RewardsDetails } from './RewardsDetails';
import { calculateRewardsTileHeight } from './rewardsTile';
import { RewardsTileBackground } from './RewardsTileBackground';

const allRewards: LandingPageRewardsRecord = {
  cards: [
    UppercaseScarcities.Limited,
    UppercaseScarcities.Rare,
    UppercaseScarcities.SuperRare,
    UppercaseScarcities.Unique,
  ].map((scarcity) => ({ scarcity, count: 12 })),
  gamingYield: { eth: 1.2345, eur: 2345.6, usd: 2500, gbp: 2100 },
  coins: 125_000,
  boxes: [{ quality: BoxQuality.Premium, count: 12 }],
};

const renderTile = (level: RewardLevel, rewards?: LandingPageRewardsRecord) => {
  const details = getLandingPageRewardDetails(rewards);
  const height = calculateRewardsTileHeight(getNumberOfLinesForSummary(details), true);
  return (
    <View style={{ height, justifyContent: 'flex-end', padding: 16, width: '100%' }}>
      <RewardsTileBackground level={level} height={height} />
      <RewardsDetails isLandingPage rewardsDetails={details} />
    </View>
  );
};

export default {
  'no rewards': renderTile(RewardLevel.noReward),
  'only coins': renderTile(RewardLevel.low, { coins: 40 }),
  'only cards': renderTile(RewardLevel.medium, { cards: [{ scarcity: UppercaseScarcities.Limited, count: 1 }] }),
  'all rewards': renderTile(RewardLevel.high, allRewards),
};
