import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import {
  getCardRewardCounts,
  getNumberOfLinesForSummary,
  type RewardDetailsRecord,
  type RewardsTierDetailsRecord,
} from '@/utils/rewardDetails';
import { BoxesReward } from './BoxesReward';
import { CardRewardsByScarcity } from './CardRewardsByScarcity';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import { REWARDS_LINE_VERTICAL_PADDING } from './rewardsTile';
import { RewardTag } from './RewardTag';

export interface RewardsDetailsProps {
  rewardsDetails: RewardDetailsRecord;
  /** All cards share one line, and a tag says that nothing was won. */
  isLandingPage?: boolean;
  /** Otherwise the tiers stand behind the cards. */
  rewardsTierDetails?: RewardsTierDetailsRecord;
  rewardsTextColorRef?: ColorRef;
}

/** All that was won: the cards, and below them money, boxes and coins. */
export const RewardsDetails = ({
  rewardsDetails,
  isLandingPage = false,
  rewardsTierDetails,
  rewardsTextColorRef,
}: RewardsDetailsProps) => {
  const write = useWrite();
  const { ethRewards, fiatRewards, boxRewards, coinsRewards } = rewardsDetails;
  const cards = getCardRewardCounts(rewardsDetails);
  return (
    <View style={styles.lines}>
      {cards.length > 0 && (
        <View style={isLandingPage ? styles.line : styles.lines}>
          {cards.map(({ scarcity, count }) => (
            <CardRewardsByScarcity
              key={scarcity}
              scarcity={scarcity}
              count={count}
              tiers={isLandingPage ? undefined : rewardsTierDetails?.[scarcity]}
              rewardsTextColorRef={rewardsTextColorRef}
            />
          ))}
        </View>
      )}
      {isLandingPage && !getNumberOfLinesForSummary(rewardsDetails) ? (
        <View style={styles.line}>
          <RewardTag noReward text={write('gwCenter.lineups.rewards.noCardReward')} />
        </View>
      ) : (
        <View style={styles.line}>
          <EthReward eth={ethRewards} fiat={fiatRewards} />
          <BoxesReward boxes={boxRewards} />
          <CoinsReward reward={coinsRewards} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { gap: REWARDS_LINE_VERTICAL_PADDING },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
