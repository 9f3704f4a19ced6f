import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS } from '@/constants/managers';
import { useFresh } from '@/hooks/useFresh';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { Answer } from '@/kit/lists/Answer';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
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

type Entry = ManagerPerformanceRecord | ManagerInTournamentRecord;
const getKey = ({ manager }: Entry) => manager?.Slug ?? '';
const Separator = () => <View style={styles.separator} />;

interface ManagersPerformanceListProps {
  header: ReactElement;
  footer?: ReactElement;
  /** Of the header that lies over the list and follows it. */
  gameweekCenterScrollY?: SharedValue<number>;
}

/** The managers of the chosen watchlist, in the server's order: in their whole gameweek or in one tournament. */
export const ManagersPerformanceList = ({ header, footer, gameweekCenterScrollY }: ManagersPerformanceListProps) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const managers = useAppSelector(selectManagersToDisplay);
  const sport = useAppSelector(selectGameweekCenterSport);
  const isWholeGameweek = useAppSelector(selectIsWholeGameweekShown);
  const isMissing = useAppSelector(selectAreManagersMissing);
  const isLoading = useAppSelector(selectManagersPerformanceIsLoading);
  const hasFailed = useAppSelector((state) => state.managers.hasFailed);
  const isRefreshing = useAppSelector(selectManagersPerformanceIsRefreshing);
  const watchlists = useManagersWatchlists();
  const list = useRef<FlashListRef<Entry>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(list);
  const load = () => void dispatch(getManagersPerformance());
  useEffect(() => {
    if (isMissing) void dispatch(getManagersPerformance());
  }, [dispatch, isMissing]);
  // What an earlier visit has left may be hours old.
  const update = () => dispatch(updateManagersPerformance());
  useFresh(update, MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS, { isAsked: isMissing });
  // Another choice empties the list, and what comes then begins at its top.
  const isEmpty = !managers.length;
  useEffect(() => {
    if (isEmpty) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmpty]);

  const { hasWatchlists } = watchlists;
  const pull = () => void (hasWatchlists ? dispatch(refreshManagersPerformance()) : watchlists.refetch());
  const none = translate(`gwCenter.emptyStates.${hasWatchlists ? 'noManagers' : 'noManagersWatchlists'}`);
  const topOffset = gameweekCenterScrollY ? GAMEWEEK_CENTER_TOP_OFFSET : 0;
  return (
    <LongList
      ref={list}
      data={managers}
      keyExtractor={getKey}
      extraData={isWholeGameweek}
      // Another order moves the managers, and nobody wants to move along with one.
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
        <Answer
          // Without a watchlist nobody asks for its managers.
          to={hasWatchlists ? { isFetching: isLoading, isError: hasFailed, refetch: load } : watchlists}
          waiting={<ManagerWatchListsLoadingSkeleton />}
          none={<SmallEmptyState icon="trophy" withMarginTop={false} text={upperFirst(none)} />}
        />
      }
      ListFooterComponent={footer}
      onEndReached={() => dispatch(addManagersNextBatch())}
      onEndReachedThreshold={0.3}
      renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControlCustom refreshing={isRefreshing} onRefresh={pull} progressViewOffset={topOffset} />
      }
      contentContainerStyle={{ paddingBottom: SPACING.l, paddingTop: topOffset }}
    />
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  separator: { height: SPACING.s },
});
