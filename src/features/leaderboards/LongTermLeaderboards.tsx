import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FreezeOnLeave } from '@/components/FreezeOnLeave';
import { LANDING_PAGE_AUTO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useTranslate } from '@/hooks/useTranslate';
import { FlashList } from '@/kit/lists/FlashList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useMiddleRow } from '@/kit/lists/useMiddleRow';
import { ThemedView } from '@/kit/themed/ThemedView';
import { fetchLongTermLeaderboard, updateLongTermLeaderboard } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectAllLeagueLeaderboardsIds,
  selectLongTermLeaderboardSelectedLeagueIsOnGoing,
  selectLongTermLeaderboardsEndReached,
  selectLongTermLeaderboardsHasFailed,
  selectLongTermLeaderboardsHasMoreFailed,
  selectLongTermLeaderboardsIsLoadingMore,
  selectLongTermLeaderboardsLoading,
} from '@/store/results/longTermLeaderboardsSelectors';
import { resetLeagueLeaderboards, resetLongTermLeaderboards } from '@/store/results/longTermLeaderboardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LEAGUE_LEADERBOARD_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { LeaderboardsSkeleton } from './LeaderboardsSkeleton';
import { LeagueLeaderboard } from './LeagueLeaderboard';
import { LoadMoreFooter } from './LoadMoreFooter';
import { LongTermLeaderboardsFlatListHeader } from './LongTermLeaderboardsFlatListHeader';

const EntrySeparator = () => <View style={styles.separator} />;

/**
 * Leaderboard of a month-long league. Open it with `useOpenLongTermLeaderboards`, which selects the league and the
 * manager to highlight.
 */
export const LongTermLeaderboards = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(resetLongTermLeaderboards());
        dispatch(resetLeagueLeaderboards());
      }),
    [dispatch, navigation],
  );
  return (
    <FreezeOnLeave>
      <LeaderboardList />
    </FreezeOnLeave>
  );
};

const LeaderboardList = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const entryIds = useAppSelector(selectAllLeagueLeaderboardsIds);
  const isLoading = useAppSelector(selectLongTermLeaderboardsLoading);
  const hasFailed = useAppSelector(selectLongTermLeaderboardsHasFailed);
  const hasLoadingMoreFailed = useAppSelector(selectLongTermLeaderboardsHasMoreFailed);
  const isLoadingMore = useAppSelector(selectLongTermLeaderboardsIsLoadingMore);
  const endReached = useAppSelector(selectLongTermLeaderboardsEndReached);
  const isOngoing = useAppSelector(selectLongTermLeaderboardSelectedLeagueIsOnGoing);
  const listRef = useRef<FlashListRef<string>>(null);
  // Always fetches the first batch on mount. When a change of time zone remounts the page, the store may still contain
  // several batches.
  useEffect(() => void dispatch(fetchLongTermLeaderboard({ refreshing: true })), [dispatch]);
  const middleRow = useMiddleRow(listRef);
  const updateVisibleEntries = () =>
    dispatch(updateLongTermLeaderboard(entryIds.length ? middleRow.getMiddleIndex() : 0));
  useAutoRefresh(updateVisibleEntries, LANDING_PAGE_AUTO_REFRESH_COOLDOWN, {
    enabled: isOngoing,
    isFetched: true,
    reason: String(middleRow.sectionIndex), // refreshes when the user scrolls, because the rows may be outdated
  });
  const loadMore = () => void dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  const refetch = () => dispatch(fetchLongTermLeaderboard({}));
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <FlashList
        ref={listRef}
        data={entryIds}
        // Entries pinned at the top are also listed at their rank, so ids can repeat.
        keyExtractor={(id, index) => `${index} ${id}`}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <LeagueLeaderboard id={item} />
          </View>
        )}
        ItemSeparatorComponent={EntrySeparator}
        ListHeaderComponent={
          <View style={styles.row}>
            <LongTermLeaderboardsFlatListHeader />
          </View>
        }
        ListEmptyComponent={
          <RequestResult
            request={{ isFetching: isLoading, isError: hasFailed, refetch }}
            loading={<LeaderboardsSkeleton />}
            empty={<SmallEmptyState icon="trophy" text={translate('gwCenter.emptyStates.noRankings')} />}
          />
        }
        ListFooterComponent={
          <LoadMoreFooter isLoading={isLoadingMore} hasFailed={hasLoadingMoreFailed} load={loadMore} />
        }
        onEndReached={() => entryIds.length > 0 && !endReached && !isLoading && !hasLoadingMoreFailed && loadMore()}
        onEndReachedThreshold={0.5}
        onScroll={() => entryIds.length > 0 && middleRow.updateSection()}
        scrollEnabled={entryIds.length > 0}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControlCustom
            refreshing={false}
            onRefresh={() => void dispatch(fetchLongTermLeaderboard({ refreshing: true }))}
          />
        }
        contentContainerStyle={styles.content}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  separator: { height: LEAGUE_LEADERBOARD_SEPARATOR_HEIGHT },
  content: { paddingBottom: SPACING.l },
});
