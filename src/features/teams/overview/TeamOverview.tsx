import { ScrollView, StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { TeamNextGames } from '@/features/teams/games/TeamNextGames';
import { DISPLAYED_GAMES, TEAM_BANNER_MIN_HEIGHT, TINY_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Parts } from '@/kit/SafetyNet';
import { useAppSelector } from '@/store/store';
import { selectTeamInfo } from '@/store/teams/selectors';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { SetPiecesTakers } from './SetPiecesTakers';
import { TeamBanner } from './TeamBanner';
import { TeamRecentForm } from './TeamRecentForm';
import { TeamStandings } from './TeamStandings';
import { TeamUsualLineup } from './TeamUsualLineup';

const TITLE_HEIGHT = 24;
const TITLE_WIDTHS = [120, 160];
const GAME_WIDTH = (WIDTH_WITH_PADDING - (DISPLAYED_GAMES - 1) * SPACING.m) / DISPLAYED_GAMES;

const TeamOverviewSkeleton = () => (
  <View style={styles.content}>
    <ContainerSkeleton height={TEAM_BANNER_MIN_HEIGHT} width={WIDTH_WITH_PADDING} />
    {TITLE_WIDTHS.map((width) => (
      <View key={width} style={styles.group}>
        <TextSkeleton height={TITLE_HEIGHT} maxWidth={width} />
        <View style={styles.games}>
          {Array.from({ length: DISPLAYED_GAMES }, (_, place) => (
            <ContainerSkeleton key={place} height={TINY_GAME_TILE_HEIGHT} width={GAME_WIDTH} />
          ))}
        </View>
      </View>
    ))}
    <View style={styles.group}>
      <TextSkeleton height={TITLE_HEIGHT} maxWidth={160} />
      <ContainerSkeleton height={300} width={WIDTH_WITH_PADDING} />
    </View>
  </View>
);

/** How a team is doing, and who plays for it. */
export const TeamOverview = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const info = useAppSelector((state) => selectTeamInfo(state, teamId));
  if (!info) return <TeamOverviewSkeleton />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Parts>
        <TeamBanner competitions={info.comps} team={info.team} />
        <TeamRecentForm teamId={teamId} sport={sport} />
        <TeamNextGames teamId={teamId} />
        <TeamStandings teamId={teamId} standings={info.standings} />
        {sport === Sports.VexaloFootball && <TeamUsualLineup teamId={teamId} />}
        <SetPiecesTakers penalty={info.top_penalty_takers} freeKicks={info.top_deadball_assists} />
      </Parts>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.xl, paddingLeft: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  group: { gap: SPACING.m },
  games: { flexDirection: 'row', gap: SPACING.m },
});
