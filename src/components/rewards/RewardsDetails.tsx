import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { Currencies } from '@/constants/currencies';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/scales';
import { getCardRewardCounts, getNumberOfLinesForSummary, type RewardDetailsRecord } from '@/utils/rewardDetails';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';
import { BoxesReward } from './BoxesReward';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import { RewardTag } from './RewardTag';

/** All that was won, in two lines: cards, and below them money, boxes and coins. */
export const RewardsDetails = ({ rewardsDetails }: { rewardsDetails: RewardDetailsRecord }) => {
  const translate = useTranslate();
  const currency = useAppSelector(selectMainCurrency);
  const { ethRewards, fiatRewards, boxRewards, coinsRewards } = rewardsDetails;
  const cards = getCardRewardCounts(rewardsDetails);
  const isNothing = !getNumberOfLinesForSummary(rewardsDetails);
  return (
    <View style={styles.lines}>
      {cards.length > 0 && (
        <View style={styles.line}>
          {cards.map(({ scarcity, count }) => (
            <RewardTag
              key={scarcity}
              Icon={<VexaloCardIcon small scarcity={scarcity} />}
              text={`x${count}`}
              label={translate('app.cards', {
                count,
                scarcity: translate(`scarcities.${getScarcityFromLabel(scarcity)}`),
              })}
            />
          ))}
        </View>
      )}
      {isNothing ? (
        <View style={styles.line}>
          <RewardTag noReward text={upperFirst(translate('gwCenter.lineups.rewards.noCardReward'))} />
        </View>
      ) : (
        <View style={styles.line}>
          <EthReward reward={currency === Currencies.eth ? ethRewards : fiatRewards[currency]} />
          <BoxesReward boxes={boxRewards} />
          <CoinsReward reward={coinsRewards} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { gap: SPACING.s },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
