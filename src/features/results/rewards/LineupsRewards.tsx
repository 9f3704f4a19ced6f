import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { RewardLevel } from '@/constants/rewards';
import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import type { GameweekRecord } from '@/records/gameweeks';
import type { GameweekRewardsRecord } from '@/records/results';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { calculateTiersRewardDetails, getHasRewards, getRewardDetails } from '@/utils/rewardDetails';
import { NoRewards } from './NoRewards';
import { Rewards } from './Rewards';

export interface LineupsRewardsProps {
  gameweek?: GameweekRecord | null;
  lineupsRewards?: GameweekRewardsRecord | null;
  nbrLineups: number;
}

// RGB values, to which the gradient adds an opacity.
const NO_REWARD_GLOW_COLOR = '114, 112, 245';
const GLOW_COLORS: Partial<Record<RewardLevel, string>> = {
  [RewardLevel.low]: '0, 153, 128',
  [RewardLevel.medium]: '106, 17, 203',
  [RewardLevel.high]: '141, 11, 147',
};

/** Whether the first results of a gameweek should be available. */
const shouldHaveResults = (gameweek: GameweekRecord | null | undefined, sport: Sports, now: number) => {
  const hoursUntilResults = sport === Sports.VexaloBasketball ? 0.5 : 8;
  return now > Date.parse(gameweek?.StartDate ?? '') + hoursUntilResults * ONE_HOUR_AS_MS;
};

/** Shows what a manager's lineups have won in a gameweek, or why they haven't won anything. */
export const LineupsRewards = ({ gameweek, lineupsRewards, nbrLineups }: LineupsRewardsProps) => {
  const sport = useAppSelector(selectGameweekCenterSport);
  const now = useCurrentMinute();
  const rewardsLevel = lineupsRewards?.rewards_level;
  const rewardsDetails = getRewardDetails(lineupsRewards);
  const glowColor = (rewardsLevel && GLOW_COLORS[rewardsLevel]) ?? NO_REWARD_GLOW_COLOR;
  return (
    <View>
      <LinearGradient colors={[`rgba(${glowColor}, 0.2)`, `rgba(${glowColor}, 0)`]} style={styles.glow} />
      <View style={styles.tile}>
        {getHasRewards(lineupsRewards) ? (
          <Rewards
            rewardsLevel={rewardsLevel}
            rewardsDetails={rewardsDetails}
            rewardsTierDetails={calculateTiersRewardDetails(lineupsRewards)}
          />
        ) : (
          <NoRewards
            hasStarted={shouldHaveResults(gameweek, sport, now)}
            nbrLineups={nbrLineups}
            rewardsDetails={rewardsDetails}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  glow: { height: 134, left: 0, position: 'absolute', top: 0, width: layout.width },
  tile: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    overflow: 'hidden',
    paddingTop: SPACING.l,
    width: layout.width,
  },
});
