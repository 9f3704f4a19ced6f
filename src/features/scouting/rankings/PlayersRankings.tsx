import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFreshPage } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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
const Gap = () => <View style={styles.gap} />;
const header = <PlayersRankingsFlashListHeader />;
const loading = <SkeletonColumn count={5} height={PLAYER_RANKING_ITEM_HEIGHT} />;

/** The players of a sport in a table that one sorts by its titles. */
export const PlayersRankings = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const players = useAppSelector(selectDisplayedPlayersRankings);
  const isLoading = useAppSelector(selectPlayersRankingsLoading);
  const isLoadingMore = useAppSelector((state) => playersRankings.select(state).isLoadingMore);
  const hasMoreFailed = useAppSelector((state) => playersRankings.select(state).hasMoreFailed);
  const isEndReached = useAppSelector((state) => playersRankings.select(state).endReached);
  const hasFailed = useAppSelector((state) => playersRankings.select(state).hasFailed);
  const currency = useAppSelector(selectMainCurrency);
  const scarcity = useAppSelector(selectFavoriteScarcity);
  const list = useRef<FlashListRef<PlayersRankingRecord>>(null);
  useScrollToTop(list);
  useScrollToTopWhen(isLoading, list);
  useEffect(() => void dispatch(openPlayersRankings()), [currency, dispatch, scarcity]);
  useFreshPage(() => dispatch(playersRankings.loadAgain())); // with the filters as they are
  useFiltersInForce(playersRankings, () => dispatch(getPlayersRankings()));

  const loadMore = () => void dispatch(getMorePlayersRankings());
  const mayLoadMore = players.length > 0 && !isLoadingMore && !isEndReached && !hasMoreFailed;
  const getEmptyState = () => {
    if (isLoading) return loading;
    if (hasFailed) return <RequestFailure onRetry={() => void dispatch(getPlayersRankings())} />;
    return <SmallEmptyState icon="trophy" text={write('scout.rankings.noRankings')} />;
  };
  return (
    <LongList
      ref={list}
      data={players}
      keyExtractor={({ player }) => player.PlayerId}
      renderItem={renderPlayer}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListEmptyComponent={getEmptyState()}
      ListFooterComponent={
        <Answer to={{ isFetching: isLoadingMore, isError: hasMoreFailed, refetch: loadMore }} waiting={loading} />
      }
      ListFooterComponentStyle={styles.footer}
      onEndReached={() => mayLoadMore && loadMore()}
      onEndReachedThreshold={0.5}
      bounces={false}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={listStyles.horizontalPadding}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.s }, footer: { minHeight: 50, paddingTop: SPACING.s } });
