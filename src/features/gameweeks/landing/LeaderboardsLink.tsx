import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLeaderboardsSelectedTournamentFullObject } from '@/store/results/leaderboardsSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { formatFootballNextRewardsCompetition } from '@/utils/nextRewards';
import { getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';
import { LandingTile } from './LandingTile';

/** To the rankings, with how far the tournament has come that is chosen there. */
export const LeaderboardsLink = () => {
  const tournament = useAppSelector(selectLeaderboardsSelectedTournamentFullObject);
  const gameweekNumber = useAppSelector(selectGameweekCenterSelectedGameweekNumber);
  const loading = useAppSelector(selectGameweekCenterTournamentsLoading);
  const isLoading = loading.includes(getTournamentLoadingId(gameweekNumber, Sports.VexaloFootball));
  const progress = isLoading ? (
    <LeagueProgressSkeleton />
  ) : (
    isFootballFullTournament(tournament) && (
      <DivisionProgress competition={formatFootballNextRewardsCompetition(tournament)} />
    )
  );
  return (
    <LandingTile title="gwCenter.landing.leaderboards" page="Leaderboards">
      {progress && <View style={styles.progress}>{progress}</View>}
    </LandingTile>
  );
};

// It keeps its own distance from the tile's edges.
const styles = StyleSheet.create({
  progress: { marginBottom: -SPACING.l, marginHorizontal: -MAIN_CONTAINER_PADDING },
});
