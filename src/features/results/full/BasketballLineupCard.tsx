import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { GAME_LIVE_STATUSES } from '@/constants/games';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { pushInTab } from '@/platform/navigation';
import type { BasketballLineupResultCardRecord } from '@/records/results';
import { BASKETBALL_LINEUP_CARD_WIDTH } from '@/theme/lineupResultsSizes';
import { BEST_SCORE_SIZE } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';
import { BasketballGamesScores } from './BasketballGamesScores';
import { BasketballLineupCardBestScore } from './BasketballLineupCardBestScore';
import { BasketballLineupCardInGameStatus } from './BasketballLineupCardInGameStatus';
import { BasketballShowcasedGame } from './BasketballShowcasedGame';

interface BasketballLineupCardProps {
  basketballCard: BasketballLineupResultCardRecord;
  /** For each player in the lineup, the id of their stats in their best game. Empty for players without a game. */
  allPlayerStatsByGameIds: string[];
  playerStatsByGameId: string;
}

/**
 * A card with its player's scores in the gameweek. Below the scores is the live game or, if none is live, the player's
 * best game.
 */
export const BasketballLineupCard = ({
  basketballCard: { card, player, lineupPlayer, games },
  allPlayerStatsByGameIds,
  playerStatsByGameId,
}: BasketballLineupCardProps) => {
  const power = lineupPlayer?.power ?? 1;
  const liveGame = games?.find(({ game }) => game && GAME_LIVE_STATUSES.includes(game.Status));
  const openStats = () =>
    pushInTab('BasketballPlayersStats', {
      initialPlayerId: playerStatsByGameId,
      playersIds: allPlayerStatsByGameIds,
      showAllGames: true,
    });
  return (
    <View collapsable={false} style={styles.column}>
      <ThemedTouchableOpacity
        role={playerStatsByGameId ? 'button' : undefined}
        backgroundColorRef="transparent"
        disabled={!playerStatsByGameId}
        onPress={openStats}
      >
        <CardImage uri={card?.PictureUrl} width={BASKETBALL_LINEUP_CARD_WIDTH} label={player.DisplayName} />
        <View style={styles.bestScore}>
          <BasketballLineupCardBestScore games={games} power={power} />
        </View>
        {liveGame && (
          <View style={styles.status}>
            <BasketballLineupCardInGameStatus
              gameId={liveGame.gameId ?? ''}
              playerStatsByGameId={playerStatsByGameId}
            />
          </View>
        )}
        <BasketballGamesScores games={games} playerId={player.PlayerId} power={power} />
      </ThemedTouchableOpacity>
      <BasketballShowcasedGame games={games} playerStatsByGameId={playerStatsByGameId} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: BASKETBALL_LINEUP_CARD_WIDTH },
  // Places the best score over the lower edge of the card.
  bestScore: { alignItems: 'center', height: 0, top: BEST_SCORE_SIZE / 2, zIndex: 1 },
  status: { left: SPACING.xs, position: 'absolute', top: SPACING.xs },
});
