import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { getPositionName } from '@/i18n/positionNames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { isFootballPlayerStatsByGame, isStarterAwaitingKickoff } from '@/utils/footballStats';
import { upperFirst } from '@/utils/upperFirst';
import { PlayerAvatar } from './PlayerAvatar';

export const PLAYER_CARD_HEIGHT = 72;

/**
 * A row with a football player's actions and score in a game. Tapping it opens their statistics. Renders nothing if the
 * store has no statistics for the player.
 */
export const PlayerCard = ({ playerStatsByGameId }: { playerStatsByGameId: string }) => {
  const push = useNavigationPush();
  const playerStats = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  if (!playerStats) return null;
  const { gameId, playerId, position, age, stats } = playerStats;
  const hasStats = isFootballPlayerStatsByGame(playerStats);
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() => push('FootballPlayersStats', { gameId, playerId, playerStatsByGameId })}
      activeOpacity={ACTIVE_OPACITIES.light}
      style={styles.card}
    >
      <PlayerAvatar small avatar={playerStats.avatar} sport={Sports.VexaloFootball} />
      <View style={styles.middle}>
        <View style={styles.name}>
          <Label size="large" {...singleLineCropped} style={styles.text}>
            {playerStats.displayName}
          </Label>
          {hasStats && <AllDecisiveActions stats={stats} position={position} />}
        </View>
        <Body size="small" colorRef="onSurfaceVariant">
          {`${upperFirst(getPositionName(position))} - ${age ?? '-'}`}
        </Body>
      </View>
      {hasStats ? (
        <GameScore
          score={isStarterAwaitingKickoff(playerStats) ? undefined : stats?.VX5Score || 0}
          dnp={playerStats.didNotPlay}
          onBench={playerStats.onBench}
          outOfGameSheet={playerStats.outOfGameSheet}
        />
      ) : (
        <GameScore score={0} />
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: PLAYER_CARD_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  middle: { flex: 1, gap: SPACING.xxs, marginLeft: MAIN_CONTAINER_PADDING, paddingRight: SPACING.m },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  text: { flexShrink: 1 },
});
