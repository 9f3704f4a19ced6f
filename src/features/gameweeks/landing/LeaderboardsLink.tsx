import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import { Answer } from '@/kit/lists/Answer';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import {
  selectLeaderboardsHasFailed,
  selectLeaderboardsSelectedTournamentFullObject,
} from '@/store/results/leaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { isOldAnswer } from '@/utils/isOldAnswer';
import { formatFootballNextRewardsCompetition } from '@/utils/nextRewards';
import { getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';
import { LandingTile } from './LandingTile';

/** To the rankings, with how far the tournament has come that is chosen there. */
export const LeaderboardsLink = () => {
  const dispatch = useAppDispatch();
  const tournament = useAppSelector(selectLeaderboardsSelectedTournamentFullObject);
  const gameweekNumber = useAppSelector(selectGameweekCenterSelectedGameweekNumber);
  const loading = useAppSelector(selectGameweekCenterTournamentsLoading);
  const id = getTournamentLoadingId(gameweekNumber, Sports.VexaloFootball);
  const isLoading = loading.includes(id);
  const answeredAt = useAppSelector((state) => state.gameweekCenter.tournamentsAnsweredAt[id]);
  const hasFailed = useAppSelector(selectLeaderboardsHasFailed);
  const refetch = () => dispatch(updateGameweekTournaments());
  const waiting = (
    <View style={styles.progress}>
      <LeagueProgressSkeleton />
    </View>
  );
  // What was true hours ago is no answer while the new one is on its way.
  const isOutdated = isLoading && isOldAnswer(answeredAt);
  const currentData = isFootballFullTournament(tournament) && !isOutdated ? tournament : undefined;
  return (
    <LandingTile title="gwCenter.landing.leaderboards" page="Leaderboards">
      <Answer small to={{ currentData, isFetching: isLoading, isError: hasFailed, refetch }} waiting={waiting}>
        {(known) => (
          <View style={styles.progress}>
            <DivisionProgress competition={formatFootballNextRewardsCompetition(known)} />
          </View>
        )}
      </Answer>
    </LandingTile>
  );
};

// It keeps its own distance from the tile's edges.
const styles = StyleSheet.create({
  progress: { marginBottom: -SPACING.l, marginHorizontal: -MAIN_CONTAINER_PADDING },
});
