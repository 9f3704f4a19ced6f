import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import type { LineupRewardRecord } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { BoxesReward } from './BoxesReward';
import { CardsRewards } from './CardsRewards';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import type { RewardTagLook } from './RewardTag';

export interface AllRewardsProps extends RewardTagLook {
  reward: LineupRewardRecord;
  coinsReward?: number;
}

/** Everything that a lineup wins. */
export const AllRewards = ({ reward, coinsReward, onSurface }: AllRewardsProps) => {
  const write = useWrite();
  const currency = useAppSelector(selectMainCurrency);
  const money = currency === Currencies.eth ? reward.eth : reward.fiat[currency];
  return (
    <View style={styles.row}>
      {!reward.hasReward && !reward.boxRewards && !money && (
        <Label colorRef="onSurfaceVariant">{write('gwCenter.lineups.rewards.noReward')}</Label>
      )}
      <CardsRewards largeGap rewards={reward.cards} onSurface={onSurface} />
      <EthReward reward={money} onSurface={onSurface} />
      <CoinsReward reward={coinsReward} onSurface={onSurface} />
      <BoxesReward boxes={reward.boxRewards} onSurface={onSurface} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s } });
