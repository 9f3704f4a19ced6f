import { StyleSheet } from 'react-native';
import { Sports } from '@/constants/sports';
import { PlayersInGameFlatlist } from '@/features/games/PlayersInGameFlatlist';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGameToDisplayById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { AmericanGameScore } from './AmericanGameScore';
import { BaseballPlayerInGame, BasketballPlayerInGame } from './AmericanPlayerInGame';

/** A basketball or baseball game, with the user's players in it. */
export const AmericanGameCard = ({ gameId }: { gameId: string }) => {
  const game = useAppSelector((state) => selectGameToDisplayById(state, gameId));
  if (!game) return null;
  const Player = game.sport === Sports.VexaloBasketball ? BasketballPlayerInGame : BaseballPlayerInGame;
  return (
    <ThemedView backgroundColorRef="transparent" style={styles.card}>
      <AmericanGameScore game={game} />
      {game.hasGalleryPlayers && (
        <ThemedView style={styles.players}>
          <PlayersInGameFlatlist
            gameData={game}
            renderPlayer={(id, index) => <Player key={index} playerStatsByGameId={id} game={game} />}
          />
        </ThemedView>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACING.s, width: '100%' },
  players: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
});
