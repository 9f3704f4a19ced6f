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

test('only the day in front shows a refresh', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
  renderScreen('GameweekCenter', NewGamesCalendar, { store });
  const days = await screen.findAllByRole('tab');
  days.forEach((day) => fireEvent.press(day));
  act(() => void store.dispatch(setRefreshingGames(true)));
  const shown = screen.UNSAFE_getAllByType(RefreshControlCustom).map(({ props }) => props.refreshing);
  expect(shown).toEqual(days.map((_, index) => index === days.length - 1));
});
