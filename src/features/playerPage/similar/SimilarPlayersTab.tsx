import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerFinderTile } from '@/components/players/PlayerFinderTile';
import {
  SIMILAR_PLAYER_CARD_HEIGHT,
  SIMILAR_PLAYER_CARD_SEPARATOR_HEIGHT,
} from '@/features/playerPage/playerPageSizes';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import {
  selectHaveSimilarPlayersFailed,
  selectPlayerId,
  selectSimilarPlayers,
  selectSimilarPlayersLoading,
} from '@/store/playerPage/selectors';
import { getSimilarPlayers, refetchSimilarPlayers } from '@/store/playerPage/similarPlayers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';

const getKey = ({ player }: PlayerFinderResultRecord) => player?.PlayerId ?? '';
const renderPlayer = ({ item }: { item: PlayerFinderResultRecord }) => <PlayerFinderTile result={item} />;
const Separator = () => <View style={styles.separator} />;

export const SimilarPlayersLoading = () => <SkeletonColumn count={4} height={SIMILAR_PLAYER_CARD_HEIGHT} />;

/** Players who are about as old and as good. */
export const SimilarPlayersTab = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const list = useRef<FlashListRef<PlayerFinderResultRecord>>(null);
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId));
  const players = useAppSelector((state) => selectSimilarPlayers(state, routeId));
  const isLoading = useAppSelector((state) => selectSimilarPlayersLoading(state, routeId));
  const hasFailed = useAppSelector((state) => selectHaveSimilarPlayersFailed(state, routeId));
  const load = useCallback(() => void dispatch(getSimilarPlayers({ routeId })), [dispatch, routeId]);
  useEffect(() => {
    if (playerId) load();
  }, [load, playerId]);
  useFreshPage(() => dispatch(refetchSimilarPlayers({ routeId })));
  useScrollToTopWhen(!players.length, list);

  const getNothing = () => {
    if (isLoading || !playerId) return <SimilarPlayersLoading />;
    if (hasFailed) return <RequestFailure onRetry={load} />;
    return <SmallEmptyState text={write('gwCenter.emptyStates.noPlayers')} />;
  };
  return (
    <>
      <LongList
        ref={list}
        data={players}
        keyExtractor={getKey}
        renderItem={renderPlayer}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={getNothing()}
        contentContainerStyle={styles.content}
      />
      {!!playerId && (
        <FloatingFilterButton
          title={write('filters.filters')}
          onPress={() => push('SimilarPlayersFilters', { routeId })}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  separator: { height: SIMILAR_PLAYER_CARD_SEPARATOR_HEIGHT },
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingTop: SPACING.l },
});
