import { StyleSheet, View } from 'react-native';
import { DeprecatedPlayerAvatar } from '@/components/players/DeprecatedPlayerAvatar';
import { PlayerOnFieldName } from '@/components/players/PlayerOnFieldName';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectBaseballPlayerStatsByGameById } from '@/store/games/selectors';
import { selectHasBaseballGameStarted } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { HIT_SLOP_PLUS_TWENTY, SPACING, TEXT_ELEVATIONS } from '@/theme/sizes';
import { getPlayerName } from '@/utils/playerNames';
import { BASEBALL_PLAYER_ON_FIELD_WIDTH } from './baseballSizes';

interface BaseballPlayerOnFieldProps {
  /** Id of the player's game stats. If there are no stats, an empty space is shown instead of the player. */
  playerId: string;
  /** Players whose stats the user can swipe through after tapping this player. If empty, tapping does nothing. */
  playersIds: readonly string[];
  /** Base that the batter has reached. It is shown instead of the score. */
  base?: number;
  showPosition?: boolean;
}

/** A player on the field or bench. Tapping them opens their stats. */
export const BaseballPlayerOnField = ({
  playerId,
  playersIds,
  base,
  showPosition = false,
}: BaseballPlayerOnFieldProps) => {
  const playerRecord = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, playerId));
  const hasStarted = useAppSelector((state) => selectHasBaseballGameStarted(state, playerRecord?.stats?.GameId));
  const push = useNavigationPush();
  const canOpenStats = playersIds.length > 0;
  if (!playerRecord) return <View style={styles.player} />;
  const { player, stats, manager_details } = playerRecord;
  const swipeablePlayerIds = playersIds.includes(playerId) ? [...playersIds] : [playerId, ...playersIds];
  return (
    <ThemedTouchableOpacity
      role={canOpenStats ? 'button' : undefined}
      disabled={!canOpenStats}
      // Players with position labels are so close together that a larger hit area would cover their neighbors.
      hitSlop={showPosition ? undefined : HIT_SLOP_PLUS_TWENTY}
      backgroundColorRef="transparent"
      onPress={() => push('BaseballPlayersStats', { initialPlayerId: playerId, playersIds: swipeablePlayerIds })}
      style={styles.player}
    >
      {showPosition && (
        <Label size="small" colorRef="white" style={[TEXT_ELEVATIONS.small, styles.position]}>
          {stats?.Position}
        </Label>
      )}
      <DeprecatedPlayerAvatar
        onField
        withBorder
        avatar={player.Avatar}
        sport={Sports.VexaloBaseball}
        emphasized={manager_details?.inLineups}
        lowOpacity={base !== undefined}
      />
      <View style={styles.name}>
        <PlayerOnFieldName playerName={getPlayerName(player.DisplayName, player.MatchName)} />
      </View>
      {base !== undefined && <Label size="large" colorRef="white" style={TEXT_ELEVATIONS.small}>{`-> ${base}B`}</Label>}
      {base === undefined && hasStarted && (
        <PlayerScoreEllipse shadow score={stats?.Score} sport={Sports.VexaloBaseball} />
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  player: { alignItems: 'center', paddingHorizontal: SPACING.xxs, width: BASEBALL_PLAYER_ON_FIELD_WIDTH },
  position: { marginBottom: SPACING.xxs },
  name: { marginVertical: SPACING.xxs, maxWidth: '100%', paddingHorizontal: SPACING.xxxs },
});
