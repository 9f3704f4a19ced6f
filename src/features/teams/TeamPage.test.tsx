import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { navigationRef } from '@/platform/navigation';
import { setRosterPlayersDisplayed } from '@/store/teams/teamPageSlice';
import { render } from '@/testing/render';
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

test("keeps a team's roster filter when a new language remounts all screens", async () => {
  const createPage = (locale: string) => (
    <NavigationContainer key={locale} ref={navigationRef}>
      <TeamPage route={{ params: { teamId } }} />
    </NavigationContainer>
  );
  const { store, rerender } = render(createPage('en-GB'));
  await screen.findByText('Recent form');
  act(
    () =>
      void store.dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed: RosterPlayersDisplayed.All })),
  );
  rerender(createPage('fr'));
  expect(store.getState().teamPage.entities[teamId]?.rosterPlayersDisplayed).toBe(RosterPlayersDisplayed.All);
});
