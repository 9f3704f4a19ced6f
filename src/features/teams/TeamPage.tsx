import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { Sports } from '@/constants/sports';
import { TEAM_STATS_GAME_COUNT } from '@/constants/teamPage';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { TAB_ITEM_HEIGHT } from '@/kit/lists/TabItem';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensRemounting } from '@/platform/navigation';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectTeamInfo } from '@/store/teams/selectors';
import { resetTeamPage } from '@/store/teams/teamPageSlice';
import { useGetTeamInfoQuery } from '@/store/teams/teamsApi';
import { TeamGames } from './games/TeamGames';
import { TeamOverview } from './overview/TeamOverview';
import { TeamRoster } from './squad/TeamRoster';
import { TeamPageHeader } from './TeamPageHeader';

/**
 * Team ids of all open pages. The same team can be open more than once, and closing one of its pages must not reset the
 * others.
 */
const openTeamIds: string[] = [];

/** Page of a club or a national team. The squad is only available for football. */
export const TeamPage = ({ route }: ScreenProps<'TeamPage'>) => {
  const { teamId, sport = Sports.VexaloFootball } = route.params;
  const isFootball = sport === Sports.VexaloFootball;
  const dispatch = useAppDispatch();
  const { isFetching, refetch } = useGetTeamInfoQuery({ teamId, period: TEAM_STATS_GAME_COUNT });
  const hasTeamInfo = useAppSelector((state) => !!selectTeamInfo(state, teamId));
  useEffect(() => {
    openTeamIds.push(teamId);
    // Resets the team's state only on unmount, after the page has slid out, so that its content doesn't visibly
    // disappear.
    return () => {
      openTeamIds.splice(openTeamIds.indexOf(teamId), 1);
      if (!openTeamIds.includes(teamId) && !areScreensRemounting()) dispatch(resetTeamPage({ teamId }));
    };
  }, [dispatch, teamId]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <TeamPageHeader teamId={teamId} isLoading={isFetching} />
      <ListContainer style={styles.pages}>
        {hasTeamInfo || isFetching ? (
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
          <RequestErrorMessage onRetry={() => void refetch()} />
        )}
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({ pages: { marginTop: TAB_ITEM_HEIGHT, overflow: 'hidden' } });
