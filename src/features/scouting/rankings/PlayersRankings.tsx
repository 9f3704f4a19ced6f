import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
import { useT } from '@/hooks/useT';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { PlayersRankingRecord } from '@/records/scouting';
import {
  getMorePlayersRankings,
  getPlayersRankings,
  playersRankings,
  selectDisplayedPlayersRankings,
  selectPlayersRankingsLoading,
} from '@/store/scouting/playersRankings';
import { openPlayersRankings } from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { PlayersRankingItem } from './PlayersRankingItem';
import { PlayersRankingsFlashListHeader } from './PlayersRankingsFlashListHeader';
import { PLAYER_RANKING_ITEM_HEIGHT } from './rankingSizes';

const renderPlayer = ({ item }: { item: PlayersRankingRecord }) => <PlayersRankingItem player={item} />;
const RowSeparator = () => <View style={styles.gap} />;
const listHeader = <PlayersRankingsFlashListHeader />;
const listSkeleton = <SkeletonColumn count={5} height={PLAYER_RANKING_ITEM_HEIGHT} />;

/** Table that ranks a sport's players. Tapping a column title sorts the table. */
export const PlayersRankings = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const players = useAppSelector(selectDisplayedPlayersRankings);
  const isLoading = useAppSelector(selectPlayersRankingsLoading);
  const isLoadingMore = useAppSelector((state) => playersRankings.select(state).isLoadingMore);
  const hasLoadingMoreFailed = useAppSelector((state) => playersRankings.select(state).hasMoreFailed);
  const isEndReached = useAppSelector((state) => playersRankings.select(state).endReached);
  const hasFailed = useAppSelector((state) => playersRankings.select(state).hasFailed);
  const currency = useAppSelector(selectMainCurrency);
  const scarcity = useAppSelector(selectFavoriteScarcity);
  const listRef = useRef<FlashListRef<PlayersRankingRecord>>(null);
  useScrollToTop(listRef);
  useScrollToTopOnChange(isLoading, listRef);
  useEffect(() => void dispatch(openPlayersRankings()), [currency, dispatch, scarcity]);
  useRefreshWhenStale(() => dispatch(playersRankings.loadAgain())); // keeps the filters, unlike `openPlayersRankings`
  useReloadOnFilterChange(playersRankings, () => dispatch(getPlayersRankings()));

  const loadMore = () => void dispatch(getMorePlayersRankings());
  const canLoadMore = players.length > 0 && !isLoadingMore && !isEndReached && !hasLoadingMoreFailed;
  const getEmptyState = () => {
    if (isLoading) return listSkeleton;
    if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(getPlayersRankings())} />;
    return <SmallEmptyState icon="trophy" text={t('scout.rankings.noRankings')} />;
  };
  return (
    <LongList
      ref={listRef}
      data={players}
      keyExtractor={({ player }) => player.PlayerId}
      renderItem={renderPlayer}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={listHeader}
      ListEmptyComponent={getEmptyState()}
      ListFooterComponent={
        <RequestResult
          request={{ isFetching: isLoadingMore, isError: hasLoadingMoreFailed, refetch: loadMore }}
          loading={listSkeleton}
        />
      }
      ListFooterComponentStyle={styles.footer}
      onEndReached={() => canLoadMore && loadMore()}
      onEndReachedThreshold={0.5}
      bounces={false}
      scrollEnabled={!isLoading}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={listStyles.horizontalPadding}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.s }, footer: { minHeight: 50, paddingTop: SPACING.s } });
