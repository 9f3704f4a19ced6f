import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import {
  selectManagersInWatchlist,
  selectManagersPerformanceIsLoading,
  selectManagersSelectedWatchlist,
  selectManagersToDisplay,
} from '@/store/results/managersSelectors';
import { resetManagersWatchlistEditor } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ManagersPerformanceList } from './ManagersPerformanceList';
import { ManagersPodium } from './ManagersPodium';
import { PodiumSkeleton } from './ManagersSkeletons';
import { WatchlistAndTournamentPickers } from './WatchlistAndTournamentPickers';

const ManagersFlatlistHeaderFootball = () => {
  const managers = useAppSelector(selectManagersToDisplay);
  const isLoading = useAppSelector(selectManagersPerformanceIsLoading);
  const hasFailed = useAppSelector((state) => state.managers.hasFailed);
  const renderPodium = () => {
    if (managers.length) return <ManagersPodium managers={managers.slice(0, 3).map(({ manager }) => manager)} />;
    if (isLoading) return <PodiumSkeleton />;
    return !hasFailed && <ManagersPodium managers={[]} />;
  };
  return (
    <View style={styles.header}>
      <WatchlistAndTournamentPickers hasMenu />
      {renderPodium()}
    </View>
  );
};

/** Button for adding managers to the watchlist. Disabled until its current managers are loaded. */
const AddManagersButton = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const watchListId = useAppSelector((state) => selectManagersSelectedWatchlist(state)?.id);
  const members = useAppSelector(selectManagersInWatchlist);
  const addManagers = () => {
    dispatch(resetManagersWatchlistEditor({ members }));
    push('NewWatchListModal', { isAddition: true, isCreation: false, watchListId });
  };
  return (
    <View style={styles.footer}>
      <FilledButton
        autoWidth
        secondary
        icon="Add"
        disabled={!members || !watchListId}
        title={t('gwCenter.managers.addManagers')}
        onPress={addManagers}
      />
    </View>
  );
};

/** List of the selected watchlist's managers for football, with a podium and buttons for changing the watchlist. */
export const ManagersFlatlistFootball = () => (
  <ManagersPerformanceList header={<ManagersFlatlistHeaderFootball />} footer={<AddManagersButton />} />
);

const styles = StyleSheet.create({
  header: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  footer: { marginTop: SPACING.l },
});
