import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { SPACING } from '@/theme/sizes';
import { getTeamNamesNumberOfLines } from '@/utils/getTeamNamesNumberOfLines';
import { LiveTimer } from './LiveTimer';

interface Team {
  name?: string;
  logo?: string;
}

export interface GameResultProps extends ScoreProps {
  homeTeam?: string;
  awayTeam?: string;
  homeTeamLogo?: string;
  awayTeamLogo?: string;
  gameStatus?: GameStatus;
  /** Kick-off time. */
  gameTime: string;
  minutesPlayed?: number;
  period?: number;
  /** Shows the kick-off time instead of the date if the game isn't today. */
  displayOnlyHour?: boolean;
  small?: boolean;
  /** Opens the game. Without it, the component can't be tapped. */
  onPress?: () => void;
}

const STATUSES_WITH_SCORE: readonly (GameStatus | undefined)[] = [GameStatus.played, GameStatus.playing];

/** A football game in two lines: its kick-off time or status, and the teams with their goals. */
export const GameResult = ({
  homeTeam,
  awayTeam,
  homeTeamLogo,
  awayTeamLogo,
  homeGoals,
  awayGoals,
  gameStatus,
  displayOnlyHour = true,
  small = false,
  onPress,
  ...timerProps
}: GameResultProps) => {
  const content = (
    <>
      <View style={[styles.time, small && styles.smallTime]}>
        <LiveTimer {...timerProps} gameStatus={gameStatus} displayOnlyHour={displayOnlyHour} />
      </View>
      <View style={[styles.teams, small && styles.smallTeams]}>
        <TeamSide name={homeTeam} logo={homeTeamLogo} small={small} />
        <View style={small ? styles.smallMiddle : styles.middle}>
          {STATUSES_WITH_SCORE.includes(gameStatus) ? (
            <Score homeGoals={homeGoals} awayGoals={awayGoals} />
          ) : (
            <Title size="small" colorRef="onSurfaceVariant">
              -
            </Title>
          )}
        </View>
        <TeamSide away name={awayTeam} logo={awayTeamLogo} small={small} />
      </View>
    </>
  );
  return onPress ? (
    <ThemedTouchableOpacity role="link" onPress={onPress} backgroundColorRef="transparent" style={styles.block}>
      {content}
    </ThemedTouchableOpacity>
  ) : (
    <View style={styles.block}>{content}</View>
  );
};

const TeamSide = ({ name = '', logo, small, away = false }: Team & { small: boolean; away?: boolean }) => (
  <View style={[styles.side, away && styles.away, small ? styles.smallSide : styles.wideSide]}>
    <Body
      adjustsFontSizeToFit
      numberOfLines={getTeamNamesNumberOfLines(name)}
      style={[styles.name, { textAlign: away ? 'left' : 'right' }]}
    >
      {name}
    </Body>
    <TeamImage source={logo} length={small ? 16 : 24} />
  </View>
);

interface ScoreProps {
  homeGoals: number;
  awayGoals: number;
}

/** Highlights the goals of the leading team. */
const Score = ({ homeGoals, awayGoals }: ScoreProps) => (
  <View style={styles.row}>
    <Title size="small" colorRef={homeGoals > awayGoals ? 'onSurface' : 'onSurfaceVariant'}>
      {homeGoals}
    </Title>
    <Title size="small" colorRef="onSurfaceVariant">
      -
    </Title>
    <Title size="small" colorRef={awayGoals > homeGoals ? 'onSurface' : 'onSurfaceVariant'}>
      {awayGoals}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingBottom: SPACING.m, width: '100%' },
  time: { height: 32, justifyContent: 'center' },
  smallTime: { height: 18 },
  teams: { alignItems: 'center', flexDirection: 'row', height: SPACING.xl, justifyContent: 'center' },
  smallTeams: { marginTop: SPACING.m, paddingHorizontal: SPACING.xs },
  side: { alignItems: 'center', flexDirection: 'row', justifyContent: 'flex-end' },
  away: { flexDirection: 'row-reverse' },
  wideSide: { flex: 3, gap: SPACING.s, paddingHorizontal: SPACING.s },
  smallSide: { flexShrink: 1, gap: SPACING.xxs },
  name: { flexShrink: 1 },
  middle: { alignItems: 'center', flex: 1 },
  smallMiddle: { alignItems: 'center', width: 40 },
  row: { flexDirection: 'row', gap: SPACING.xxxs, justifyContent: 'center' },
});
