import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { TextButton } from '@/kit/buttons/TextButton';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballGameWithLineupsRecord, TeamStatistic } from '@/records/liveGames';
import type { TeamRecord } from '@/records/teams';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameSummaryTeamLogo } from './GameSummaryTeamLogo';
import { MatchSection } from './MatchSection';
import { AWAY_COLOR, HOME_COLOR } from './teamColors';
import { getAwayTeamShare } from './teamStats';

interface DisplayedStat {
  field: TeamStatistic;
  name: TextKey;
  /** Whether values are shown with a percent sign. */
  hasPercentSign?: boolean;
  /** Whether both teams' values add up to 100%. */
  isPercentage?: boolean;
}
const DISPLAYED_STATS: readonly DisplayedStat[] = [
  { field: 'possession', name: 'gameDetails.teamStats.possession', hasPercentSign: true, isPercentage: true },
  { field: 'shots', name: 'gameDetails.teamStats.totalShots' },
  { field: 'big_chances', name: 'gameDetails.teamStats.bigChances' },
  { field: 'shots_on_target', name: 'gameDetails.teamStats.shotsOnTarget' },
  { field: 'pass_pct', name: 'gameDetails.teamStats.passAccuracy', hasPercentSign: true },
  { field: 'touches', name: 'gameDetails.teamStats.ballTouches' },
  { field: 'duel_won_pct', name: 'gameDetails.teamStats.duelsWon', hasPercentSign: true, isPercentage: true },
  { field: 'fouls', name: 'gameDetails.teamStats.fouls' },
  { field: 'corners', name: 'gameDetails.teamStats.corners' },
  { field: 'offsides', name: 'gameDetails.teamStats.offsides' },
];

/** Stats of both teams, with buttons that open the team pages. */
export const TeamsStats = ({ game: { teamsStats, homeTeam, awayTeam } }: { game: FootballGameWithLineupsRecord }) => {
  const translate = useTranslate();
  const { home, away, homePictureUrl, awayPictureUrl } = teamsStats;
  if (!home || !away) return null;
  return (
    <MatchSection title="gameDetails.sections.teamStats">
      <View style={styles.ends}>
        <GameSummaryTeamLogo pictureUrl={homePictureUrl} />
        <GameSummaryTeamLogo pictureUrl={awayPictureUrl} />
      </View>
      {DISPLAYED_STATS.map(({ field, name, ...formatOptions }) => (
        <TeamStatsLine
          key={field}
          {...formatOptions}
          dataName={translate(name)}
          homeStat={home[field]}
          awayStat={away[field]}
        />
      ))}
      <View style={styles.ends}>
        <TeamPageButton team={homeTeam} />
        <TeamPageButton team={awayTeam} />
      </View>
    </MatchSection>
  );
};

interface TeamStatsLineProps extends Pick<DisplayedStat, 'hasPercentSign' | 'isPercentage'> {
  dataName: string;
  homeStat?: number;
  awayStat?: number;
}
const TeamStatsLine = ({ dataName, homeStat, awayStat, hasPercentSign, isPercentage }: TeamStatsLineProps) => {
  const formatStat = (stat?: number) => (hasPercentSign && stat !== undefined ? `${Math.round(stat)}%` : (stat ?? '-'));
  const awayShare = getAwayTeamShare(homeStat, awayStat, isPercentage);
  return (
    <View style={styles.line}>
      <View style={styles.ends}>
        <Label size="large">{formatStat(homeStat)}</Label>
        <Label size="small" colorRef="onSurfaceVariant">
          {dataName.toUpperCase()}
        </Label>
        <Label size="large">{formatStat(awayStat)}</Label>
      </View>
      <ThemedView aria-hidden backgroundColorRef={HOME_COLOR} style={styles.bar}>
        <ThemedView backgroundColorRef={AWAY_COLOR} style={[styles.awayBar, { width: `${100 * awayShare}%` }]} />
      </ThemedView>
    </View>
  );
};

const TeamPageButton = ({ team: { TeamId: teamId, Code: teamName = '' } }: { team: TeamRecord }) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <TextButton
      autoWidth
      primary
      title={t('buttons.viewTeam', { teamName })}
      onPress={() => push('TeamPage', { teamId })}
    />
  );
};

const styles = StyleSheet.create({
  ends: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  line: { gap: SPACING.xxs, marginBottom: SPACING.m },
  bar: { borderRadius: BORDER_RADIUS.fullCircle, height: 8, overflow: 'hidden' },
  awayBar: { bottom: 0, position: 'absolute', right: 0, top: 0 },
});
