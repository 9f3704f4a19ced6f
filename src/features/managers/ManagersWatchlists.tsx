import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS } from '@/constants/managers';
import { Sports } from '@/constants/sports';
import { useFresh } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { ActivityIndicator } from '@/kit/buttons/ActivityIndicator';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ManagerInTournamentRecord, ManagerPerformanceRecord } from '@/records/results';
import { refreshManagersPerformance } from '@/store/results/managersChoices';
import { getManagersPerformance, getManagersWatchlists } from '@/store/results/managersOperations';
import {
  selectActivatedManagersWatchlists,
  selectAreManagersMissing,
  selectIsWholeGameweekShown,
  selectManagersInWatchlist,
  selectManagersSelectedWatchlist,
  selectManagersToDisplay,
} from '@/store/results/managersSelectors';
import { showMoreManagers } from '@/store/results/managersSlice';
import { startManagersWatchlist } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';
import { ManagerGameweekPerformanceCard } from './ManagerGameweekPerformanceCard';
import { ManagersPickers } from './ManagersPickers';
import { ManagerTournamentPerformanceCard } from './ManagerTournamentPerformanceCard';

type Entry = ManagerPerformanceRecord | ManagerInTournamentRecord;
const getKey = ({ manager }: Entry) => manager?.Slug ?? '';
const Separator = () => <View style={styles.separator} />;

/** How the managers of a watchlist do in the selected gameweek. */
export const ManagersWatchlists = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const hasWatchlists = useAppSelector((state) => selectActivatedManagersWatchlists(state).length > 0);
  const { areManagersWatchlistsFetched, haveManagersWatchlistsFailed } = useAppSelector((state) => state.managers);
  useEffect(() => {
    if (!areManagersWatchlistsFetched) void dispatch(getManagersWatchlists());
  }, [dispatch, areManagersWatchlistsFetched]);
  const create = () => {
    dispatch(startManagersWatchlist({}));
    push('NewWatchListModal', { isAddition: false, isCreation: true });
  };
  const getContent = () => {
    if (hasWatchlists) return <ManagersFlatlistFootball />;
    if (haveManagersWatchlistsFailed) return <RequestFailure onRetry={() => void dispatch(getManagersWatchlists())} />;
    if (!areManagersWatchlistsFetched) return <ActivityIndicator colorRef="onSurfaceVariant" />;
    return (
      <View style={styles.empty}>
        <SmallEmptyState icon="trophy" text={upperFirst(translate('gwCenter.landing.noWatchlist'))} />
        <FilledButton
          autoWidth
          primary
          icon="Add"
          title={upperFirst(translate('gwCenter.managers.createWatchlist'))}
          onPress={create}
        />
      </View>
    );
  };
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader
        page="ManagersWatchlists"
        title={upperFirst(translate('gwCenter.landing.managerWatchlists'))}
        iconRight={{
          icon: 'Sort',
          label: upperFirst(translate('gwCenter.managers.selectSortOrder')),
          onPress: () => push('ManagersSortOrder'),
        }}
        secondIconRight={{
          icon: 'Add',
          label: upperFirst(translate('gwCenter.managers.createWatchlist')),
          onPress: create,
        }}
      />
      <StandardPageInnerContainer>{getContent()}</StandardPageInnerContainer>
    </ThemedView>
  );
};

const ManagersFlatlistFootball = () => {
  const dispatch = useAppDispatch();
  const managers = useAppSelector(selectManagersToDisplay);
  const isWholeGameweek = useAppSelector(selectIsWholeGameweekShown);
  const isMissing = useAppSelector(selectAreManagersMissing);
  const { isLoading, hasFailed, refreshing } = useAppSelector((state) => state.managers);
  const list = useRef<FlashListRef<Entry>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(list);
  useEffect(() => {
    if (isMissing) void dispatch(getManagersPerformance());
  }, [dispatch, isMissing]);
  useFresh(() => dispatch(getManagersPerformance()), MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS, { isAsked: true });
  const getEmptyState = () => {
    if (hasFailed) return <RequestFailure onRetry={() => void dispatch(getManagersPerformance())} />;
    return isLoading ? <ActivityIndicator colorRef="onSurfaceVariant" /> : null;
  };
  return (
    <FlashList
      ref={list}
      data={managers}
      keyExtractor={getKey}
      extraData={isWholeGameweek}
      renderItem={({ item }) => (
        <View style={styles.row}>
          {isWholeGameweek ? (
            <ManagerGameweekPerformanceCard manager={item as ManagerPerformanceRecord} sport={Sports.VexaloFootball} />
          ) : (
            <ManagerTournamentPerformanceCard manager={item} sport={Sports.VexaloFootball} />
          )}
        </View>
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<ManagersPickers />}
      ListEmptyComponent={getEmptyState()}
      ListFooterComponent={<AddManagers />}
      onEndReached={() => dispatch(showMoreManagers())}
      onEndReachedThreshold={0.3}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControlCustom refreshing={refreshing} onRefresh={() => void dispatch(refreshManagersPerformance())} />
      }
    />
  );
};

/** Waits until it is known who stands in the watchlist already. */
const AddManagers = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const watchListId = useAppSelector((state) => selectManagersSelectedWatchlist(state)?.id);
  const members = useAppSelector(selectManagersInWatchlist);
  const add = () => {
    dispatch(startManagersWatchlist({ members }));
    push('NewWatchListModal', { isAddition: true, isCreation: false, watchListId });
  };
  return (
    <View style={styles.footer}>
      <FilledButton
        autoWidth
        secondary
        icon="Add"
        disabled={!members || !watchListId}
        title={upperFirst(translate('gwCenter.managers.addManagers'))}
        onPress={add}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { gap: SPACING.l },
  row: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  separator: { height: SPACING.s },
  footer: { marginVertical: SPACING.l },
});
