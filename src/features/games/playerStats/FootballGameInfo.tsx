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
import { getVerticalHitSlop, SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface FootballGameInfoProps {
  gameId: string;
  /** Closes the modal before the game is opened. */
  onPress: () => void;
}

/** A football game in one row. Tapping it opens the game once it has started or its lineups are out. */
export const FootballGameInfo = ({ gameId, onPress }: FootballGameInfoProps) => {
  const gameRecord = useAppSelector((state) => selectFootballGameById(state, gameId));
  if (!gameRecord) return null;
  const { Status, GameTime, TimeMin, Period, HomeCode, AwayCode, HomeGoals, AwayGoals, HasLineups } = gameRecord.game;
  const hasStarted = GAME_STARTED_STATUSES.includes(Status);
  return (
    <ThemedTouchableOpacity
      role="link"
      disabled={!hasStarted && !HasLineups}
      hitSlop={getVerticalHitSlop(ROW_HEIGHT)}
      onPress={() => {
        onPress();
        pushInTab('Game', { gameId, sport: Sports.VexaloFootball });
      }}
      backgroundColorRef="surfaceContainerLow"
      style={styles.row}
    >
      <View style={[styles.side, styles.timer]}>
        <LiveTimer small gameStatus={Status} gameTime={GameTime} minutesPlayed={TimeMin} period={Period} />
      </View>
      <Label>{HomeCode}</Label>
      <TeamImage source={gameRecord.home_team_logo} length={SMALL_ICON_WIDTH} />
      <Label>{hasStarted ? `${HomeGoals ?? ''} - ${AwayGoals ?? ''}` : '-'}</Label>
      <TeamImage source={gameRecord.away_team_logo} length={SMALL_ICON_WIDTH} />
      <Label>{AwayCode}</Label>
      <View style={styles.side} />
    </ThemedTouchableOpacity>
  );
};

const ROW_HEIGHT = 30;
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    flexDirection: 'row',
    gap: SPACING.xs,
    height: ROW_HEIGHT,
    justifyContent: 'center',
  },
  /** The space on the left and right has the same width, so that the teams stay centered. */
  side: { flex: 1 },
  timer: { alignItems: 'flex-start', paddingLeft: SPACING.s },
});
