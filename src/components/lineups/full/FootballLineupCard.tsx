import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { CardImage } from '@/components/players/CardImage';
import { SmallCaptainIndicator } from '@/components/players/SmallCaptainIndicator';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { FootballLineupCard as CardInLineup } from '@/records/results';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { CARD_WIDTH_FOR_FOOTBALL_LINEUP, FOOTBALL_LINEUP_SCORE_HEIGHT } from '@/theme/lineupResultsSizes';
import { CARD_WIDTH_FOR_BUNDLE } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';
import {
  getPlayerAndMatchStatus,
  getPlayerStatsByGameId,
  getScoreByPosition,
  isFootballPlayerStatsByGame,
} from '@/utils/footballStats';
import { LineupCardGame } from './LineupCardGame';

export interface FootballLineupCardProps {
  card: CardInLineup['card'];
  player: CardInLineup['player'];
  gameId: string;
  power: number;
  captain?: boolean;
  /** The last part of the id of the player's stats. See `getPlayerStatsByGameId`. */
  managerSlug?: string;
  managerNickname?: string;
  disabled?: boolean;
  small?: boolean;
}

const ACTION_ICON_SIZE = 17;

/** A football card in a lineup, with its player's actions, score and game. */
export const FootballLineupCard = ({
  card,
  player,
  gameId,
  power,
  captain = false,
  managerSlug = '',
  managerNickname,
  disabled = false,
  small = false,
}: FootballLineupCardProps) => {
  const push = useNavigationPush();
  const goBack = useGoBack();
  const playerStatsByGameId = getPlayerStatsByGameId(player.PlayerId, gameId, managerSlug);
  const playerStats = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  const game = useAppSelector((state) => selectFootballGameById(state, gameId));
  const width = small ? CARD_WIDTH_FOR_BUNDLE : CARD_WIDTH_FOR_FOOTBALL_LINEUP;
  if (!playerStats) return <View style={{ width }} />;

  const { onBench, outOfGameSheet } = getPlayerAndMatchStatus(playerStats);
  const openStats = () => {
    goBack('FootballDetailedLineupModal');
    push('FootballPlayersStats', {
      gameId,
      managerNickname,
      playerId: player.PlayerId,
      playerStatsByGameId,
      cardPosition: card.Position,
    });
  };
  return (
    <View collapsable={false} style={{ width }}>
      <ThemedTouchableOpacity
        role={disabled ? undefined : 'button'}
        backgroundColorRef="transparent"
        disabled={disabled}
        onPress={openStats}
        style={styles.card}
      >
        <CardImage uri={card.PictureUrl} width={width} label={player.DisplayName} />
        <View style={styles.actions}>
          {isFootballPlayerStatsByGame(playerStats) && (
            <AllDecisiveActions
              largeSpacing
              iconWidth={ACTION_ICON_SIZE}
              position={playerStats.position}
              stats={playerStats.stats}
            />
          )}
        </View>
        <View style={styles.score}>
          <GameScore
            gameStatus={game?.game.Status}
            gameTime={game?.game.GameTime}
            onBench={onBench}
            outOfGameSheet={outOfGameSheet}
            power={power}
            score={getScoreByPosition(card.Position, playerStats.stats)}
            sport={Sports.VexaloFootball}
          />
        </View>
        {captain && <SmallCaptainIndicator />}
      </ThemedTouchableOpacity>
      <LineupCardGame game={game} disabled={disabled} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  // Moves the icons up so that they cover the card's bottom edge.
  actions: { height: ACTION_ICON_SIZE / 2, justifyContent: 'flex-end', marginTop: -ACTION_ICON_SIZE / 2, zIndex: 1 },
  score: { height: FOOTBALL_LINEUP_SCORE_HEIGHT, justifyContent: 'center', marginTop: SPACING.xxs },
});
