import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import { Answer } from '@/kit/lists/Answer';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectLeaderboardsSelectedTournamentFullObject } from '@/store/results/leaderboardsSelectors';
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
  const hasFailed = useAppSelector((state) => state.gameweekCenter.tournamentsFailed.includes(id));
  const refetch = () => dispatch(updateGameweekTournaments(undefined, true));
  const waiting = (
    <View style={styles.progress}>
      <LeagueProgressSkeleton />
    </View>
  );
  const end = useAppSelector((state) => selectGameweekCenterSelectedGameWeek(state)?.EndDate ?? '');
  const wasOver = !!tournament && tournament.progressAt >= Date.parse(end);
  // What was true hours ago is no answer while the new one is on its way, nor where that could not be had. How it ended is.
  const isOutdated = (isLoading || hasFailed) && !wasOver && isOldAnswer(tournament?.progressAt);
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
