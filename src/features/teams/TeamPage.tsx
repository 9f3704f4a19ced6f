import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { Sports } from '@/constants/sports';
import { TEAM_INFO_PERIOD } from '@/constants/teamPage';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { TAB_ITEM_HEIGHT } from '@/kit/lists/TabItem';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectTeamInfo } from '@/store/teams/selectors';
import { resetTeamPage } from '@/store/teams/teamPageSlice';
import { useGetTeamInfoQuery } from '@/store/teams/teamsApi';
import { TeamGames } from './games/TeamGames';
import { TeamOverview } from './overview/TeamOverview';
import { TeamRoster } from './squad/TeamRoster';
import { TeamPageHeader } from './TeamPageHeader';

/** By page: one of its players may have led to the same team again, and what was chosen below is to stay. */
const openTeams: string[] = [];

/** A club or a national team. Of other sports than football only the games are known well enough to be shown. */
export const TeamPage = ({ route }: ScreenProps<'TeamPage'>) => {
  const { teamId, sport = Sports.VexaloFootball } = route.params;
  const isFootball = sport === Sports.VexaloFootball;
  const dispatch = useAppDispatch();
  const { isFetching, refetch } = useGetTeamInfoQuery({ teamId, period: TEAM_INFO_PERIOD });
  const isKnown = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  useEffect(() => {
    openTeams.push(teamId);
    // When it has slid away: before, it would be seen to lose its content.
    return () => {
      openTeams.splice(openTeams.indexOf(teamId), 1);
      if (!openTeams.includes(teamId)) dispatch(resetTeamPage({ teamId }));
    };
  }, [dispatch, teamId]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <TeamPageHeader teamId={teamId} isLoading={isFetching} />
      <ListContainer style={styles.pages}>
        {isKnown || isFetching ? (
          <PageTabs
            tabs={[
              { title: 'teamPage.tabs.overview', render: () => <TeamOverview teamId={teamId} sport={sport} /> },
              ...(isFootball
                ? [{ title: 'teamPage.tabs.roster' as const, render: () => <TeamRoster teamId={teamId} /> }]
                : []),
              { title: 'teamPage.tabs.games', render: () => <TeamGames teamId={teamId} sport={sport} /> },
            ]}
          />
        ) : (
          <RequestFailure onRetry={() => void refetch()} />
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({ pages: { marginTop: TAB_ITEM_HEIGHT, overflow: 'hidden' } });
