import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeptOnLeaving } from '@/components/KeptOnLeaving';
import { LANDING_PAGE_AUTO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useFresh } from '@/hooks/useFresh';
import { useTranslate } from '@/hooks/useTranslate';
import { Answer } from '@/kit/lists/Answer';
import { FlashList } from '@/kit/lists/FlashList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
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
import { LongTermLeaderboardsFlatListHeader } from './LongTermLeaderboardsFlatListHeader';
import { MoreLines } from './MoreLines';

const Separator = () => <View style={styles.separator} />;

/** The ranking of a month-long league. Who opens it has said which one, and whose place matters. */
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
    <KeptOnLeaving>
      <Ranking />
    </KeptOnLeaving>
  );
};

const Ranking = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const ids = useAppSelector(selectAllLeagueLeaderboardsIds);
  const isLoading = useAppSelector(selectLongTermLeaderboardsLoading);
  const hasFailed = useAppSelector(selectLongTermLeaderboardsHasFailed);
  const hasMoreFailed = useAppSelector(selectLongTermLeaderboardsHasMoreFailed);
  const isLoadingMore = useAppSelector(selectLongTermLeaderboardsIsLoadingMore);
  const endReached = useAppSelector(selectLongTermLeaderboardsEndReached);
  const isOngoing = useAppSelector(selectLongTermLeaderboardSelectedLeagueIsOnGoing);
  const list = useRef<FlashListRef<string>>(null);
  // From its top: in another time zone the page begins anew, with some batches in the store.
  useEffect(() => void dispatch(fetchLongTermLeaderboard({ refreshing: true })), [dispatch]);
  const middle = useMiddleRow(list);
  const update = () => dispatch(updateLongTermLeaderboard(ids.length ? middle.getIndex() : 0));
  useFresh(update, LANDING_PAGE_AUTO_REFRESH_COOLDOWN, {
    when: isOngoing,
    isAsked: true,
    reason: String(middle.part), // whoever scrolls comes to lines that grew old meanwhile
  });
  const loadMore = () => void dispatch(fetchLongTermLeaderboard({ addBatch: true }));
  const refetch = () => dispatch(fetchLongTermLeaderboard({}));
  return (
    <ThemedView backgroundColorRef="surface" style={styles.page}>
      <FlashList
        ref={list}
        data={ids}
        // The same line may stand on top and at its rank.
        keyExtractor={(id, index) => `${index} ${id}`}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <LeagueLeaderboard id={item} />
          </View>
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View style={styles.row}>
            <LongTermLeaderboardsFlatListHeader />
          </View>
        }
        ListEmptyComponent={
          <Answer
            to={{ isFetching: isLoading, isError: hasFailed, refetch }}
            waiting={<LeaderboardsSkeleton />}
            none={<SmallEmptyState icon="trophy" text={translate('gwCenter.emptyStates.noRankings')} />}
          />
        }
        ListFooterComponent={<MoreLines isLoading={isLoadingMore} hasFailed={hasMoreFailed} load={loadMore} />}
        onEndReached={() => ids.length > 0 && !endReached && !isLoading && !hasMoreFailed && loadMore()}
        onEndReachedThreshold={0.5}
        onScroll={() => ids.length > 0 && middle.follow()}
        scrollEnabled={ids.length > 0}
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
