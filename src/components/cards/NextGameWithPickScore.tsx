import { StyleSheet, View } from 'react-native';
import { PickScore } from '@/components/players/PickScore';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { selectNextGameweekGame, selectTeamNamesByLogo } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import type { PickScoreGroup } from '@/theme/figureColors';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface NextGameWithPickScoreProps {
  playerId?: string;
  teamId?: string;
  /** Counts where the club has no game. */
  nationalTeam?: string;
  sport: Sports;
  large?: boolean;
}

/** What a player plays in the next gameweek; nothing until it is known. Basketball has figures of its own for it. */
export const NextGameWithPickScore = ({
  playerId = '',
  teamId,
  nationalTeam,
  sport,
  large,
}: NextGameWithPickScoreProps) => {
  const write = useWrite();
  const next = useAppSelector((state) => selectNextGameweekGame(state, teamId, nationalTeam));
  const isBaseball = sport === Sports.VexaloBaseball;
  const opponents = next?.opponent_and_games ?? [];
  const hasGame = !!next?.game?.GameId || (isBaseball && opponents.length > 0);
  const isAtHome = !!next?.home_team_id && [teamId, nationalTeam].includes(next.home_team_id);
  return (
    <View accessible style={[styles.box, isBaseball && hasGame && styles.narrow]}>
      {next !== null && !hasGame && <XSEmptyState text={write('emptyStates.noGameNextGameweek')} />}
      {hasGame && isBaseball && <NextBaseballGamesSnapshot games={opponents} />}
      {hasGame && sport === Sports.VexaloFootball && (
        <>
          <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {write('market.nextGame')}
          </Label>
          <NextFootballGameWithPickScoreSnapshot
            opponent={isAtHome ? next?.away_team : next?.home_team}
            oppositeTeamLogo={isAtHome ? next?.away_team_logo : next?.home_team_logo}
            pickScore={next?.pick_scores?.[playerId]?.pickScore}
            large={large}
          />
        </>
      )}
    </View>
  );
};

interface NextBaseballGamesSnapshotProps {
  /** How many games against whom. */
  games: readonly { games: number; logo: string }[];
}

const NextBaseballGamesSnapshot = ({ games }: NextBaseballGamesSnapshotProps) => {
  const names = useAppSelector(selectTeamNamesByLogo);
  return (
    <View style={styles.row}>
      {games.map(({ games: count, logo }, index) => (
        <View key={index} style={styles.opponent}>
          <Label size="small">{`${count}x`}</Label>
          <TeamImage source={logo} name={logo ? names.get(logo) : undefined} />
        </View>
      ))}
    </View>
  );
};

interface NextFootballGameWithPickScoreSnapshotProps {
  opponent?: string;
  oppositeTeamLogo?: string;
  pickScore?: PickScoreGroup;
  large?: boolean;
}

/** How good a choice a player is for his next game, and whom he plays. */
const NextFootballGameWithPickScoreSnapshot = ({
  opponent,
  oppositeTeamLogo,
  pickScore,
  large = false,
}: NextFootballGameWithPickScoreSnapshotProps) => (
  <View style={styles.snapshotRow}>
    <PickScore dataIsDefined pickScore={pickScore} />
    <TeamImage source={oppositeTeamLogo} name={opponent} length={large ? 24 : 20} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xs, height: '100%' },
  narrow: { flex: 0.5 },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'center' },
  opponent: { alignItems: 'center', gap: SPACING.xxs },
  snapshotRow: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'center' },
});
