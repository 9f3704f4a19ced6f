import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerVX5ScoreCard } from '@/components/scores/PlayerVX5ScoreCard';
import { Sports } from '@/constants/sports';
import { VX5_SCORE_CONTAINER_HEIGHT } from '@/features/playerPage/playerPageSizes';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { PlayerScoreRecord } from '@/records/playerPage';
import { setVX5ScoreRefreshing } from '@/store/playerPage/playerStatsPageSlice';
import { getPlayerStatsScores, initializePlayerStatsScores } from '@/store/playerPage/scores';
import {
  selectPlayerId,
  selectVX5ScoreDetailedStats,
  selectVX5ScoreLoading,
  selectVX5ScoreRefreshing,
  selectVX5ScoresActiveFilters,
  selectVX5ScoresFilters,
  selectVX5Stats,
} from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { VX5ScoreDetailedStats } from './VX5ScoreDetailedStats';
import { VX5ScoreGraph } from './VX5ScoreGraph';
import { VX5ScoreHeader } from './VX5ScoreHeader';

interface Game {
  index: number;
  stats: PlayerScoreRecord;
}
type ScoreListItem = 'scoreGraph' | 'detailedStats' | Game;

/** Returns the rows of the list: the graph and the summary, followed by the games. */
export const getScoresSection = (games: readonly PlayerScoreRecord[]): ScoreListItem[] => [
  'scoreGraph',
  'detailedStats',
  ...games.map((stats, index) => ({ index, stats })),
];

const getItemType = (item: ScoreListItem) => (typeof item === 'string' ? 'charts' : 'row');
const getItemKey = (item: ScoreListItem) =>
  typeof item === 'string' ? item : (item.stats.game?.GameId ?? String(item.index));
const GameSeparator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;

export const VX5ScoreLoading = () => (
  <View style={styles.skeletons}>
    {[VX5_SCORE_CONTAINER_HEIGHT, 132, 104, 104].map((height, i) => (
      <ContainerSkeleton key={i} height={height} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

/** Tab with a player's scores in the selected period. */
export const VX5Score = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const t = useT();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId));
  const player = useAppSelector((state) => selectPlayerInfo(state, playerId ?? ''))?.player;
  const position = player?.Position;
  const games = useAppSelector((state) => selectVX5Stats(state, routeId));
  const hasResponse = useAppSelector((state) => !!selectVX5ScoreDetailedStats(state, routeId));
  const isLoading = useAppSelector((state) => selectVX5ScoreLoading(state, routeId) ?? true);
  const isRefreshing = useAppSelector((state) => selectVX5ScoreRefreshing(state, routeId) ?? false);
  const filters = useAppSelector((state) => selectVX5ScoresFilters(state, routeId));
  const listRef = useRef<FlashListRef<ScoreListItem>>(null);
  // Filters of the displayed games. After a filter change, the previous games stay visible until the response arrives.
  // Only then does the list scroll to the top.
  const [appliedFilters, setAppliedFilters] = useState(filters);
  if (!isLoading && appliedFilters !== filters) setAppliedFilters(filters);
  useScrollToTopOnChange(appliedFilters, listRef);
  const items = games.length ? getScoresSection(games) : [];

  useEffect(() => {
    if (playerId) void dispatch(initializePlayerStatsScores(routeId, playerId));
  }, [dispatch, playerId, routeId]);

  const renderItem: ListRenderItem<ScoreListItem> = ({ item }) => {
    if (item === 'scoreGraph') return <VX5ScoreGraph routeId={routeId} />;
    if (item === 'detailedStats') return <VX5ScoreDetailedStats routeId={routeId} />;
    return <PlayerVX5ScoreCard stats={item.stats} routeId={routeId} position={position} />;
  };
  const fetchScores = () => dispatch(getPlayerStatsScores({ routeId }));
  useRefreshWhenStale(fetchScores);
  const refreshScores = () => {
    dispatch(setVX5ScoreRefreshing({ id: routeId, vx5ScoreRefreshing: true }));
    void fetchScores();
  };
  const emptyState = hasResponse ? (
    <SmallEmptyState withMarginTop={false} icon="whistle" text={t('playerPage.noVX5Score')} />
  ) : (
    <RequestErrorMessage onRetry={fetchScores} />
  );
  return (
    <>
      <LongList
        ref={listRef}
        data={items}
        keyExtractor={getItemKey}
        getItemType={getItemType}
        renderItem={renderItem}
        ItemSeparatorComponent={GameSeparator}
        ListHeaderComponent={<VX5ScoreHeader routeId={routeId} />}
        ListEmptyComponent={isLoading ? <VX5ScoreLoading /> : emptyState}
        ListFooterComponent={BottomSpacer}
        refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={refreshScores} />}
        scrollEnabled={items.length > 0}
      />
      {player?.Sport === Sports.VexaloFootball && (
        <FloatingFilterButton
          title={t('filters.filters')}
          notificationCountSelector={(state) => selectVX5ScoresActiveFilters(state, routeId)}
          onPress={() => push('VX5ScoreFilters', { id: routeId })}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.s },
  footer: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  skeletons: { alignItems: 'center', gap: SPACING.s },
});
