import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { AppRoutes } from '@/navigation/routeParameters';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { CreateWatchlistModal } from './CreateWatchlistModal';

testApi();
const SPORTS = ['Football', 'Basketball', 'Baseball'];

test('a new list begins with the player’s sport, else with the one that was chosen last', () => {
  const store = createStore();
  const open = (params: AppRoutes['CreateWatchlistModal'], choose?: string) => {
    const { unmount } = renderScreen('CreateWatchlistModal', CreateWatchlistModal, { params, store });
    const shown = SPORTS.find((name) => screen.queryByRole('radio', { checked: true, name }));
    if (choose) fireEvent.press(screen.getByRole('radio', { name: choose }));
    unmount();
    return shown;
  };
  const player = { playerId: 'p', playerName: 'P' };
  expect(open({ ...player, sport: Sports.VexaloBasketball })).toBe('Basketball');
  expect(open({}, 'Baseball')).toBe('Football');
  expect(open({ ...player, sport: Sports.VexaloFootball })).toBe('Football');
  expect(open({})).toBe('Baseball');
});

test('the sport of a player whom only his id names is asked for, and no list begins without it', async () => {
  const params = { playerId: 'p02063', playerName: 'P' };
  renderScreen('CreateWatchlistModal', CreateWatchlistModal, { params });
  fireEvent.changeText(screen.getByPlaceholderText('Watchlist name'), 'Hoops');
  expect(screen.getByRole('button', { name: 'Create' })).toBeDisabled();
  expect(await screen.findByRole('radio', { checked: true, name: 'Basketball' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Create' })).toBeEnabled();
});
