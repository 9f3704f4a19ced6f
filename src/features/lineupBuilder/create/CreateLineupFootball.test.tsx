import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { lineupBuilderSelectedGameweekChanged } from '@/store/lineupBuilder/operationTypes';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineupFootball } from './CreateLineupFootball';
import { CreateLineupTeamFootball } from './CreateLineupTeamFootball';

const params = { selectedCompetitionId: 'football-gw0561-global-all_star-division-5' };

testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('loads the competitions when the user retries after a failure', async () => {
  changeResponse('groupBy=availability', () => Promise.reject(new Error('Simulated failure')));
  renderScreen('CreateLineupFootball', CreateLineupFootball, { store: await createLineupBuilderStore() });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Available competitions')).toBeVisible();
});

test("shows a competition's team list even if the available competitions fail to load", async () => {
  changeResponse('groupBy=availability', () => Promise.reject(new Error('Simulated failure')));
  const store = await createLineupBuilderStore();
  renderScreen('CreateLineupTeamFootball', CreateLineupTeamFootball, { store, params });
  expect(await screen.findByText('Global All Star Limited')).toBeVisible();
});

test('closes the list of teams if the gameweek changed while another screen covered it', async () => {
  const store = await createLineupBuilderStore();
  renderScreen('CreateLineupTeamFootball', CreateLineupTeamFootball, { store, params });
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  act(() => void store.dispatch(lineupBuilderSelectedGameweekChanged(LIVE_GAMEWEEK)));
  act(() => navigationRef.dispatch(StackActions.pop()));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});
