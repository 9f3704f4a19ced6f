import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LANDING_PAGE_AUTO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useStandingsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { useMiddleRow } from '@/kit/lists/useMiddleRow';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { FeaturePageProps } from '@/navigation/routeParameters';
import type { LeaderboardEntryRecord } from '@/records/leaderboards';
import {
  selectGameweekCenterSelectedGameWeekId,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectGameweekTournamentsFetched } from '@/store/gameweeks/tournamentSelectors';
import { addNextLeaderboardBatch, refreshRankings, updateRankings } from '@/store/results/leaderboardsOperations';
import {
  selectFilteredLeaderboardData,
  selectIsRankingMissing,
  selectLeaderboardsHasFailed,
  selectLeaderboardsHasMoreFailed,
  selectLeaderboardsIsLoading,
  selectLeaderboardsIsLoadingMore,
  selectLeaderboardsIsRefreshing,
  selectSearchedEntryCount,
} from '@/store/results/leaderboardsSelectors';
import { LEADERBOARDS_BATCH_SIZE } from '@/store/results/leaderboardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { RANKINGS_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { SPACING } from '@/theme/sizes';
import { LeaderboardsFlatListHeader } from './LeaderboardsFlatListHeader';
import { LeaderboardsLine } from './LeaderboardsLine';
import { LeaderboardsSkeleton } from './LeaderboardsSkeleton';
import { LoadMoreFooter } from './LoadMoreFooter';

const RowSeparator = () => <View style={styles.separator} />;
// The key contains the index because a manager may have several lineups in a tournament.
const getEntryKey = ({ manager }: LeaderboardEntryRecord, index: number) =>
  `${manager.VexaloId ?? manager.Slug}_${index}`;

/** Leaderboard of the selected tournament. More rows are loaded when the user scrolls. */
export const LeaderboardsFlatList = ({ gameweekCenterScrollY }: FeaturePageProps['GameweekLeaderboard']) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(selectFilteredLeaderboardData);
  const searchedEntryCount = useAppSelector(selectSearchedEntryCount);
  const sport = useAppSelector(selectGameweekCenterSport);
  const isLoading = useAppSelector(selectLeaderboardsIsLoading);
  const isLoadingMore = useAppSelector(selectLeaderboardsIsLoadingMore);
  const hasFailed = useAppSelector(selectLeaderboardsHasFailed);
  const hasLoadingMoreFailed = useAppSelector(selectLeaderboardsHasMoreFailed);
  const isRefreshing = useAppSelector(selectLeaderboardsIsRefreshing);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const hasFetchedTournaments = useAppSelector(selectGameweekTournamentsFetched);
  const isDataMissing = useAppSelector(selectIsRankingMissing);
  const listRef = useRef<FlashListRef<LeaderboardEntryRecord>>(null);
  const { modifyScrollY, isAtTop } = useScrollToTopBeforeDefault(listRef);
  useScrollToTopOnChange(gameweekId, listRef);
  const middleRow = useMiddleRow(listRef);
  const getMiddleEntry = () => entries[middleRow.getMiddleIndex()];
  const updateLeaderboard = () =>
    hasFetchedTournaments ? dispatch(updateRankings(isAtTop, getMiddleEntry)) : dispatch(updateGameweekTournaments());
  // If there are several batches, scrolling may reveal outdated rows, so it triggers a refresh.
  const visibleSectionIndex = entries.length > LEADERBOARDS_BATCH_SIZE && middleRow.sectionIndex;
  const refreshReason = gameweekId && [gameweekId, hasFetchedTournaments, isDataMissing, visibleSectionIndex].join(' ');
  useStandingsAutoRefresh(updateLeaderboard, refreshReason, LANDING_PAGE_AUTO_REFRESH_COOLDOWN);

  const loadMore = () => void dispatch(addNextLeaderboardBatch());

  const hasLeaderboards = sport !== Sports.VexaloBaseball;
  const topOffset = gameweekCenterScrollY ? GAMEWEEK_CENTER_TOP_OFFSET : 0;
  return (
    <StandardPageInnerContainer>
      <LongList
        ref={listRef}
        data={entries}
        keyExtractor={getEntryKey}
        renderItem={({ item }) => <LeaderboardsLine item={item} sport={sport} />}
        ItemSeparatorComponent={RowSeparator}
        ListHeaderComponent={hasLeaderboards ? LeaderboardsFlatListHeader : null}
        ListEmptyComponent={
          <RequestResult
            request={{ isFetching: isLoading, isError: hasFailed && hasLeaderboards, refetch: updateLeaderboard }}
            loading={<LeaderboardsSkeleton />}
            empty={
              <SmallEmptyState
                icon="trophy"
                text={translate('gwCenter.emptyStates.noRankings')}
                subText={
                  searchedEntryCount
                    ? translate('gwCenter.emptyStates.searchedSoFar', { count: searchedEntryCount })
                    : undefined
                }
              />
            }
          />
        }
        ListFooterComponent={
          <LoadMoreFooter isLoading={isLoadingMore} hasFailed={hasLoadingMoreFailed} load={loadMore} />
        }
        onEndReached={() => entries.length > 0 && !hasLoadingMoreFailed && loadMore()}
        onEndReachedThreshold={0.3}
        scrollEnabled={entries.length > 0}
        renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
        onScroll={({ nativeEvent }) => {
          if (entries.length) middleRow.updateSection();
          if (modifyScrollY(nativeEvent.contentOffset.y)) void updateLeaderboard();
        }}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={() =>
              hasFetchedTournaments ? dispatch(refreshRankings(isAtTop, getMiddleEntry)) : updateLeaderboard()
            }
            progressViewOffset={topOffset}
          />
        }
        contentContainerStyle={{ paddingBottom: SPACING.l, paddingTop: topOffset }}
      />
    </StandardPageInnerContainer>
  );
};

const styles = StyleSheet.create({
  separator: { height: RANKINGS_SEPARATOR_HEIGHT },
});
