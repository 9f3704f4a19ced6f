import { StyleSheet } from 'react-native';
import { FootballScoringPlayerAvatar } from '@/components/players/FootballScoringPlayerAvatar';
import { GameStatus } from '@/constants/games';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { selectGameweekCenterGameweekIsFuture } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { PLAYER_IN_GAME_WIDTH, SMALL_PLAYER_IN_GAME_WIDTH } from '@/theme/gamesListSizes';
import { SPACING } from '@/theme/sizes';
import { isFootballPlayerStatsByGame } from '@/utils/footballStats';

export interface PlayerInGameItemProps {
  playerStatsByGameId: string;
  /** Whether to show icons for the player's actions around their avatar. */
  showPlayerStats?: boolean;
  small?: boolean;
  /** How far the touch area extends beyond the avatar on the left and on the right. */
  horizontalHitSlop?: number;
}

/**
 * One of the user's football players in a game. Players who aren't in any lineup are dimmed, unless the gameweek is in
 * the future.
 */
export const PlayerInGameItem = ({
  playerStatsByGameId,
  showPlayerStats = false,
  small = false,
  horizontalHitSlop = 0,
}: PlayerInGameItemProps) => {
  const push = useNavigationPush();
  const playerStats = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  const game = useAppSelector((state) => selectFootballGameById(state, playerStats?.gameId ?? ''))?.game;
  const isFutureGameweek = useAppSelector(selectGameweekCenterGameweekIsFuture);
  if (!playerStats || !game) return null;
  const isLinedUp = playerStats.lineups.length > 0;
  const hasStarted = game.Status === GameStatus.played || game.Status === GameStatus.playing;
  const hasStats = (hasStarted || !!game.HasLineups) && isFootballPlayerStatsByGame(playerStats);
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() =>
        push('FootballPlayersStats', {
          gameId: playerStats.gameId,
          playerId: playerStats.playerId,
          playerStatsByGameId,
        })
      }
      hitSlop={{ left: horizontalHitSlop, right: horizontalHitSlop }}
      backgroundColorRef="transparent"
      style={[styles.item, small && styles.small]}
    >
      <FootballScoringPlayerAvatar
        avatar={playerStats.avatar}
        name={playerStats.displayName}
        emphasized={isLinedUp}
        lowOpacity={!isLinedUp && !isFutureGameweek}
        playerStats={hasStats ? playerStats : undefined}
        showPlayerStats={showPlayerStats}
        small={small}
      />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  item: { alignItems: 'center', paddingVertical: SPACING.m, width: PLAYER_IN_GAME_WIDTH },
  small: { paddingVertical: 0, width: SMALL_PLAYER_IN_GAME_WIDTH },
});
