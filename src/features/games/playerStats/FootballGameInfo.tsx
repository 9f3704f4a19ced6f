import { StyleSheet, View } from 'react-native';
import { LiveTimer } from '@/components/games/LiveTimer';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { pushInTab } from '@/platform/navigation';
import { selectFootballGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { getLowHitSlop, SMALL_ICON_WIDTH, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface FootballGameInfoProps {
  gameId: string;
  /** Closes what lies over the game, before that opens. */
  onPress: () => void;
}

/** A football game in one line; a press opens it once there is something to follow. */
export const FootballGameInfo = ({ gameId, onPress }: FootballGameInfoProps) => {
  const record = useAppSelector((state) => selectFootballGameById(state, gameId));
  if (!record) return null;
  const { Status, GameTime, TimeMin, Period, HomeCode, AwayCode, HomeGoals, AwayGoals, HasLineups } = record.game;
  const hasStarted = GAME_STARTED_STATUSES.includes(Status);
  return (
    <ThemedTouchableOpacity
      role="link"
      disabled={!hasStarted && !HasLineups}
      hitSlop={getLowHitSlop(HEIGHT)}
      onPress={() => {
        onPress();
        pushInTab('Game', { gameId, sport: Sports.VexaloFootball });
      }}
      activeOpacity={ACTIVE_OPACITIES.middle}
      backgroundColorRef="surfaceContainerLow"
      style={styles.row}
    >
      <View style={[styles.side, styles.timer]}>
        <LiveTimer small gameStatus={Status} gameTime={GameTime} minutesPlayed={TimeMin} period={Period} />
      </View>
      <Label>{HomeCode}</Label>
      <TeamImage source={record.home_team_logo} length={SMALL_ICON_WIDTH} />
      <Label>{hasStarted ? `${HomeGoals ?? ''} - ${AwayGoals ?? ''}` : '-'}</Label>
      <TeamImage source={record.away_team_logo} length={SMALL_ICON_WIDTH} />
      <Label>{AwayCode}</Label>
      <View style={styles.side} />
    </ThemedTouchableOpacity>
  );
};

const HEIGHT = 30;
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    flexDirection: 'row',
    gap: SPACING.xs,
    height: HEIGHT,
    justifyContent: 'center',
  },
  /** As wide as the other, so that the teams stay in the middle. */
  side: { flex: 1 },
  timer: { alignItems: 'flex-start', paddingLeft: SPACING.s },
});
