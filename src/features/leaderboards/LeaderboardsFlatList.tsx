import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LANDING_PAGE_AUTO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { useFreshStandings } from '@/hooks/useFreshStandings';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useTranslate } from '@/hooks/useTranslate';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { Answer } from '@/kit/lists/Answer';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { useMiddleRow } from '@/kit/lists/useMiddleRow';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { InnerPages } from '@/navigation/routeParameters';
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
  selectLeaderboardsHasFailed,
  selectLeaderboardsHasMoreFailed,
  selectLeaderboardsIsLoading,
  selectLeaderboardsIsLoadingMore,
  selectLeaderboardsIsRefreshing,
  selectLeaderboardsLastFetchData,
  selectSearchedLines,
} from '@/store/results/leaderboardsSelectors';
import { LEADERBOARDS_BATCH_SIZE } from '@/store/results/leaderboardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { RANKINGS_SEPARATOR_HEIGHT } from '@/theme/leaderboardSizes';
import { SPACING } from '@/theme/sizes';
import { LeaderboardsFlatListHeader } from './LeaderboardsFlatListHeader';
import { LeaderboardsLine } from './LeaderboardsLine';
import { LeaderboardsSkeleton } from './LeaderboardsSkeleton';
import { MoreLines } from './MoreLines';

const Separator = () => <View style={styles.separator} />;
// A manager may have several lineups in a tournament.
const getKey = ({ manager }: LeaderboardEntryRecord, index: number) => `${manager.VexaloId ?? manager.Slug}_${index}`;

/** The ranking of the selected tournament. It loads more as one scrolls. */
export const LeaderboardsFlatList = ({ gameweekCenterScrollY }: InnerPages['GameweekLeaderboard']) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(selectFilteredLeaderboardData);
  const searched = useAppSelector(selectSearchedLines);
  const sport = useAppSelector(selectGameweekCenterSport);
  const isLoading = useAppSelector(selectLeaderboardsIsLoading);
  const isLoadingMore = useAppSelector(selectLeaderboardsIsLoadingMore);
  const hasFailed = useAppSelector(selectLeaderboardsHasFailed);
  const hasMoreFailed = useAppSelector(selectLeaderboardsHasMoreFailed);
  const isRefreshing = useAppSelector(selectLeaderboardsIsRefreshing);
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const hasTournaments = useAppSelector(selectGameweekTournamentsFetched);
  const isMissing = useAppSelector((state) => !selectLeaderboardsLastFetchData(state));
  const list = useRef<FlashListRef<LeaderboardEntryRecord>>(null);
  const { modifyScrollY, isAtTop } = useScrollToTopBeforeDefault(list);
  useScrollToTopWhen(gameweekId, list);
  const middle = useMiddleRow(list);
  const getShown = () => entries[middle.getIndex()];
  const load = () =>
    hasTournaments ? dispatch(updateRankings(isAtTop, getShown)) : dispatch(updateGameweekTournaments());
  // Whoever scrolls over several batches comes to lines that grew old meanwhile.
  const part = entries.length > LEADERBOARDS_BATCH_SIZE && middle.part;
  const shown = gameweekId && [gameweekId, hasTournaments, isMissing, part].join(' ');
  useFreshStandings(load, shown, LANDING_PAGE_AUTO_REFRESH_COOLDOWN);

  const loadMore = () => void dispatch(addNextLeaderboardBatch());

  // A lineup's menu leads here in every sport.
  const isRanked = sport !== Sports.VexaloBaseball;
  const topOffset = gameweekCenterScrollY ? GAMEWEEK_CENTER_TOP_OFFSET : 0;
  return (
    <StandardPageInnerContainer>
      <LongList
        ref={list}
        data={entries}
        keyExtractor={getKey}
        renderItem={({ item }) => <LeaderboardsLine item={item} sport={sport} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={isRanked ? LeaderboardsFlatListHeader : null}
        ListEmptyComponent={
          <Answer
            to={{ isFetching: isLoading, isError: hasFailed && isRanked, refetch: load }}
            waiting={<LeaderboardsSkeleton />}
            none={
              <SmallEmptyState
                icon="trophy"
                text={translate('gwCenter.emptyStates.noRankings')}
                subText={searched ? translate('gwCenter.emptyStates.searchedSoFar', { count: searched }) : undefined}
              />
            }
          />
        }
        ListFooterComponent={<MoreLines isLoading={isLoadingMore} hasFailed={hasMoreFailed} load={loadMore} />}
        onEndReached={() => entries.length > 0 && !hasMoreFailed && loadMore()}
        onEndReachedThreshold={0.3}
        scrollEnabled={entries.length > 0}
        renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
        onScroll={({ nativeEvent }) => {
          if (entries.length) middle.follow();
          if (modifyScrollY(nativeEvent.contentOffset.y)) void load();
        }}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={() => (hasTournaments ? dispatch(refreshRankings(isAtTop, getShown)) : load())}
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
