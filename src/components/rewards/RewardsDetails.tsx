import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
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
  /** Shows all cards in one line, and a "no card reward" tag if nothing was won. */
  isLandingPage?: boolean;
  /** The number of cards per tier, for each scarcity. Not shown on the landing page. */
  rewardsTierDetails?: RewardsTierDetailsRecord;
  rewardsTextColorRef?: ColorRef;
}

/** All rewards that were won, with the cards above the money, boxes and coins. */
export const RewardsDetails = ({
  rewardsDetails,
  isLandingPage = false,
  rewardsTierDetails,
  rewardsTextColorRef,
}: RewardsDetailsProps) => {
  const t = useT();
  const { ethRewards, fiatRewards, boxRewards, coinsRewards } = rewardsDetails;
  const cardCounts = getCardRewardCounts(rewardsDetails);
  return (
    <View style={styles.lines}>
      {cardCounts.length > 0 && (
        <View style={isLandingPage ? styles.line : styles.lines}>
          {cardCounts.map(({ scarcity, count }) => (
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
          <RewardTag noReward text={t('gwCenter.lineups.rewards.noCardReward')} />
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
