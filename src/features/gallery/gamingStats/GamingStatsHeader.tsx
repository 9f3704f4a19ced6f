import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { GamingStatsRecord } from '@/records/gamingStats';
import { selectGamingStatsActiveFilters } from '@/store/gallery/gamingSlice';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GamingStats } from './GamingStats';
import { GamingStatsGraph } from './GamingStatsGraph';

const RewardsFilters = () => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <View>
      <ListSectionTitle label={t('gallery.stats.rewardsDetails')} />
      <View style={styles.button}>
        <FilledButton
          neutral
          autoWidth
          icon="FilterAlt"
          title={t('filters.filters')}
          notificationCountSelector={selectGamingStatsActiveFilters}
          onPress={() => push('GamingRewardsFilters')}
        />
      </View>
    </View>
  );
};

/** Header of the reward cards list, with key stats, a graph, and a button for the filters. */
export const GamingStatsHeader = ({ stats }: { stats: GamingStatsRecord }) => (
  <View style={styles.column}>
    <GamingStats stats={stats} />
    <GamingStatsGraph graph={stats.rewards_graph} />
    <RewardsFilters />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  button: { alignItems: 'flex-start' },
});
