import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { TotalScoreCircleNoBorder } from '@/components/players/TotalScoreCircleNoBorder';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { BasketballLineupCardRecord } from '@/records/results';
import { SMALL_LINEUP_CARD_WIDTH } from '@/theme/lineupResultsSizes';
import { BEST_SCORE_SIZE } from '@/theme/playerSizes';

interface BasketballLineupCardsProps {
  players?: readonly BasketballLineupCardRecord[];
  /** Scores by player id. */
  stats?: Record<string, { playerId: string; score: number }>;
  /** Prevents the cards from being opened. */
  noLink?: boolean;
}

/** The cards of a basketball lineup with their scores. */
export const BasketballLineupCards = ({ players = [], stats, noLink = false }: BasketballLineupCardsProps) => {
  const push = useNavigationPush();
  return players.map(({ card, player, lineupPlayer }) => {
    const playerStats = stats?.[player.PlayerId];
    return (
      <ThemedTouchableOpacity
        key={card.TokenId}
        role="button"
        disabled={noLink}
        backgroundColorRef="transparent"
        onPress={() => push('Card', { cardId: card.TokenId })}
        style={styles.card}
      >
        <CardImage uri={card.PictureUrl} width={SMALL_LINEUP_CARD_WIDTH} label={player.DisplayName} />
        <View style={styles.score}>
          <TotalScoreCircleNoBorder
            hasScore={!!playerStats?.playerId}
            score={(playerStats?.score ?? 0) * (lineupPlayer?.power ?? 0)}
            sport={Sports.VexaloBasketball}
            length={BEST_SCORE_SIZE}
          />
        </View>
      </ThemedTouchableOpacity>
    );
  });
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', width: SMALL_LINEUP_CARD_WIDTH },
  score: { marginTop: -BEST_SCORE_SIZE / 2 },
});
