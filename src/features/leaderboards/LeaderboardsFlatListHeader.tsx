import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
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

/** What the leaderboard shows, and how far its tournament has come. */
export const LeaderboardsFlatListHeader = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const tournament = useAppSelector(selectLeaderboardsSelectedTournamentFullObject);
  const isLoading = useAppSelector(selectLeaderboardsIsLoading);
  const [longTermLeague] = useAppSelector(selectLeaderboardsLongTermLeagues);
  const football = isFootballFullTournament(tournament) ? tournament : undefined;
  const basketball = tournament && 'logo' in tournament ? tournament : undefined;
  const isCounted = [football?.CardsLeft, football?.CardsLive, football?.CardsPlayed].every(
    (count) => typeof count === 'number',
  );
  // Only football tells how far a tournament has come, and has month-long leagues.
  const isAwaited = useAppSelector(selectGameweekCenterSport) === Sports.VexaloFootball && isLoading;
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <View style={styles.search}>
          <SearchBar
            placeholder={write('gwCenter.managers.searchForAManager')}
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
          label={football?.divisionFullDisplayName ?? tournament?.name}
          logoUrl={football?.LogoUrl ?? basketball?.logo}
          onPress={() => push('LeaderboardsTournament')}
        />
      )}
      {isAwaited && (isCounted || !tournament) && <LeagueProgressSkeleton />}
      {!isLoading && football && isCounted && (
        <DivisionProgress competition={formatFootballNextRewardsCompetition(football)} />
      )}
      {longTermLeague && <LongTermLeagueBanner leagueId={longTermLeague.id} />}
      {isAwaited && !longTermLeague && <ContainerSkeleton width="100%" height={LONG_TERM_LEAGUE_BANNER_HEIGHT} />}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  search: { flex: 1 },
});
