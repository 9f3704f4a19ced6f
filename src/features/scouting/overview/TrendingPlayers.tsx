import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { FlashList } from '@/kit/lists/FlashList';
import { listStyles } from '@/kit/lists/listStyles';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { getTrendingPlayers } from '@/store/scouting/operations';
import { selectHaveTrendingPlayersFailed, selectTrendingPlayers } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { TrendingPlayerCard } from './TrendingPlayerCard';

const renderCard = ({ item }: { item: TrendingPlayerRecord }) => <TrendingPlayerCard trendingPlayer={item} />;
const Gap = () => <View style={styles.gap} />;
const loading = <SkeletonColumn count={4} height={TRENDING_PLAYER_CARD_HEIGHT} />;

/** Everyone whom many managers look at. */
export const TrendingPlayers = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const players = useAppSelector(selectTrendingPlayers);
  const haveFailed = useAppSelector(selectHaveTrendingPlayersFailed);
  const list = useRef<FlashListRef<TrendingPlayerRecord>>(null);
  useScrollToTop(list);
  const load = () => void dispatch(getTrendingPlayers());
  useFocusEffect(load);
  return (
    <FlashList
      ref={list}
      data={players}
      keyExtractor={({ player }) => player.PlayerId}
      getItemType={({ player }) => player.Sport}
      renderItem={renderCard}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={haveFailed ? <RequestFailure onRetry={load} /> : loading}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={listStyles.listContentContainer}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.s } });
