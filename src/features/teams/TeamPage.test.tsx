import { act, screen } from '@testing-library/react-native';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { navigationRef } from '@/platform/navigation';
import { setRosterPlayersDisplayed } from '@/store/teams/teamPageSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TeamPage } from './TeamPage';

testApi();
const teamId = 'arsenal-london';

test("keeps a team's roster filter until the last open page of the team is closed", async () => {
  const { store } = renderScreen('TeamPage', TeamPage, { params: { teamId } });
  await screen.findByText('Recent form');
  const getRosterFilter = () => store.getState().teamPage.entities[teamId]?.rosterPlayersDisplayed;
  act(
    () =>
      void store.dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed: RosterPlayersDisplayed.All })),
  );
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'TeamPage', params: { teamId } } }));
  act(() => navigationRef.goBack());
  expect(getRosterFilter()).toBe(RosterPlayersDisplayed.All);
  act(() => navigationRef.goBack());
  expect(getRosterFilter()).toBe(RosterPlayersDisplayed.Starters);
});
