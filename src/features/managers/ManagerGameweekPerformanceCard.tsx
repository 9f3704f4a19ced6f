import { StyleSheet, View } from 'react-native';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import { CardRewardsByScarcity } from '@/components/rewards/CardRewardsByScarcity';
import { EthReward } from '@/components/rewards/EthReward';
import { LootBoxDefaultReward } from '@/components/rewards/LootBoxDefaultReward';
import { RewardTag } from '@/components/rewards/RewardTag';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerPerformanceRecord } from '@/records/results';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRewardsBoxesTotal, getRewardsBoxesTotalString } from '@/utils/rewardBoxes';
import { ManagerName } from './ManagerName';
import { MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT } from './sizes';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

interface ManagerGameweekPerformanceCardProps {
  manager: ManagerPerformanceRecord;
  sport: Sports;
}

/** All rewards that a manager from the watchlist has won in the gameweek. */
export const ManagerGameweekPerformanceCard = ({
  manager: managerResult,
  sport,
}: ManagerGameweekPerformanceCardProps) => {
  const translate = useTranslate();
  const { manager, rank, ethEarned } = managerResult;
  const rewards = managerResult.rewards ?? {};
  const wonScarcities = [Limited, Rare, SuperRare, Unique].filter((scarcity) => rewards[scarcity]?.total);
  const boxCount = getRewardsBoxesTotal(managerResult);
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.card}>
      <View style={styles.top}>
        <RankAndAvatar rank={rank} pictureUrl={manager.PictureUrl} slug={manager.Slug} />
        <View style={styles.name}>
          <ManagerName name={manager.Nickname} slug={manager.Slug} sport={sport} />
        </View>
        <EthReward onSurface eth={ethEarned} />
      </View>
      <Divider />
      {!Object.keys(rewards).length && (
        <Body size="small" colorRef="onSurfaceVariant">
          {translate('gwCenter.managers.noCardReward')}
        </Body>
      )}
      {wonScarcities.map((scarcity) => {
        const { total = 0, tiers } = rewards[scarcity] ?? {};
        return <CardRewardsByScarcity key={scarcity} onSurface scarcity={scarcity} count={total} tiers={tiers} />;
      })}
      {boxCount > 0 && (
        <View style={styles.boxes}>
          <RewardTag
            onSurface
            Icon={<LootBoxDefaultReward width={SMALL_ICON_WIDTH} />}
            text={`x${boxCount}`}
            label={translate('app.boxes', { count: boxCount })}
          />
          <Label size="small">{getRewardsBoxesTotalString(managerResult)}</Label>
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.small, gap: SPACING.s, paddingBottom: SPACING.l, paddingHorizontal: SPACING.m },
  top: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT,
    marginBottom: -SPACING.s,
  },
  name: { alignItems: 'flex-start', flex: 1 },
  boxes: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
});
