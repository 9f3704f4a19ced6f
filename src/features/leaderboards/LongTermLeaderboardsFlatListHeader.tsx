import { StyleSheet, View } from 'react-native';
import { LeagueProgress } from '@/components/rewards/LeagueProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { monthAndYearShort } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { RequestResult } from '@/kit/lists/RequestResult';
import {
  useGetAllLongTermLeaguesQuery,
  useGetLongTermLeaderboardProgressQuery,
} from '@/store/results/longTermLeaderboardsApi';
import {
  selectLongTermLeaderboardSelectedLeague,
  selectLongTermLeaderboardsLoading,
  selectLongTermLeaderboardsManagerSlug,
  selectLongTermLeaderboardsSelectedLeagueId,
  selectLongTermLeaderboardsSelectedPeriod,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { formatLeaguePeriod } from '@/utils/leaderboards';
import { getScarcityFromLabel } from '@/utils/scarcities';

/** Leaderboard header with the selected month and league, a filter button and the league's progress. */
export const LongTermLeaderboardsFlatListHeader = () => {
  const push = useNavigationPush();
  const leagueId = useAppSelector(selectLongTermLeaderboardsSelectedLeagueId);
  const vexaloSlug = useAppSelector(selectLongTermLeaderboardsManagerSlug);
  const league = useAppSelector(selectLongTermLeaderboardSelectedLeague);
  const isListLoading = useAppSelector(selectLongTermLeaderboardsLoading);
  // Refetches the leagues on each visit. The store copies them from the response, and is cleared when the page is
  // closed.
  const leaguesRequest = useGetAllLongTermLeaguesQuery(
    { vexaloSlug },
    { refetchOnMountOrArgChange: true, skip: !vexaloSlug },
  );
  const progressRequest = useGetLongTermLeaderboardProgressQuery({ id: leagueId }, { skip: !leagueId });
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.pickers}>
          <RequestResult small request={leaguesRequest} hasData={!leaguesRequest.isError || !!league}>
            <PeriodSelected />
            <PullDownButton
              neutralOpaqueBackground
              scarcity={getScarcityFromLabel(league?.name)}
              label={league?.shortName}
              onPress={() => push('LongTermLeaguesLeagueSelector')}
            />
          </RequestResult>
        </View>
        <IconButton filled neutral icon="FilterAlt" onPress={() => push('LongTermLeaderboardsFiltersModal')} />
      </View>
      {isListLoading || !leagueId ? (
        <LeagueProgressSkeleton />
      ) : (
        <RequestResult small request={progressRequest} loading={<LeagueProgressSkeleton />}>
          {(loadedProgress) => <LeagueProgress progress={loadedProgress} />}
        </RequestResult>
      )}
    </View>
  );
};

const PeriodSelected = () => {
  const push = useNavigationPush();
  const getLocalizedDate = useGetLocalizedDate();
  const period = useAppSelector(selectLongTermLeaderboardsSelectedPeriod);
  return (
    <View style={styles.period}>
      <PullDownButton
        neutralOpaqueBackground
        label={period && formatLeaguePeriod(getLocalizedDate, period, monthAndYearShort)}
        onPress={() => push('LongTermLeaguesPeriodSelector')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.s, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, justifyContent: 'space-between' },
  pickers: { flexDirection: 'row', flexShrink: 1, gap: SPACING.s },
  period: { flexShrink: 0 },
});
