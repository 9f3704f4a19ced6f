import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ONE_DAY_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { navigationRef } from '@/platform/navigation';
import { apiSlice } from '@/store/apiSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ExportLineups } from './ExportLineups';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const api = testApi();

test('an export that waits is known as this draft’s, also where its gameweek is not told', async () => {
  const store = await openLineupBuilder();
  changeAnswer('/export/can', (answer) => {
    answer.lastBatch = { id: 'e1', status: 'PENDING_APPROVAL', draft: 'default' };
  });
  renderScreen('LineupBuilder', ExportLineups, { store });
  expect(await screen.findByText(/^Waiting for confirmation/)).toBeVisible();
});

test('a phone whose clock is ahead asks again whether lineups can be exported after a deadline', async () => {
  const store = await openLineupBuilder();
  const button = () => screen.getByRole('button', { name: /^Export/ });
  api.advance(-7 * ONE_DAY_AS_MS);
  renderScreen('LineupBuilder', ExportLineups, { store });
  await act(() => Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk())));
  expect(button()).toBeDisabled();
  api.advance(7 * ONE_DAY_AS_MS);
  // The manager looks at something else meanwhile.
  await act(async () => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  await act(async () => navigationRef.dispatch(StackActions.pop()));
  await waitFor(() => expect(button()).toBeEnabled());
});
