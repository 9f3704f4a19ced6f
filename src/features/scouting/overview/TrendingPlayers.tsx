import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useT } from '@/hooks/useT';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { toRequestState } from '@/store/requestStatus';
import { getTrendingPlayers } from '@/store/scouting/operations';
import { selectTrendingPlayers, selectTrendingPlayersStatus } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { TrendingPlayerCard } from './TrendingPlayerCard';

const renderCard = ({ item }: { item: TrendingPlayerRecord }) => <TrendingPlayerCard trendingPlayer={item} />;
const CardSeparator = () => <View style={styles.gap} />;
const listSkeleton = <SkeletonColumn count={4} height={TRENDING_PLAYER_CARD_HEIGHT} />;

/** Tab of the scout screen with all trending players. */
export const TrendingPlayers = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const players = useAppSelector(selectTrendingPlayers);
  const status = useAppSelector(selectTrendingPlayersStatus);
  const listRef = useRef<FlashListRef<TrendingPlayerRecord>>(null);
  useScrollToTop(listRef);
  const loadPlayers = () => dispatch(getTrendingPlayers());
  useFocusEffect(() => void loadPlayers());
  useRefreshWhenStale(loadPlayers);
  const noPlayers = <SmallEmptyState text={t('gallery.overview.noPlayers')} />;
  return (
    <LongList
      ref={listRef}
      data={players}
      keyExtractor={({ player }) => player.PlayerId}
      getItemType={({ player }) => player.Sport}
      renderItem={renderCard}
      ItemSeparatorComponent={CardSeparator}
      ListEmptyComponent={
        <RequestResult request={toRequestState(status, loadPlayers)} loading={listSkeleton} empty={noPlayers} />
      }
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={listStyles.listContentContainer}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.s } });
