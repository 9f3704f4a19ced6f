import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useFreshPage } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { listStyles } from '@/kit/lists/listStyles';
import { LongList } from '@/kit/lists/LongList';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { requestOf } from '@/store/answer';
import { getTrendingPlayers } from '@/store/scouting/operations';
import { selectTrendingPlayers, selectTrendingPlayersAnswer } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { TrendingPlayerCard } from './TrendingPlayerCard';

const renderCard = ({ item }: { item: TrendingPlayerRecord }) => <TrendingPlayerCard trendingPlayer={item} />;
const Gap = () => <View style={styles.gap} />;
const loading = <SkeletonColumn count={4} height={TRENDING_PLAYER_CARD_HEIGHT} />;

/** Everyone whom many managers look at. */
export const TrendingPlayers = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const players = useAppSelector(selectTrendingPlayers);
  const answer = useAppSelector(selectTrendingPlayersAnswer);
  const list = useRef<FlashListRef<TrendingPlayerRecord>>(null);
  useScrollToTop(list);
  const load = () => dispatch(getTrendingPlayers());
  useFocusEffect(() => void load());
  useFreshPage(load);
  const noPlayers = <SmallEmptyState text={write('gallery.overview.noPlayers')} />;
  return (
    <LongList
      ref={list}
      data={players}
      keyExtractor={({ player }) => player.PlayerId}
      getItemType={({ player }) => player.Sport}
      renderItem={renderCard}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={<Answer to={requestOf(answer, load)} waiting={loading} none={noPlayers} />}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={listStyles.listContentContainer}
    />
  );
};

const styles = StyleSheet.create({ gap: { height: SPACING.s } });
