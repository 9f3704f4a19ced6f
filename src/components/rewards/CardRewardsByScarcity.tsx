import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { REWARD_CONTAINER_HEIGHT } from './rewardsTile';
import { RewardTag, type RewardTagLook } from './RewardTag';

export interface CardRewardsByScarcityProps extends RewardTagLook {
  scarcity: UppercaseScarcities;
  count: number;
  /** How many of them there are of each tier, from the star tier on. Without it only their sum shows. */
  tiers?: readonly number[];
  rewardsTextColorRef?: ColorRef;
}

/** Lets a text break before its count. */
const ZERO_WIDTH_SPACE = '\u200B';

/** The cards of one scarcity that were won: "x3 Star x2 | T2 x1". */
export const CardRewardsByScarcity = ({
  scarcity,
  count,
  tiers = [],
  rewardsTextColorRef = 'onSurface',
  onSurface,
}: CardRewardsByScarcityProps) => {
  const translate = useTranslate();
  const won = tiers.flatMap((cards, tier) => (cards > 0 ? { tier, cards } : []));
  return (
    <View style={styles.line}>
      <RewardTag
        onSurface={onSurface}
        Icon={<VexaloCardIcon small scarcity={scarcity} />}
        text={`x${count}`}
        label={translate('app.cards', { count, scarcity: translate(`scarcities.${scarcity}`) })}
      />
      {won.map(({ tier, cards }, i) => (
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
