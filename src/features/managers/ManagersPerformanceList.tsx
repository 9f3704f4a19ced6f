import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS } from '@/constants/managers';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { ManagerInTournamentRecord, ManagerPerformanceRecord } from '@/records/results';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { refreshManagersPerformance, updateManagersPerformance } from '@/store/results/managersChoices';
import { getManagersPerformance } from '@/store/results/managersOperations';
import {
  selectAreManagersMissing,
  selectIsWholeGameweekShown,
  selectManagersPerformanceIsLoading,
  selectManagersPerformanceIsRefreshing,
  selectManagersToDisplay,
} from '@/store/results/managersSelectors';
import { addManagersNextBatch } from '@/store/results/managersSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { ManagerGameweekPerformanceCard } from './ManagerGameweekPerformanceCard';
import { ManagerWatchListsLoadingSkeleton } from './ManagersSkeletons';
import { ManagerTournamentPerformanceCard } from './ManagerTournamentPerformanceCard';
import { useManagersWatchlists } from './useManagersWatchlists';

type ManagerResult = ManagerPerformanceRecord | ManagerInTournamentRecord;
const getManagerSlug = ({ manager }: ManagerResult) => manager?.Slug ?? '';
const Separator = () => <View style={styles.separator} />;

interface ManagersPerformanceListProps {
  header: ReactElement;
  footer?: ReactElement;
  /** The list writes its scroll position to this value, which moves the header that covers it. */
  gameweekCenterScrollY?: SharedValue<number>;
}

/**
 * Managers of the selected watchlist, in the server's order, with their results either in the whole gameweek or in one
 * tournament.
 */
export const ManagersPerformanceList = ({ header, footer, gameweekCenterScrollY }: ManagersPerformanceListProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const managers = useAppSelector(selectManagersToDisplay);
  const sport = useAppSelector(selectGameweekCenterSport);
  const isWholeGameweek = useAppSelector(selectIsWholeGameweekShown);
  const areManagersMissing = useAppSelector(selectAreManagersMissing);
  const isLoading = useAppSelector(selectManagersPerformanceIsLoading);
  const hasFailed = useAppSelector((state) => state.managers.hasFailed);
  const isRefreshing = useAppSelector(selectManagersPerformanceIsRefreshing);
  const watchlistsRequest = useManagersWatchlists();
  const listRef = useRef<FlashListRef<ManagerResult>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(listRef);
  const loadManagers = () => void dispatch(getManagersPerformance());
  useEffect(() => {
    if (areManagersMissing) void dispatch(getManagersPerformance());
  }, [dispatch, areManagersMissing]);
  // Refresh managers from an earlier visit, which may be hours old. Missing managers are fetched by the effect above.
  const updateManagers = () => dispatch(updateManagersPerformance());
  useAutoRefresh(updateManagers, MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS, { isFetched: areManagersMissing });
  // Selecting another watchlist or tournament empties the list. Scroll to the top before the new managers arrive.
  const isEmpty = !managers.length;
  useEffect(() => {
    if (isEmpty) listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmpty]);

  const { hasWatchlists } = watchlistsRequest;
  const refreshList = () => void (hasWatchlists ? dispatch(refreshManagersPerformance()) : watchlistsRequest.refetch());
  const emptyText = translate(`gwCenter.emptyStates.${hasWatchlists ? 'noManagers' : 'noManagersWatchlists'}`);
  const topOffset = gameweekCenterScrollY ? GAMEWEEK_CENTER_TOP_OFFSET : 0;
  return (
    <LongList
      ref={listRef}
      data={managers}
      keyExtractor={getManagerSlug}
      extraData={isWholeGameweek}
      renderItem={({ item }) => (
        <View style={styles.row}>
          {isWholeGameweek ? (
            <ManagerGameweekPerformanceCard manager={item as ManagerPerformanceRecord} sport={sport} />
          ) : (
            <ManagerTournamentPerformanceCard manager={item} sport={sport} />
          )}
        </View>
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <RequestResult
          // Without a watchlist, no managers are fetched, so show the status of the watchlists' request instead.
          request={
            hasWatchlists ? { isFetching: isLoading, isError: hasFailed, refetch: loadManagers } : watchlistsRequest
          }
          loading={<ManagerWatchListsLoadingSkeleton />}
          empty={<SmallEmptyState icon="trophy" withMarginTop={false} text={upperFirst(emptyText)} />}
        />
      }
      ListFooterComponent={footer}
      onEndReached={() => dispatch(addManagersNextBatch())}
      onEndReachedThreshold={0.3}
      renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControlCustom refreshing={isRefreshing} onRefresh={refreshList} progressViewOffset={topOffset} />
      }
      contentContainerStyle={{ paddingBottom: SPACING.l, paddingTop: topOffset }}
    />
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  separator: { height: SPACING.s },
});
