import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ONE_DAY_AS_MS, ONE_MINUTE_AS_MS } from '@/constants/time';
import { navigationRef } from '@/platform/navigation';
import { apiSlice } from '@/store/apiSlice';
import { changeResponse } from '@/testing/changeResponse';
import { createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ExportLineups } from './ExportLineups';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const api = testApi();

test("recognizes the draft's pending export even if the response has no gameweek", async () => {
  const store = await createLineupBuilderStore();
  changeResponse('/export/can', (response) => {
    response.lastBatch = { id: 'e1', status: 'PENDING_APPROVAL', draft: 'default' };
  });
  renderScreen('LineupBuilder', ExportLineups, { store });
  expect(await screen.findByText(/^Waiting for confirmation/)).toBeVisible();
});

test("checks again whether lineups can be exported if the device's clock was ahead at the deadline", async () => {
  const store = await createLineupBuilderStore();
  const getExportButton = () => screen.getByRole('button', { name: /^Export/ });
  api.advance(-7 * ONE_DAY_AS_MS);
  renderScreen('LineupBuilder', ExportLineups, { store });
  await act(() => Promise.all(store.dispatch(apiSlice.util.getRunningQueriesThunk())));
  expect(getExportButton()).toBeDisabled();
  api.advance(7 * ONE_DAY_AS_MS);
  // The user opens another screen in the meantime.
  await act(async () => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  jest.setSystemTime(TEST_NOW + ONE_MINUTE_AS_MS);
  await act(async () => navigationRef.dispatch(StackActions.pop()));
  await waitFor(() => expect(getExportButton()).toBeEnabled());
});
