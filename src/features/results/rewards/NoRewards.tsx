import { StyleSheet, View } from 'react-native';
import { BoxesReward } from '@/components/rewards/BoxesReward';
import { CoinsReward } from '@/components/rewards/CoinsReward';
import { RewardLevel } from '@/constants/rewards';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { Title } from '@/kit/text/Title';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import type { RewardDetailsRecord } from '@/utils/rewardDetails';
import { RewardsTile } from './RewardsTile';

export interface NoRewardsProps {
  /** Whether the first results should be available. */
  hasStarted: boolean;
  nbrLineups: number;
  rewardsDetails: RewardDetailsRecord;
}

const getNoRewardsMessage = (nbrLineups: number, coins: number, hasStarted: boolean) => {
  if (nbrLineups === 0) return { icon: 'BedTime', text: 'noLineups' } as const;
  if (coins > 0) return { icon: 'Savings', text: 'betterThanNothing' } as const;
  if (hasStarted) return { icon: 'Luck', text: 'betterLuck' } as const;
  return { icon: 'HourGlassTop', text: 'waitingResults' } as const;
};

/** Explains why a manager has won nothing in a gameweek, or only coins. */
export const NoRewards = ({ hasStarted, nbrLineups, rewardsDetails }: NoRewardsProps) => {
  const t = useT();
  const { coinsRewards = 0, boxRewards } = rewardsDetails;
  const { icon, text } = getNoRewardsMessage(nbrLineups, coinsRewards, hasStarted);
  return (
    <RewardsTile level={RewardLevel.noReward} rewardsDetails={rewardsDetails}>
      <View style={styles.line}>
        <Icon name={icon} colorRef="onSurfaceVariant" />
        <Title colorRef="onSurfaceVariant" {...singleLine} style={styles.text}>
          {t(`gwCenter.lineups.rewards.${text}`)}
        </Title>
      </View>
      <View style={styles.line}>
        <CoinsReward reward={coinsRewards} />
        <BoxesReward boxes={boxRewards} />
      </View>
    </RewardsTile>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  text: { flexShrink: 1 },
});
