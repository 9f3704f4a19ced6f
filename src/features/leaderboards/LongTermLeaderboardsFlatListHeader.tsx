import { StyleSheet, View } from 'react-native';
import { LeagueProgress } from '@/components/rewards/LeagueProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { monthAndYearShort } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { Answer } from '@/kit/lists/Answer';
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
import { getPeriodName } from '@/utils/leaderboards';
import { getScarcityFromLabel } from '@/utils/scarcities';

/** Which month and which of its leagues is ranked, and how far it has come. */
export const LongTermLeaderboardsFlatListHeader = () => {
  const push = useNavigationPush();
  const id = useAppSelector(selectLongTermLeaderboardsSelectedLeagueId);
  const vexaloSlug = useAppSelector(selectLongTermLeaderboardsManagerSlug);
  const league = useAppSelector(selectLongTermLeaderboardSelectedLeague);
  const isListLoading = useAppSelector(selectLongTermLeaderboardsLoading);
  // The store takes the leagues from the answer, and is emptied when the page is left.
  const leagues = useGetAllLongTermLeaguesQuery({ vexaloSlug }, { refetchOnMountOrArgChange: true, skip: !vexaloSlug });
  const progress = useGetLongTermLeaderboardProgressQuery({ id }, { skip: !id });
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.pickers}>
          <Answer small to={leagues} isThere={!leagues.isError || !!league}>
            <PeriodSelected />
            <PullDownButton
              neutralOpaqueBackground
              scarcity={getScarcityFromLabel(league?.name)}
              label={league?.shortName}
              onPress={() => push('LongTermLeaguesLeagueSelector')}
            />
          </Answer>
        </View>
        <IconButton filled neutral icon="FilterAlt" onPress={() => push('LongTermLeaderboardsFiltersModal')} />
      </View>
      {isListLoading || !id ? (
        <LeagueProgressSkeleton />
      ) : (
        <Answer small to={progress} waiting={<LeagueProgressSkeleton />}>
          {(known) => <LeagueProgress progress={known} />}
        </Answer>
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
        label={period && getPeriodName(getLocalizedDate, period, monthAndYearShort)}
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
