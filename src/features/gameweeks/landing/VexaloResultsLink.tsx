import { StyleSheet } from 'react-native';
import { RewardsDetails } from '@/components/rewards/RewardsDetails';
import { calculateRewardsTileHeight } from '@/components/rewards/rewardsTile';
import { RewardsTileBackground } from '@/components/rewards/RewardsTileBackground';
import { RewardLevel } from '@/constants/rewards';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLandingPageRewards, selectLandingPageTilesLastFetchTime } from '@/store/gameweeks/landingPageSelectors';
import { selectFootballLineupsResults, selectLineupsScreen } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { isOldAnswer } from '@/utils/isOldAnswer';
import { getLandingPageRewardDetails, getNumberOfLinesForSummary, getRewardDetails } from '@/utils/rewardDetails';
import { LandingTileTitle } from './LandingTile';

const COLORS: Partial<Record<RewardLevel, ColorRef>> = {
  [RewardLevel.low]: 'onTertiaryFixed',
  [RewardLevel.medium]: 'white',
  [RewardLevel.high]: 'white',
};

/** What the manager has won in the gameweek; to his lineups. */
export const VexaloResultsLink = () => {
  const push = useNavigationPush();
  const rewards = useAppSelector(selectLandingPageRewards);
  // The page that this leads to shows what came with the lineups: here it is to be the same, unless they are hours old.
  const results = useAppSelector((state) => {
    const { answeredAt } = selectLineupsScreen(state, Sports.VexaloFootball);
    const cameAt = answeredAt[selectGameweekCenterSelectedGameWeekId(state)];
    const areOutdated = cameAt && isOldAnswer(cameAt) && cameAt < (selectLandingPageTilesLastFetchTime(state) ?? '');
    return areOutdated ? undefined : selectFootballLineupsResults(state, selectVexaloSlug(state) ?? '');
  });
  const details = results ? getRewardDetails(results) : getLandingPageRewardDetails(rewards);
  const level = results ? results.rewards_level : rewards?.level;
  const height = calculateRewardsTileHeight(getNumberOfLinesForSummary(details), true);
  return (
    <ThemedPressableAnimatedOpacity role="link" onPress={() => push('Lineups')} viewStyle={[styles.tile, { height }]}>
      <RewardsTileBackground level={level} height={height} />
      <LandingTileTitle
        title="gwCenter.landing.vexaloResults"
        colorRef={(level && COLORS[level]) ?? 'onSurface'}
        icon="ChevronRight"
      />
      <RewardsDetails isLandingPage rewardsDetails={details} />
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.m,
    overflow: 'hidden',
    paddingHorizontal: SPACING.l,
    paddingTop: SPACING.l,
  },
});
