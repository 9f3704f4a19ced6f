import { StyleSheet, View } from 'react-native';
import { PickScore } from '@/components/players/PickScore';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { selectNextGameweekGame, selectTeamNamesByLogo } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import type { PickScoreGroup } from '@/theme/statColors';

interface NextGameWithPickScoreProps {
  playerId?: string;
  teamId?: string;
  /** Id of the player's national team, whose game is shown if the club has none. */
  nationalTeam?: string;
  sport: Sports;
  large?: boolean;
}

/** A football or baseball player's games in the next gameweek. Empty until they have been fetched. */
export const NextGameWithPickScore = ({
  playerId = '',
  teamId,
  nationalTeam,
  sport,
  large,
}: NextGameWithPickScoreProps) => {
  const t = useT();
  const nextGame = useAppSelector((state) => selectNextGameweekGame(state, teamId, nationalTeam));
  const isBaseball = sport === Sports.VexaloBaseball;
  const baseballOpponents = nextGame?.opponent_and_games ?? [];
  const hasGame = !!nextGame?.game?.GameId || (isBaseball && baseballOpponents.length > 0);
  const isHomeGame = !!nextGame?.home_team_id && [teamId, nationalTeam].includes(nextGame.home_team_id);
  return (
    <View accessible style={[styles.box, isBaseball && hasGame && styles.narrow]}>
      {nextGame !== null && !hasGame && <XSEmptyState text={t('emptyStates.noGameNextGameweek')} />}
      {hasGame && isBaseball && <NextBaseballGamesSnapshot games={baseballOpponents} />}
      {hasGame && sport === Sports.VexaloFootball && (
        <>
          <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {t('market.nextGame')}
          </Label>
          <NextFootballGameWithPickScoreSnapshot
            opponent={isHomeGame ? nextGame?.away_team : nextGame?.home_team}
            oppositeTeamLogo={isHomeGame ? nextGame?.away_team_logo : nextGame?.home_team_logo}
            pickScore={nextGame?.pick_scores?.[playerId]?.pickScore}
            large={large}
          />
        </>
      )}
    </View>
  );
};

interface NextBaseballGamesSnapshotProps {
  /** One element for each opponent, with the number of games against them. */
  games: readonly { games: number; logo: string }[];
}

const NextBaseballGamesSnapshot = ({ games }: NextBaseballGamesSnapshotProps) => {
  const teamNamesByLogo = useAppSelector(selectTeamNamesByLogo);
  return (
    <View style={styles.row}>
      {games.map(({ games: count, logo }, index) => (
        <View key={index} style={styles.opponent}>
          <Label size="small">{`${count}x`}</Label>
          <TeamImage source={logo} name={logo ? teamNamesByLogo.get(logo) : undefined} />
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

/** The player's pick score for the next game, and the opponent. */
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
