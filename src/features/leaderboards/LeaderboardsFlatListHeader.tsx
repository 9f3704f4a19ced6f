import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import {
  selectLeaderboardSearchByNameInput,
  selectLeaderboardsIsLoading,
  selectLeaderboardsLongTermLeagues,
  selectLeaderboardsSelectedTournamentFullObject,
} from '@/store/results/leaderboardsSelectors';
import { setSearchByNameInput } from '@/store/results/leaderboardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { formatFootballNextRewardsCompetition } from '@/utils/nextRewards';
import { isFootballFullTournament } from '@/utils/tournaments';
import { LONG_TERM_LEAGUE_BANNER_HEIGHT, LongTermLeagueBanner } from './LongTermLeagueBanner';

/** Leaderboard header with a manager search, a filter button, the selected tournament and its progress. */
export const LeaderboardsFlatListHeader = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const tournament = useAppSelector(selectLeaderboardsSelectedTournamentFullObject);
  const isLoading = useAppSelector(selectLeaderboardsIsLoading);
  const [longTermLeague] = useAppSelector(selectLeaderboardsLongTermLeagues);
  const footballTournament = isFootballFullTournament(tournament) ? tournament : undefined;
  const basketballTournament = tournament && 'logo' in tournament ? tournament : undefined;
  const hasProgress = [
    footballTournament?.CardsLeft,
    footballTournament?.CardsLive,
    footballTournament?.CardsPlayed,
  ].every((count) => typeof count === 'number');
  // Only football has tournament progress and month-long leagues.
  const shouldShowSkeletons = useAppSelector(selectGameweekCenterSport) === Sports.VexaloFootball && isLoading;
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.search}>
          <SearchBar
            placeholder={t('gwCenter.managers.searchForAManager')}
            searchInputSelector={selectLeaderboardSearchByNameInput}
            setSearchInput={(text) => dispatch(setSearchByNameInput(text))}
          />
        </View>
        <IconButton filled neutral icon="FilterAlt" onPress={() => push('LeaderboardsFiltersModal')} />
      </View>
      {(tournament || isLoading) && (
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          label={footballTournament?.divisionFullDisplayName ?? tournament?.name}
          logoUrl={footballTournament?.LogoUrl ?? basketballTournament?.logo}
          onPress={() => push('LeaderboardsTournament')}
        />
      )}
      {shouldShowSkeletons && (hasProgress || !tournament) && <LeagueProgressSkeleton />}
      {!isLoading && footballTournament && hasProgress && (
        <DivisionProgress competition={formatFootballNextRewardsCompetition(footballTournament)} />
      )}
      {longTermLeague && <LongTermLeagueBanner leagueId={longTermLeague.id} />}
      {shouldShowSkeletons && !longTermLeague && (
        <ContainerSkeleton width="100%" height={LONG_TERM_LEAGUE_BANNER_HEIGHT} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  search: { flex: 1 },
});
