import { StyleSheet, View } from 'react-native';
import { LiveTimer } from '@/components/games/LiveTimer';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { pushInTab } from '@/platform/navigation';
import type { FootballGameRecord } from '@/records/games';
import { getHitSlop, SPACING } from '@/theme/sizes';

export interface LineupCardGameProps {
  game?: FootballGameRecord;
  disabled?: boolean;
}

const LOGO_LENGTH = 15;
/** Of the score and the minute. */
const HEIGHT = 30;

/** The game of a card in a lineup, as small as the card is wide. A press opens it once it has begun. */
export const LineupCardGame = ({ game: record, disabled = false }: LineupCardGameProps) => {
  const write = useWrite();
  if (!record?.game.GameId) {
    return (
      <View style={styles.noGame}>
        <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {write('emptyStates.noGameShort')}
        </Label>
      </View>
    );
  }
  const { GameId: gameId, Status, GameTime, TimeMin, Period, HasLineups } = record.game;
  const { HomeCode, AwayCode, HomeGoals = 0, AwayGoals = 0 } = record.game;
  const hasStarted = GAME_STARTED_STATUSES.includes(Status);
  const isPressable = hasStarted && !disabled;
  const openGame = () => pushInTab('Game', { gameId, sport: Sports.VexaloFootball });
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      backgroundColorRef="transparent"
      disabled={!isPressable}
      hitSlop={getHitSlop(HEIGHT, ['left', 'right', 'top'])}
      onPress={openGame}
    >
      <View style={styles.teams}>
        <TeamImage source={record.home_team_logo} length={LOGO_LENGTH} name={HomeCode} />
        {hasStarted && <Goals goals={HomeGoals} isWinner={HomeGoals > AwayGoals} />}
        <Label size="small" colorRef="onSurfaceVariant">
          -
        </Label>
        {hasStarted && <Goals goals={AwayGoals} isWinner={AwayGoals > HomeGoals} />}
        <TeamImage source={record.away_team_logo} length={LOGO_LENGTH} name={AwayCode} />
      </View>
      {hasStarted && (
        <LiveTimer small gameStatus={Status} gameTime={GameTime} minutesPlayed={TimeMin} period={Period} />
      )}
      {!hasStarted && HasLineups && (
        <View style={styles.tag}>
          <DefaultTag small neutral label={write('gwCenter.games.lineups')} />
        </View>
      )}
    </ThemedTouchableOpacity>
  );
};

const Goals = ({ goals, isWinner }: { goals: number; isWinner: boolean }) => (
  <Label size="small" colorRef={isWinner ? 'onSurface' : 'onSurfaceVariant'}>
    {goals}
  </Label>
);

const styles = StyleSheet.create({
  noGame: { height: 32, justifyContent: 'center' },
  text: { textAlign: 'center' },
  teams: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs, justifyContent: 'center' },
  tag: { alignItems: 'center' },
});
