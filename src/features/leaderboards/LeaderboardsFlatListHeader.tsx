import { StyleSheet, View } from 'react-native';
import { DivisionProgress } from '@/components/rewards/DivisionProgress';
import { LeagueProgressSkeleton } from '@/components/rewards/LeagueProgressSkeleton';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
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
import { LongTermLeagueBanner } from './LongTermLeagueBanner';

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
      {football &&
        isCounted &&
        (isLoading ? (
          <LeagueProgressSkeleton />
        ) : (
          <DivisionProgress competition={formatFootballNextRewardsCompetition(football)} />
        ))}
      {longTermLeague && <LongTermLeagueBanner leagueId={longTermLeague.id} />}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  search: { flex: 1 },
});
