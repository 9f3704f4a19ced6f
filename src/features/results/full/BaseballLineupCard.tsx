import { StyleSheet, View } from 'react-native';
import { LiveGameIndicator } from '@/components/games/LiveGameIndicator';
import { CardImage } from '@/components/players/CardImage';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { GAME_LIVE_STATUSES, GAME_STARTED_STATUSES, GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { pushInTab } from '@/platform/navigation';
import type { BaseballLineupResultCardRecord } from '@/records/results';
import { BASEBALL_LINEUP_CARD_WIDTH, BASEBALL_LINEUP_SCORE_HEIGHT } from '@/theme/lineupResultsSizes';
import { SPACING } from '@/theme/sizes';
import { GamesPlayed } from './GamesPlayed';
import { getBaseballTotalScore } from './statsByGameIds';

interface BaseballLineupCardProps {
  baseballCard: BaseballLineupResultCardRecord;
  /** For each player in the lineup, the id of their stats in their first game. Empty for players without a game. */
  associatedPlayersIds: string[];
  playerStatsByGameId: string;
}

/** A card with the number of games played, the player's total score and the progress of a live game. */
export const BaseballLineupCard = ({
  baseballCard: { card, player, lineupPlayer, games },
  associatedPlayersIds,
  playerStatsByGameId,
}: BaseballLineupCardProps) => {
  const firstGame = games?.[0]?.game;
  const liveGame = games?.find(({ game }) => game && GAME_LIVE_STATUSES.includes(game.Status))?.game;
  const openStats = () =>
    pushInTab('BaseballPlayersStats', {
      initialPlayerId: playerStatsByGameId,
      playersIds: associatedPlayersIds,
      showAllGames: true,
    });
  return (
    <ThemedTouchableOpacity
      role={playerStatsByGameId ? 'button' : undefined}
      backgroundColorRef="transparent"
      disabled={!playerStatsByGameId}
      onPress={openStats}
      style={styles.column}
    >
      <CardImage uri={card?.PictureUrl} width={BASEBALL_LINEUP_CARD_WIDTH} label={player.DisplayName} />
      <View style={styles.score}>
        <GamesPlayed games={games ?? []} sport={Sports.VexaloBaseball} />
        <PlayerScoreEllipse
          small
          score={getBaseballTotalScore(lineupPlayer?.position, games)}
          power={lineupPlayer?.power}
          gameHasStarted={!!firstGame && GAME_STARTED_STATUSES.includes(firstGame.Status)}
          gameTime={firstGame?.GameTime}
          isMaintenance={firstGame?.Status === GameStatus.maintenance}
          sport={Sports.VexaloBaseball}
        />
      </View>
      {liveGame && <LiveGameIndicator sport={Sports.VexaloBaseball} liveDetails={liveGame.LiveDetails} />}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', width: BASEBALL_LINEUP_CARD_WIDTH },
  score: { alignItems: 'center', gap: SPACING.xxs, height: BASEBALL_LINEUP_SCORE_HEIGHT, paddingTop: SPACING.xxs },
});
