import { StyleSheet } from 'react-native';
import { OverviewGraph } from '@/features/gallery/OverviewGraph';
import { ScarcityCounts } from '@/features/gallery/ScarcityCounts';
import { SportBreakdown } from '@/features/gallery/SportBreakdown';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RewardsSplitRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getValuesBySport, countByScarcity, countCards } from '@/utils/cardSplits';

const SCARCITY_COLOR_REFS = [
  'graphicChartsLimited',
  'graphicChartsRare',
  'graphicChartsSuperRare',
  'graphicChartsUnique',
  'graphicChartsMulti',
] as const;

/** Number of cards that the manager has won, by scarcity and by sport. */
export const RewardsWon = ({ rewards }: { rewards: readonly RewardsSplitRecord[] }) => {
  const scarcityCounts = countByScarcity(rewards);
  const totalCount = countCards(rewards);
  return (
    <ThemedView style={styles.box}>
      {totalCount > 0 && <ScarcityCounts counts={scarcityCounts} />}
      {totalCount > 0 && <Divider />}
      <OverviewGraph
        slices={scarcityCounts.map(({ count }, i) => ({
          value: count,
          colorRef: SCARCITY_COLOR_REFS[i] ?? 'graphicChartsMulti',
        }))}
        legend={String(totalCount)}
        subLegend="🏆"
      />
      <SportBreakdown valuesBySport={getValuesBySport(rewards, (split) => countCards([split]))} total={totalCount} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, paddingVertical: SPACING.m },
});
