import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { lineupBuilderSelectedGameweekChanged } from '@/store/lineupBuilder/operationTypes';
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineupFootball } from './CreateLineupFootball';
import { CreateLineupTeamFootball } from './CreateLineupTeamFootball';

const params = { selectedCompetitionId: 'football-gw0561-global-all_star-division-5' };

testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('competitions that did not come with the lineups are asked for again', async () => {
  changeAnswer('groupBy=availability', () => Promise.reject(new Error('Asked to fail')));
  renderScreen('CreateLineupFootball', CreateLineupFootball, { store: await openLineupBuilder() });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Available competitions')).toBeVisible();
});

test('where one team is entered, another one can be, although the competitions did not come', async () => {
  changeAnswer('groupBy=availability', () => Promise.reject(new Error('Asked to fail')));
  const store = await openLineupBuilder();
  renderScreen('CreateLineupTeamFootball', CreateLineupTeamFootball, { store, params });
  expect(await screen.findByText('Global All Star Limited')).toBeVisible();
});

test('the teams of a competition leave with its gameweek, also when something lay above them', async () => {
  const store = await openLineupBuilder();
  renderScreen('CreateLineupTeamFootball', CreateLineupTeamFootball, { store, params });
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  act(() => void store.dispatch(lineupBuilderSelectedGameweekChanged(LIVE_GAMEWEEK)));
  act(() => navigationRef.dispatch(StackActions.pop()));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabNavigator');
});
