import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import { RequestResult } from '@/kit/lists/RequestResult';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectLeaderboardsSelectedTournamentFullObject } from '@/store/results/leaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { isStale } from '@/utils/isStale';
import { formatFootballNextRewardsCompetition } from '@/utils/nextRewards';
import { getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';
import { LandingTile } from './LandingTile';

/** Tile that links to the leaderboards and shows the progress of the tournament that is selected there. */
export const LeaderboardsLink = () => {
  const dispatch = useAppDispatch();
  const tournament = useAppSelector(selectLeaderboardsSelectedTournamentFullObject);
  const gameweekNumber = useAppSelector(selectGameweekCenterSelectedGameweekNumber);
  const loadingIds = useAppSelector(selectGameweekCenterTournamentsLoading);
  const loadingId = getTournamentLoadingId(gameweekNumber, Sports.VexaloFootball);
  const isLoading = loadingIds.includes(loadingId);
  const hasFailed = useAppSelector((state) => state.gameweekCenter.tournamentsFailed.includes(loadingId));
  const refetch = () => dispatch(updateGameweekTournaments(undefined, true));
  const skeleton = (
    <View style={styles.progress}>
      <LeagueProgressSkeleton />
    </View>
  );
  const endDate = useAppSelector((state) => selectGameweekCenterSelectedGameWeek(state)?.EndDate ?? '');
  const isProgressFinal = !!tournament && tournament.progressAt >= Date.parse(endDate);
  // Progress that is hours old is hidden while newer progress is loading or has failed to load, unless the gameweek had
  // already ended when it was received.
  const isProgressOutdated = (isLoading || hasFailed) && !isProgressFinal && isStale(tournament?.progressAt);
  const currentData = isFootballFullTournament(tournament) && !isProgressOutdated ? tournament : undefined;
  return (
    <LandingTile title="gwCenter.landing.leaderboards" page="Leaderboards">
      <RequestResult
        small
        request={{ currentData, isFetching: isLoading, isError: hasFailed, refetch }}
        loading={skeleton}
      >
        {(loadedTournament) => (
          <View style={styles.progress}>
            <DivisionProgress competition={formatFootballNextRewardsCompetition(loadedTournament)} />
          </View>
        )}
      </RequestResult>
    </LandingTile>
  );
};

// The negative margins compensate for the padding of `DivisionProgress`.
const styles = StyleSheet.create({
  progress: { marginBottom: -SPACING.l, marginHorizontal: -MAIN_CONTAINER_PADDING },
});
