import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { REWARD_CONTAINER_HEIGHT } from './rewardsTile';
import { RewardTag, type RewardTagStyleProps } from './RewardTag';

export interface CardRewardsByScarcityProps extends RewardTagStyleProps {
  scarcity: UppercaseScarcities;
  count: number;
  /** The number of cards per tier, starting with the star tier. If missing, only the total is shown. */
  tiers?: readonly number[];
  rewardsTextColorRef?: ColorRef;
}

/** Allows a line break before the count. */
const ZERO_WIDTH_SPACE = '\u200B';

/** The number of cards of one scarcity that were won, in total and per tier, such as "x3 Star x2 | T2 x1". */
export const CardRewardsByScarcity = ({
  scarcity,
  count,
  tiers = [],
  rewardsTextColorRef = 'onSurface',
  onSurface,
}: CardRewardsByScarcityProps) => {
  const translate = useTranslate();
  const wonTiers = tiers.flatMap((cards, tier) => (cards > 0 ? { tier, cards } : []));
  return (
    <View style={styles.line}>
      <RewardTag
        onSurface={onSurface}
        Icon={<VexaloCardIcon small scarcity={scarcity} />}
        text={`x${count}`}
        label={translate('app.cards', { count, scarcity: translate(`scarcities.${scarcity}`) })}
      />
      {wonTiers.map(({ tier, cards }, i) => (
        <View key={tier} style={styles.line}>
          {i > 0 && <Divider colorRef={rewardsTextColorRef} height={SPACING.m} />}
          <Label colorRef={rewardsTextColorRef} style={styles.tier}>
            {`${tier === 0 ? 'Star' : `T${tier}`} ${ZERO_WIDTH_SPACE}x${cards}`}
          </Label>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', height: REWARD_CONTAINER_HEIGHT },
  tier: { marginHorizontal: SPACING.s },
});
