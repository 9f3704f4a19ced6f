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
import { selectFootballLineupsResults, selectLineupsScreenState } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { isStale } from '@/utils/isStale';
import { getLandingPageRewardDetails, getNumberOfLinesForSummary, getRewardDetails } from '@/utils/rewardDetails';
import { LandingTileTitle } from './LandingTile';

const TITLE_COLOR_REFS: Partial<Record<RewardLevel, ColorRef>> = {
  [RewardLevel.low]: 'onTertiaryFixed',
  [RewardLevel.medium]: 'white',
  [RewardLevel.high]: 'white',
};

/** Tile that links to the user's lineups and shows their rewards in the gameweek. */
export const VexaloResultsLink = () => {
  const push = useNavigationPush();
  const rewards = useAppSelector(selectLandingPageRewards);
  // Like the linked page, the tile shows the rewards that came with the lineups, unless they are hours old and the
  // landing page is newer.
  const lineupsResults = useAppSelector((state) => {
    const { receivedAt } = selectLineupsScreenState(state, Sports.VexaloFootball);
    const responseTime = receivedAt[selectGameweekCenterSelectedGameWeekId(state)];
    const areResultsOutdated =
      responseTime && isStale(responseTime) && responseTime < (selectLandingPageTilesLastFetchTime(state) ?? '');
    return areResultsOutdated ? undefined : selectFootballLineupsResults(state, selectVexaloSlug(state) ?? '');
  });
  const rewardDetails = lineupsResults ? getRewardDetails(lineupsResults) : getLandingPageRewardDetails(rewards);
  const rewardLevel = lineupsResults ? lineupsResults.rewards_level : rewards?.level;
  const height = calculateRewardsTileHeight(getNumberOfLinesForSummary(rewardDetails), true);
  return (
    <ThemedPressableAnimatedOpacity role="link" onPress={() => push('Lineups')} viewStyle={[styles.tile, { height }]}>
      <RewardsTileBackground level={rewardLevel} height={height} />
      <LandingTileTitle
        title="gwCenter.landing.vexaloResults"
        colorRef={(rewardLevel && TITLE_COLOR_REFS[rewardLevel]) ?? 'onSurface'}
        icon="ChevronRight"
      />
      <RewardsDetails isLandingPage rewardsDetails={rewardDetails} />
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
