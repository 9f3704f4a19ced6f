import { act, fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { updateGame } from '@/store/liveGames/operations';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LiveFootballGame } from './LiveFootballGame';

// Lets the momentum request finish, which `updateGame` doesn't wait for.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 200)));
testApi();

test('shows the refresh indicator only in the tab that was pulled', async () => {
  const store = createStore();
  await store.dispatch(updateGame('f05608001', Sports.VexaloFootball));
  renderScreen('Game', () => <LiveFootballGame gameId="f05608001" onRefresh={() => new Promise(() => {})} />, {
    store,
  });
  fireEvent.press(screen.getByRole('tab', { name: 'Commentary' }));
  const getRefreshControls = () => screen.UNSAFE_getAllByType(RefreshControlCustom);
  act(() => void getRefreshControls()[1]?.props.onRefresh());
  expect(getRefreshControls().map(({ props }) => props.refreshing)).toEqual([false, true]);
});
