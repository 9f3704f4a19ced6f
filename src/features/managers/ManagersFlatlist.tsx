import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import type { FeaturePageProps } from '@/navigation/routeParameters';
import { selectUserHasManagersWatchlists } from '@/store/results/managersSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { FindManager } from './FindManager';
import { ManagersPerformanceList } from './ManagersPerformanceList';
import { WatchlistAndTournamentPickers } from './WatchlistAndTournamentPickers';

const ManagersFlatlistHeader = () => {
  const t = useT();
  const push = useNavigationPush();
  const hasWatchlists = useAppSelector(selectUserHasManagersWatchlists);
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.search}>
          <FindManager />
        </View>
        <IconButton
          filled
          neutral
          icon="Sort"
          label={t('gwCenter.managers.selectSortOrder')}
          onPress={() => push('ManagersSortOrder')}
        />
      </View>
      {hasWatchlists && <WatchlistAndTournamentPickers />}
    </View>
  );
};

/** Managers page of the basketball gameweek center. */
export const ManagersFlatlist = ({ gameweekCenterScrollY }: FeaturePageProps['GameweekManagers']) => (
  <StandardPageInnerContainer>
    <ManagersPerformanceList header={<ManagersFlatlistHeader />} gameweekCenterScrollY={gameweekCenterScrollY} />
  </StandardPageInnerContainer>
);

const styles = StyleSheet.create({
  header: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  search: { flex: 1 },
});
