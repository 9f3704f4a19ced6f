import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { RouteParameters } from '@/navigation/routeParameters';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateWatchlistModal } from './CreateWatchlistModal';

testApi();
const SPORT_NAMES = ['Football', 'Basketball', 'Baseball'];

test("preselects the player's sport, or the last chosen sport if there is no player", () => {
  const store = createStore();
  const getPreselectedSport = (params: RouteParameters['CreateWatchlistModal'], sportToSelect?: string) => {
    const { unmount } = renderScreen('CreateWatchlistModal', CreateWatchlistModal, { params, store });
    const preselectedSport = SPORT_NAMES.find((name) => screen.queryByRole('radio', { checked: true, name }));
    if (sportToSelect) fireEvent.press(screen.getByRole('radio', { name: sportToSelect }));
    unmount();
    return preselectedSport;
  };
  const player = { playerId: 'p', playerName: 'P' };
  expect(getPreselectedSport({ ...player, sport: Sports.VexaloBasketball })).toBe('Basketball');
  expect(getPreselectedSport({}, 'Baseball')).toBe('Football');
  expect(getPreselectedSport({ ...player, sport: Sports.VexaloFootball })).toBe('Football');
  expect(getPreselectedSport({})).toBe('Baseball');
});

test("fetches the player's sport if it is unknown, and disables the button until it arrives", async () => {
  const params = { playerId: 'p02063', playerName: 'P' };
  renderScreen('CreateWatchlistModal', CreateWatchlistModal, { params });
  fireEvent.changeText(screen.getByPlaceholderText('Watchlist name'), 'Hoops');
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();
  expect(await screen.findByRole('radio', { checked: true, name: 'Basketball' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Create' })).toBeEnabled();
});
