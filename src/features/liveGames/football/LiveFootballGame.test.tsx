import { act, fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { updateGame } from '@/store/liveGames/operations';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LiveFootballGame } from './LiveFootballGame';

// Nobody waits for the momentum, which is asked for after each game.
afterAll(() => new Promise((done) => setTimeout(done, 200)));
testApi();

test('only the page that is pulled shows a refresh', async () => {
  const store = createStore();
  await store.dispatch(updateGame('f05608001', Sports.VexaloFootball));
  renderScreen('Game', () => <LiveFootballGame gameId="f05608001" onRefresh={() => new Promise(() => {})} />, {
    store,
  });
  fireEvent.press(screen.getByRole('tab', { name: 'Commentary' }));
  const controls = () => screen.UNSAFE_getAllByType(RefreshControlCustom);
  act(() => void controls()[1]?.props.onRefresh());
  expect(controls().map(({ props }) => props.refreshing)).toEqual([false, true]);
});
