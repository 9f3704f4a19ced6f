import { StyleSheet } from 'react-native';
import { OverviewGraph } from '@/features/gallery/OverviewGraph';
import { ScarcityCounts } from '@/features/gallery/ScarcityCounts';
import { SportShares } from '@/features/gallery/SportShares';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RewardsSplitRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { bySport, countByScarcity, countCards } from '@/utils/cardSplits';

const COLORS = [
  'graphicChartsLimited',
  'graphicChartsRare',
  'graphicChartsSuperRare',
  'graphicChartsUnique',
  'graphicChartsMulti',
] as const;

/** The cards that the manager has won, by scarcity and by sport. */
export const RewardsWon = ({ rewards }: { rewards: readonly RewardsSplitRecord[] }) => {
  const counts = countByScarcity(rewards);
  const total = countCards(rewards);
  return (
    <ThemedView style={styles.box}>
      {total > 0 && <ScarcityCounts counts={counts} />}
      {total > 0 && <Divider />}
      <OverviewGraph
        slices={counts.map(({ count }, i) => ({ value: count, colorRef: COLORS[i] ?? 'graphicChartsMulti' }))}
        legend={String(total)}
        subLegend="🏆"
      />
      <SportShares figures={bySport(rewards, (split) => countCards([split]))} total={total} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, paddingVertical: SPACING.m },
});
