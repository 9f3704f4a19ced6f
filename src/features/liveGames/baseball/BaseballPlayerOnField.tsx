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
  /** Of his statistics. Where nobody has it, the place stays empty. */
  playerId: string;
  /** Whom the statistics page through, after him if he isn't among them. Without any a press does nothing. */
  playersIds: readonly string[];
  /** The base that a batter has reached. */
  base?: number;
  showPosition?: boolean;
}

/** A player on the field or the bench. A press opens his statistics. */
export const BaseballPlayerOnField = ({
  playerId,
  playersIds,
  base,
  showPosition = false,
}: BaseballPlayerOnFieldProps) => {
  const record = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, playerId));
  const hasStarted = useAppSelector((state) => selectHasBaseballGameStarted(state, record?.stats?.GameId));
  const push = useNavigationPush();
  const canOpenStats = playersIds.length > 0;
  if (!record) return <View style={styles.player} />;
  const { player, stats, manager_details } = record;
  const shownIds = playersIds.includes(playerId) ? [...playersIds] : [playerId, ...playersIds];
  return (
    <ThemedTouchableOpacity
      role={canOpenStats ? 'button' : undefined}
      disabled={!canOpenStats}
      // Those with positions stand so close together that it would cover parts of their neighbours.
      hitSlop={showPosition ? undefined : HIT_SLOP_PLUS_TWENTY}
      backgroundColorRef="transparent"
      onPress={() => push('BaseballPlayersStats', { initialPlayerId: playerId, playersIds: shownIds })}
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
