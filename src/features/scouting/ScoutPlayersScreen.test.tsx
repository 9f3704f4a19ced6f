import { act, waitFor } from '@testing-library/react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { updatePlayerFinderFilters } from '@/store/scouting/finderOperations';
import { setPlayerFinderTemporaryFilters } from '@/store/scouting/foundPlayers';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { getWatchlists } from '@/store/watchlists/listOperations';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ScoutPlayersScreen } from './ScoutPlayersScreen';

let mockIsActive = true;
const mockListeners = new Set<() => void>();
jest.mock('@/platform/appState', () => ({
  isAppActive: () => mockIsActive,
  onAppStateChange: (listener: () => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
const comeToFront = (isActive: boolean) =>
  act(async () => {
    mockIsActive = isActive;
    mockListeners.forEach((tell) => tell());
  });
const api = testApi();

test('players found by filters are asked for anew while another page is shown', async () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloId: 'marie', vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(getWatchlists());
  renderScreen('ScoutPlayers', ScoutPlayersScreen, { store });
  const haveAsked = (times: number) =>
    waitFor(() => expect(api.requests('POST_SEARCH_PLAYER_ENDPOINT')).toHaveLength(times));
  await act(async () => {
    store.dispatch(setPlayerFinderTemporaryFilters({ watchlists: ['w0001'] }));
    await store.dispatch(updatePlayerFinderFilters());
    store.dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.watchlists));
  });
  await act(() => store.dispatch(deleteWatchlist('w0001')));
  await haveAsked(2);

  await comeToFront(false);
  jest.setSystemTime(TEST_NOW + 4 * 3_600_000);
  await comeToFront(true);
  await haveAsked(3);
});
