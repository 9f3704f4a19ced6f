import { useEffect, useRef, useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PlayerInGameItem } from '@/components/games/PlayerInGameItem';
import { FadingEdgeFlatList } from '@/kit/lists/FadingEdgeFlatList';
import type { GameToDisplayRecord } from '@/records/games';
import {
  MAX_PLAYERS_WITHOUT_CAROUSEL,
  PLAYER_IN_GAME_FULL_WIDTH,
  PLAYER_IN_GAME_SEPARATOR_WIDTH,
} from '@/theme/gamesListSizes';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';

/** Number of players that are visible before the row is scrolled. */
const INITIAL_PLAYER_COUNT = Math.ceil(WIDTH_WITH_PADDING / PLAYER_IN_GAME_FULL_WIDTH);

interface PlayersInGameFlatlistProps {
  gameData: Pick<GameToDisplayRecord, 'gameId' | 'playersLinedUpIds'>;
  /**
   * Renders the player with the given stats id. Use the index as key, so that a card that is recycled for another game
   * keeps its image views.
   */
  renderPlayer?: (playerStatsId: string, index: number) => ReactElement;
}

const renderFootballPlayer = (playerStatsId: string, index: number) => (
  <PlayerInGameItem key={index} showPlayerStats playerStatsByGameId={playerStatsId} />
);

/** The user's players in a game, side by side. Long rows scroll. */
export const PlayersInGameFlatlist = ({ gameData, renderPlayer = renderFootballPlayer }: PlayersInGameFlatlistProps) =>
  gameData.playersLinedUpIds.length > MAX_PLAYERS_WITHOUT_CAROUSEL ? (
    <FadingEdgeFlatList>
      <ScrollablePlayers gameData={gameData} renderPlayer={renderPlayer} />
    </FadingEdgeFlatList>
  ) : (
    <View style={styles.row}>{gameData.playersLinedUpIds.map(renderPlayer)}</View>
  );

/**
 * Scrollable row of players. Renders off-screen players only after the user has scrolled, because most rows are never
 * scrolled.
 */
const ScrollablePlayers = ({
  gameData: { gameId, playersLinedUpIds: playerStatsIds },
  renderPlayer,
}: Required<PlayersInGameFlatlistProps>) => {
  const [scrolledGameId, setScrolledGameId] = useState('');
  const scrollViewRef = useRef<ScrollView>(null);
  useEffect(() => {
    scrollViewRef.current?.scrollTo({ x: 0, animated: false });
  }, [gameId]);
  return (
    <ScrollView
      ref={scrollViewRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.x > 0 && setScrolledGameId(gameId)}
      contentContainerStyle={[
        styles.scrolling,
        { width: playerStatsIds.length * PLAYER_IN_GAME_FULL_WIDTH + 2 * HORIZONTAL_PADDING },
      ]}
    >
      {(scrolledGameId === gameId ? playerStatsIds : playerStatsIds.slice(0, INITIAL_PLAYER_COUNT)).map(renderPlayer)}
    </ScrollView>
  );
};

const HORIZONTAL_PADDING = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, justifyContent: 'center' },
  scrolling: { gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, paddingHorizontal: HORIZONTAL_PADDING },
});
