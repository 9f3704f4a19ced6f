import { StyleSheet } from 'react-native';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { StandingsEntryRecord } from '@/records/teamPage';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTeamsForStandings } from './standingsRows';
import { StandingsRow, StandingsHeaderRow } from './StandingsTable';

const COLUMN_TITLE_KEYS = ['teamPage.wins', 'teamPage.draws', 'teamPage.losses', 'teamPage.points'] as const;

const StandingsLine = ({ teamId, standings }: { teamId: string; standings: StandingsEntryRecord }) => {
  const { win, draw, loss } = standings.standing;
  return <StandingsRow teamId={teamId} standings={standings} stats={[win, draw, loss]} />;
};

interface TeamStandingsProps {
  teamId: string;
  standings?: StandingsEntryRecord[] | null;
}

/** Shows a team's rank in its league, together with the teams ranked around it. */
export const TeamStandings = ({ teamId, standings }: TeamStandingsProps) => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const title = translate('teamPage.standings');
  if (!standings?.length)
    return (
      <TeamSection title={title}>
        <EmptySection icon="Equalizer" text={translate('emptyStates.noStandings')} />
      </TeamSection>
    );
  const viewAll = {
    title: translate('teamPage.viewAllStandings'),
    onPress: () => push('Standings', { standings, teamId }),
  };
  return (
    <TeamSection title={title} titleButton={viewAll}>
      <ThemedView style={styles.table}>
        <StandingsHeaderRow columns={COLUMN_TITLE_KEYS.map((key) => t(key))} />
        {getTeamsForStandings(teamId, standings).map((entry) => (
          <StandingsLine key={entry.team.TeamId} teamId={teamId} standings={entry} />
        ))}
      </ThemedView>
    </TeamSection>
  );
};

const styles = StyleSheet.create({ table: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m } });
