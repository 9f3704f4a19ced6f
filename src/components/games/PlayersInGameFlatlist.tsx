import { FlatList, StyleSheet, View } from 'react-native';
import { isAndroid, isIos } from '@/platform/operatingSystem';
import type { GameToDisplayRecord } from '@/store/games/records';
import {
  MAX_PLAYERS_WITHOUT_CAROUSEL,
  PLAYER_IN_GAME_FULL_WIDTH,
  PLAYER_IN_GAME_SEPARATOR_WIDTH,
} from '@/theme/gamesList';
import { getItemLayoutFixedLength } from '@/utils/getItemLayoutFixedLength';
import { FadingEdgeFlatList } from './FadingEdgeFlatList';
import { PlayerInGameItem } from './PlayerInGameItem';

const renderPlayer = (id: string) => <PlayerInGameItem key={id} showPlayerStats playerStatsByGameId={id} />;
const getItemLayout = getItemLayoutFixedLength(PLAYER_IN_GAME_FULL_WIDTH);

/** The manager's players in a game, side by side. Where they don't fit, they scroll. */
export const PlayersInGameFlatlist = ({
  gameData: { gameId, playersLinedUpIds },
}: {
  gameData: Pick<GameToDisplayRecord, 'gameId' | 'playersLinedUpIds'>;
}) => {
  if (playersLinedUpIds.length <= MAX_PLAYERS_WITHOUT_CAROUSEL)
    return <View style={styles.row}>{playersLinedUpIds.map(renderPlayer)}</View>;
  return (
    <FadingEdgeFlatList>
      <FlatList
        // Another game's players begin at their first.
        key={gameId}
        horizontal
        data={playersLinedUpIds}
        keyExtractor={(id) => id}
        renderItem={({ item }) => renderPlayer(item)}
        getItemLayout={getItemLayout}
        initialNumToRender={MAX_PLAYERS_WITHOUT_CAROUSEL + 1}
        windowSize={isIos ? 3 : 1.5}
        removeClippedSubviews
        renderToHardwareTextureAndroid={isAndroid}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.scrolling}
      />
    </FadingEdgeFlatList>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, justifyContent: 'center' },
  scrolling: { gap: PLAYER_IN_GAME_SEPARATOR_WIDTH, paddingHorizontal: 20 },
});
