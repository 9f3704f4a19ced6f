import { StyleSheet } from 'react-native';
import { EmptySection, TeamSection } from '@/features/teams/TeamSection';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { StandingsEntryRecord } from '@/records/teamPage';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTeamsForStandings } from './standingsRows';
import { StandingsRow, StandingsTitles } from './StandingsTable';

const COLUMNS = ['teamPage.wins', 'teamPage.draws', 'teamPage.losses', 'teamPage.points'] as const;

const StandingsLine = ({ teamId, standings }: { teamId: string; standings: StandingsEntryRecord }) => {
  const { win, draw, loss } = standings.standing;
  return <StandingsRow teamId={teamId} standings={standings} figures={[win, draw, loss]} />;
};

interface TeamStandingsProps {
  teamId: string;
  standings?: StandingsEntryRecord[] | null;
}

/** Where a team stands in its league, between its neighbours. */
export const TeamStandings = ({ teamId, standings }: TeamStandingsProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const push = useNavigationPush();
  const title = translate('teamPage.standings');
  if (!standings?.length)
    return (
      <TeamSection title={title}>
        <EmptySection icon="Equalizer" text={translate('emptyStates.noStandings')} />
      </TeamSection>
    );
  const more = {
    title: translate('teamPage.viewAllStandings'),
    onPress: () => push('Standings', { standings, teamId }),
  };
  return (
    <TeamSection title={title} more={more}>
      <ThemedView style={styles.table}>
        <StandingsTitles columns={COLUMNS.map((key) => write(key))} />
        {getTeamsForStandings(teamId, standings).map((entry) => (
          <StandingsLine key={entry.team.TeamId} teamId={teamId} standings={entry} />
        ))}
      </ThemedView>
    </TeamSection>
  );
};

const styles = StyleSheet.create({ table: { borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m } });
