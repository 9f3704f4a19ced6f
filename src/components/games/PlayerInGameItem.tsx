import { StyleSheet } from 'react-native';
import { FootballScoringPlayerAvatar } from '@/components/players/FootballScoringPlayerAvatar';
import { GameStatus } from '@/constants/games';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { selectGameweekCenterGameweekIsFuture } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { PLAYER_IN_GAME_WIDTH, SMALL_PLAYER_IN_GAME_WIDTH } from '@/theme/gamesListSizes';
import { ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { isFootballPlayerStatsByGame } from '@/utils/footballStats';

export interface PlayerInGameItemProps {
  playerStatsByGameId: string;
  /** With what he did in the game around his picture. */
  showPlayerStats?: boolean;
  small?: boolean;
  /** What is free on the left and on the right of him, for a finger. */
  room?: number;
}

/** One of the manager's football players in a game. Those in none of his lineups step back, once lineups count. */
export const PlayerInGameItem = ({
  playerStatsByGameId,
  showPlayerStats = false,
  small = false,
  room = 0,
}: PlayerInGameItemProps) => {
  const push = useNavigationPush();
  const player = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  const game = useAppSelector((state) => selectFootballGameById(state, player?.gameId ?? ''))?.game;
  const isFuture = useAppSelector(selectGameweekCenterGameweekIsFuture);
  if (!player || !game) return null;
  const isLinedUp = player.lineups.length > 0;
  const hasStarted = game.Status === GameStatus.played || game.Status === GameStatus.playing;
  const isTold = (hasStarted || !!game.HasLineups) && isFootballPlayerStatsByGame(player);
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() =>
        push('FootballPlayersStats', { gameId: player.gameId, playerId: player.playerId, playerStatsByGameId })
      }
      activeOpacity={ACTIVE_OPACITIES.middle}
      hitSlop={{ left: room, right: room }}
      backgroundColorRef="transparent"
      style={[styles.item, small && styles.small]}
    >
      <FootballScoringPlayerAvatar
        avatar={player.avatar}
        name={player.displayName}
        emphasized={isLinedUp}
        lowOpacity={!isLinedUp && !isFuture}
        playerStats={isTold ? player : undefined}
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
