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

/** As many as a strip that scrolls has room for. */
const FIRST_PLAYERS = Math.ceil(WIDTH_WITH_PADDING / PLAYER_IN_GAME_FULL_WIDTH);

interface PlayersInGameFlatlistProps {
  gameData: Pick<GameToDisplayRecord, 'gameId' | 'playersLinedUpIds'>;
  /**
   * How the sport draws a player, by the id of his statistics. Key him by his place: a card that is used again for
   * another game keeps its pictures' views.
   */
  renderPlayer?: (id: string, place: number) => ReactElement;
}

const renderFootballPlayer = (id: string, place: number) => (
  <PlayerInGameItem key={place} showPlayerStats playerStatsByGameId={id} />
);

/** The manager's players in a game, side by side. Where they don't fit, they scroll. */
export const PlayersInGameFlatlist = ({ gameData, renderPlayer = renderFootballPlayer }: PlayersInGameFlatlistProps) =>
  gameData.playersLinedUpIds.length > MAX_PLAYERS_WITHOUT_CAROUSEL ? (
    <FadingEdgeFlatList>
      <ScrollingPlayers gameData={gameData} renderPlayer={renderPlayer} />
    </FadingEdgeFlatList>
  ) : (
    <View style={styles.row}>{gameData.playersLinedUpIds.map(renderPlayer)}</View>
  );

/** Draws those out of sight when a finger first moves the strip: most strips are never moved. */
const ScrollingPlayers = ({
  gameData: { gameId, playersLinedUpIds: ids },
  renderPlayer,
}: Required<PlayersInGameFlatlistProps>) => {
  const [movedGame, setMovedGame] = useState('');
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    strip.current?.scrollTo({ x: 0, animated: false });
  }, [gameId]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.x > 0 && setMovedGame(gameId)}
      contentContainerStyle={[styles.scrolling, { width: ids.length * PLAYER_IN_GAME_FULL_WIDTH + 2 * END_SPACE }]}
    >
      {(movedGame === gameId ? ids : ids.slice(0, FIRST_PLAYERS)).map(renderPlayer)}
    </ScrollView>
  );
};

const END_SPACE = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, justifyContent: 'center' },
  scrolling: { gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, paddingHorizontal: END_SPACE },
});
