import { StyleSheet, View } from 'react-native';
import { LiveTimer } from '@/components/games/LiveTimer';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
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

const TEAM_LOGO_SIZE = 15;
const SCORE_AND_TIMER_HEIGHT = 30;

/** The game of a lineup card, shown below the card. Tapping it opens the game once it has started. */
export const LineupCardGame = ({ game: gameRecord, disabled = false }: LineupCardGameProps) => {
  const t = useT();
  if (!gameRecord?.game.GameId) {
    return (
      <View style={styles.noGame}>
        <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
          {t('emptyStates.noGameShort')}
        </Label>
      </View>
    );
  }
  const { GameId: gameId, Status, GameTime, TimeMin, Period, HasLineups } = gameRecord.game;
  const { HomeCode, AwayCode, HomeGoals = 0, AwayGoals = 0 } = gameRecord.game;
  const hasStarted = GAME_STARTED_STATUSES.includes(Status);
  const isPressable = hasStarted && !disabled;
  const openGame = () => pushInTab('Game', { gameId, sport: Sports.VexaloFootball });
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      backgroundColorRef="transparent"
      disabled={!isPressable}
      hitSlop={getHitSlop(SCORE_AND_TIMER_HEIGHT, ['left', 'right', 'top'])}
      onPress={openGame}
    >
      <View style={styles.teams}>
        <TeamImage source={gameRecord.home_team_logo} length={TEAM_LOGO_SIZE} name={HomeCode} />
        {hasStarted && <Goals goals={HomeGoals} isWinner={HomeGoals > AwayGoals} />}
        <Label size="small" colorRef="onSurfaceVariant">
          -
        </Label>
        {hasStarted && <Goals goals={AwayGoals} isWinner={AwayGoals > HomeGoals} />}
        <TeamImage source={gameRecord.away_team_logo} length={TEAM_LOGO_SIZE} name={AwayCode} />
      </View>
      {hasStarted && (
        <LiveTimer small gameStatus={Status} gameTime={GameTime} minutesPlayed={TimeMin} period={Period} />
      )}
      {!hasStarted && HasLineups && (
        <View style={styles.tag}>
          <DefaultTag small neutral label={t('gwCenter.games.lineups')} />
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
