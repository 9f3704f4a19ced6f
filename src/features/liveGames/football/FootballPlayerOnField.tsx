import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { FootballScoringPlayerAvatar } from '@/components/players/FootballScoringPlayerAvatar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { PlayerStatsInFormationRecord } from '@/records/liveGames';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import {
  CROWDED_LINE_THRESHOLD,
  GAME_FIELD_HORIZONTAL_PADDING,
  PLAYER_ON_FIELD_SEPARATOR_WIDTH,
} from '@/theme/liveGameSizes';
import { layout, ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { getPlayerStatsByGameId, isFootballPlayerStatsByGame } from '@/utils/footballStats';

interface FootballPlayerOnFieldProps {
  player: Pick<PlayerStatsInFormationRecord, 'PlayerId' | 'GameId'>;
  playersOnLine: number;
}

const getPlayerWidth = (playerCount: number) =>
  Math.floor(
    (layout.width - 2 * GAME_FIELD_HORIZONTAL_PADDING - (playerCount - 1) * PLAYER_ON_FIELD_SEPARATOR_WIDTH) /
      playerCount,
  );

/** A starter or substitute with their score. Tapping opens their stats. */
export const FootballPlayerOnField = ({
  player: { PlayerId: playerId, GameId: gameId },
  playersOnLine,
}: FootballPlayerOnFieldProps) => {
  const push = useNavigationPush();
  const playerStatsByGameId = getPlayerStatsByGameId(playerId, gameId);
  const playerStats = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  const crowdedLine = playersOnLine >= CROWDED_LINE_THRESHOLD;
  const width = getPlayerWidth(playersOnLine);
  return playerStats && isFootballPlayerStatsByGame(playerStats) ? (
    <ThemedTouchableOpacity
      role="button"
      onPress={() => push('FootballPlayersStats', { gameId, playerId, playerStatsByGameId })}
      activeOpacity={ACTIVE_OPACITIES.light}
      backgroundColorRef="transparent"
      style={[styles.player, { width }]}
    >
      <FootballScoringPlayerAvatar
        onField
        showPlayerStats
        avatar={playerStats.avatar}
        crowdedLine={crowdedLine}
        emphasized={playerStats.lineups.length > 0}
        playerStats={playerStats}
      />
    </ThemedTouchableOpacity>
  ) : (
    <View style={[styles.player, { width }]}>
      <FootballScoringPlayerAvatar onField crowdedLine={crowdedLine} />
      <GameScore withShadow score={0} />
    </View>
  );
};

const styles = StyleSheet.create({ player: { alignItems: 'center', flexShrink: 1, gap: SPACING.xxs } });
