import { act, screen } from '@testing-library/react-native';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { createStore } from '@/store/store';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GameweekCenterRewards } from './GameweekCenterRewards';

testApi();

test('a gameweek that gives way to another while the page is open brings the rewards of that one', async () => {
  const store = createStore();
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  renderScreen('GameweekCenterRewards', GameweekCenterRewards, { store });
  await screen.findByText('Total rewards');
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(screen.queryByText('Total rewards')).toBeNull();
  expect(await screen.findByText('Total rewards')).toBeTruthy();
});
