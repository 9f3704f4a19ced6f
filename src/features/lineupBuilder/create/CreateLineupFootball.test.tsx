import { fireEvent, screen } from '@testing-library/react-native';
import { changeAnswer } from '@/testing/changeAnswer';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineupFootball } from './CreateLineupFootball';
import { CreateLineupTeamFootball } from './CreateLineupTeamFootball';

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
  const params = { selectedCompetitionId: 'football-gw0561-global-all_star-division-5' };
  renderScreen('CreateLineupTeamFootball', CreateLineupTeamFootball, { store, params });
  expect(await screen.findByText('Global All Star Limited')).toBeVisible();
});
