import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerFinderTile } from '@/components/players/PlayerFinderTile';
import {
  SIMILAR_PLAYER_CARD_HEIGHT,
  SIMILAR_PLAYER_CARD_SEPARATOR_HEIGHT,
} from '@/features/playerPage/playerPageSizes';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import {
  selectHasSimilarPlayersSearchFailed,
  selectPlayerId,
  selectSimilarPlayers,
  selectSimilarPlayersLoading,
} from '@/store/playerPage/selectors';
import { getSimilarPlayers, refetchSimilarPlayers } from '@/store/playerPage/similarPlayers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';

const getPlayerId = ({ player }: PlayerFinderResultRecord) => player?.PlayerId ?? '';
const renderPlayer = ({ item }: { item: PlayerFinderResultRecord }) => <PlayerFinderTile result={item} />;
const PlayerSeparator = () => <View style={styles.separator} />;

export const SimilarPlayersLoading = () => <SkeletonColumn count={4} height={SIMILAR_PLAYER_CARD_HEIGHT} />;

/** Tab with players of a similar age and with similar scores. */
export const SimilarPlayersTab = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const listRef = useRef<FlashListRef<PlayerFinderResultRecord>>(null);
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId));
  const players = useAppSelector((state) => selectSimilarPlayers(state, routeId));
  const isLoading = useAppSelector((state) => selectSimilarPlayersLoading(state, routeId));
  const hasFailed = useAppSelector((state) => selectHasSimilarPlayersSearchFailed(state, routeId));
  const loadPlayers = useCallback(() => void dispatch(getSimilarPlayers({ routeId })), [dispatch, routeId]);
  useEffect(() => {
    if (playerId) loadPlayers();
  }, [loadPlayers, playerId]);
  useRefreshWhenStale(() => dispatch(refetchSimilarPlayers({ routeId })));
  useScrollToTopOnChange(!players.length, listRef);

  const renderEmptyState = () => {
    if (isLoading || !playerId) return <SimilarPlayersLoading />;
    if (hasFailed) return <RequestErrorMessage onRetry={loadPlayers} />;
    return <SmallEmptyState text={t('gwCenter.emptyStates.noPlayers')} />;
  };
  return (
    <>
      <LongList
        ref={listRef}
        data={players}
        keyExtractor={getPlayerId}
        renderItem={renderPlayer}
        ItemSeparatorComponent={PlayerSeparator}
        ListEmptyComponent={renderEmptyState()}
        contentContainerStyle={styles.content}
      />
      {!!playerId && (
        <FloatingFilterButton title={t('filters.filters')} onPress={() => push('SimilarPlayersFilters', { routeId })} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  separator: { height: SIMILAR_PLAYER_CARD_SEPARATOR_HEIGHT },
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingTop: SPACING.l },
});
