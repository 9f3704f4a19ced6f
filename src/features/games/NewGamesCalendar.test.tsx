import { act, fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { setRefreshingGames } from '@/store/games/gamesSlice';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { NewGamesCalendar } from './NewGamesCalendar';

testApi();

test('only shows the refresh indicator on the visible day', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  renderScreen('GameweekCenter', NewGamesCalendar, { store });
  const dayTabs = await screen.findAllByRole('tab');
  dayTabs.forEach((dayTab) => fireEvent.press(dayTab));
  act(() => void store.dispatch(setRefreshingGames(true)));
  const refreshingStates = screen.UNSAFE_getAllByType(RefreshControlCustom).map(({ props }) => props.refreshing);
  expect(refreshingStates).toEqual(dayTabs.map((_, index) => index === dayTabs.length - 1));
});
