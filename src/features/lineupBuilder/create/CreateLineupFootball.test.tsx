import { fireEvent, screen } from '@testing-library/react-native';
import { changeAnswer } from '@/testing/changeAnswer';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateLineupFootball } from './CreateLineupFootball';

testApi();
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('competitions that did not come with the lineups are asked for again', async () => {
  changeAnswer('groupBy=availability', () => Promise.reject(new Error('Asked to fail')));
  renderScreen('CreateLineupFootball', CreateLineupFootball, { store: await openLineupBuilder() });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Available competitions');
});
