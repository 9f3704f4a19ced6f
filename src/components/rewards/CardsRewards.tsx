import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { useTranslate } from '@/hooks/useTranslate';
import { type CardReward } from '@/records/rewards';
import { SPACING } from '@/theme/sizes';
import { sortCardRewards } from '@/utils/cardRewards';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export interface CardsRewardsProps extends RewardTagStyleProps {
  rewards?: readonly CardReward[] | null;
  largeGap?: boolean;
}

/** The cards of a reward, scarcest first. */
export const CardsRewards = ({ rewards, largeGap = false, onSurface }: CardsRewardsProps) => {
  const translate = useTranslate();
  return rewards?.length ? (
    <View style={[styles.row, largeGap && styles.largeGap]}>
      {sortCardRewards(rewards).map(({ scarcity, tier }, i) => {
        const tierName = tier ? `Tier ${tier}` : 'Star';
        return (
          <RewardTag
            key={i}
            onSurface={onSurface}
            Icon={<VexaloCardIcon small scarcity={scarcity ?? ''} />}
            text={tierName}
            label={`${translate(`scarcities.${getScarcityFromLabel(scarcity)}`)}, ${tierName}`}
          />
        );
      })}
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  largeGap: { gap: SPACING.s },
});
