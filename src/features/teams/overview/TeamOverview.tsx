import { ScrollView, StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { TeamNextGames } from '@/features/teams/games/TeamNextGames';
import { DISPLAYED_GAMES, TEAM_BANNER_MIN_HEIGHT, TINY_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { ErrorBoundaries } from '@/kit/ErrorBoundary';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { useAppSelector } from '@/store/store';
import { selectTeamInfo } from '@/store/teams/selectors';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { SetPiecesTakers } from './SetPiecesTakers';
import { TeamBanner } from './TeamBanner';
import { TeamRecentForm } from './TeamRecentForm';
import { TeamStandings } from './TeamStandings';
import { TeamUsualLineup } from './TeamUsualLineup';

const TITLE_SKELETON_HEIGHT = 24;
const TITLE_SKELETON_WIDTHS = [120, 160];
const GAME_TILE_WIDTH = (WIDTH_WITH_PADDING - (DISPLAYED_GAMES - 1) * SPACING.m) / DISPLAYED_GAMES;

const TeamOverviewSkeleton = () => (
  <View style={styles.content}>
    <ContainerSkeleton height={TEAM_BANNER_MIN_HEIGHT} width={WIDTH_WITH_PADDING} />
    {TITLE_SKELETON_WIDTHS.map((width) => (
      <View key={width} style={styles.group}>
        <TextSkeleton height={TITLE_SKELETON_HEIGHT} maxWidth={width} />
        <View style={styles.games}>
          {Array.from({ length: DISPLAYED_GAMES }, (_, index) => (
            <ContainerSkeleton key={index} height={TINY_GAME_TILE_HEIGHT} width={GAME_TILE_WIDTH} />
          ))}
        </View>
      </View>
    ))}
    <View style={styles.group}>
      <TextSkeleton height={TITLE_SKELETON_HEIGHT} maxWidth={160} />
      <ContainerSkeleton height={300} width={WIDTH_WITH_PADDING} />
    </View>
  </View>
);

/** Tab with a team's form, next games, standings and key players. */
export const TeamOverview = ({ teamId, sport }: { teamId: string; sport: Sports }) => {
  const teamInfo = useAppSelector((state) => selectTeamInfo(state, teamId));
  if (!teamInfo) return <TeamOverviewSkeleton />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ErrorBoundaries>
        <TeamBanner competitions={teamInfo.comps} team={teamInfo.team} />
        <TeamRecentForm teamId={teamId} sport={sport} />
        <TeamNextGames teamId={teamId} />
        <TeamStandings teamId={teamId} standings={teamInfo.standings} />
        {sport === Sports.VexaloFootball && <TeamUsualLineup teamId={teamId} />}
        <SetPiecesTakers penalty={teamInfo.top_penalty_takers} freeKicks={teamInfo.top_deadball_assists} />
      </ErrorBoundaries>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.xl, paddingLeft: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  group: { gap: SPACING.m },
  games: { flexDirection: 'row', gap: SPACING.m },
});
