import { StyleSheet, View } from 'react-native';
import { DeprecatedPlayerAvatar } from '@/components/players/DeprecatedPlayerAvatar';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectBaseballPlayersBestPlayersByIds, selectBaseballPlayerStatsByGameById } from '@/store/games/selectors';
import {
  selectHasBaseballGameStarted,
  selectPlayersIds,
  selectPlayersInLineupsIds,
} from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { fonts, singleLineCropped } from '@/theme/fonts';
import { PLAYER_TAB_VERTICAL_SPACE } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const TOP_SCORER_COUNT = 5;

/** The players in the user's lineups, then the top scorers of both teams. */
export const SummaryPlayers = ({ gameId }: { gameId: string }) => {
  const allPlayerIds = useAppSelector((state) => selectPlayersIds(state, gameId));
  const playerIdsInUserLineups = useAppSelector((state) => selectPlayersInLineupsIds(state, gameId));
  const topScorers = useAppSelector((state) =>
    selectBaseballPlayersBestPlayersByIds(state, allPlayerIds, TOP_SCORER_COUNT),
  );
  const hasStarted = useAppSelector((state) => selectHasBaseballGameStarted(state, gameId));
  return (
    <View style={styles.lists}>
      {playerIdsInUserLineups.length > 0 && (
        <View>
          <OrangeSectionTitle title="gwCenter.liveGame.myPlayers" />
          {playerIdsInUserLineups.map((id) => (
            <SummaryPlayer key={id} playerId={id} playersIds={allPlayerIds} hasScore={hasStarted} />
          ))}
        </View>
      )}
      {hasStarted && topScorers.length > 0 && (
        <View>
          <OrangeSectionTitle title="gwCenter.liveGame.topScorers" />
          {topScorers.map(({ id }) => (
            <SummaryPlayer hasScore key={id} playerId={id} playersIds={allPlayerIds} />
          ))}
        </View>
      )}
    </View>
  );
};

const OrangeSectionTitle = ({ title }: { title: TextKey }) => {
  const t = useT();
  return (
    <Label role="heading" size="large" colorRef="primary" style={styles.title}>
      {t(title)}
    </Label>
  );
};

interface SummaryPlayerProps {
  playerId: string;
  playersIds: readonly string[];
  /** Whether to show the player's score. `false` until the game starts. */
  hasScore: boolean;
}
const SummaryPlayer = ({ playerId, playersIds, hasScore }: SummaryPlayerProps) => {
  const push = useNavigationPush();
  const playerRecord = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, playerId));
  if (!playerRecord) return null;
  const { player, stats } = playerRecord;
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() => push('BaseballPlayersStats', { initialPlayerId: playerId, playersIds: [...playersIds] })}
      style={styles.card}
    >
      <DeprecatedPlayerAvatar withBorder avatar={player.Avatar} sport={Sports.VexaloBaseball} />
      <View style={styles.player}>
        <Label size="large" {...singleLineCropped}>
          {player.DisplayName}
        </Label>
        <Label style={styles.position}>{player.Position}</Label>
      </View>
      {hasScore && <PlayerScoreEllipse shadow score={stats?.Score ?? 0} sport={Sports.VexaloBaseball} />}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  lists: { gap: SPACING.l, marginTop: SPACING.s },
  title: { fontSize: fonts.sizes.m, marginBottom: PLAYER_TAB_VERTICAL_SPACE },
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.l,
    height: 72,
    marginBottom: SPACING.s,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  player: { flex: 1, gap: SPACING.xxs },
  position: { fontFamily: fonts.families.interRegular },
});
