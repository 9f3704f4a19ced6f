import { act, screen, waitFor } from '@testing-library/react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import type { Sports } from '@/constants/sports';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { updateCalendarTime } from '@/store/gameweeks/operations';
import { updatePlayerFinderFilters } from '@/store/scouting/finderOperations';
import { foundPlayers, setPlayerFinderTemporaryFilters } from '@/store/scouting/foundPlayers';
import { updatePlayersRankingsFilters } from '@/store/scouting/playersRankings';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { getWatchlists } from '@/store/watchlists/listOperations';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { setAppActive } from '@/testing/appState';
import { buildGameweek, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { ScoutPlayersScreen } from './ScoutPlayersScreen';
import { AutocompleteResultCard } from './search/AutocompleteResultCard';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
const api = testApi();

test('refetches the results of the player finder while another tab is shown', async () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloId: 'marie', vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(getWatchlists());
  renderScreen('ScoutPlayers', ScoutPlayersScreen, { store });
  // On busy machines, requests can time out and are then sent again, so there may be more than expected.
  const waitForRequests = (minCount: number) =>
    waitFor(() => expect(api.requests('POST_SEARCH_PLAYER_ENDPOINT').length).toBeGreaterThanOrEqual(minCount));
  await act(async () => {
    store.dispatch(setPlayerFinderTemporaryFilters({ watchlists: ['w0001'] }));
    await store.dispatch(updatePlayerFinderFilters());
    store.dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.watchlists));
  });
  await act(() => store.dispatch(deleteWatchlist('w0001')));
  await waitForRequests(2);

  await act(async () => setAppActive(false));
  jest.setSystemTime(TEST_NOW + 4 * 3_600_000);
  await act(async () => setAppActive(true));
  await waitForRequests(3);
});

test('removes the gameweek filter of the rankings once that gameweek has begun', async () => {
  const store = createStore();
  const laterGameweek = buildGameweek(562, '2026-12-18T12:00:00Z', '2026-12-21T21:30:00Z');
  store.dispatch(fullGameweeksReceived([NEXT_GAMEWEEK, laterGameweek]));
  store.dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerRankings));
  renderScreen('ScoutPlayers', ScoutPlayersScreen, { store });
  const waitForGameweek = (gameweekNumber: string) =>
    waitFor(() =>
      expect(api.requests('GET_PLAYERS_RANKINGS_ENDPOINT').at(-1)?.path).toContain(`gw=${gameweekNumber}&`),
    );
  await act(() => store.dispatch(updatePlayersRankingsFilters({ gameweekFilterValue: '561' })));
  await waitForGameweek('561');
  jest.setSystemTime(Date.parse(NEXT_GAMEWEEK.StartDate));
  act(() => store.dispatch(updateCalendarTime()));
  await waitForGameweek('');
});

test('uses the user’s currency in the player finder even if the profile arrives late', async () => {
  const store = createStore();
  store.dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  renderScreen('ScoutPlayers', ScoutPlayersScreen, { store });
  await act(async () => void store.dispatch(setUser({ vexaloId: 'marie', mainCurrency: 'gbp' })));
  expect(foundPlayers.selectFilters(store.getState()).localCurrency).toBe('gbp');
});

test('shows a club without a sport as a football club', () => {
  const club = { item_id: 'arsenal-london', item_name: 'Arsenal FC', sport: '' as Sports };
  renderScreen('ScoutPlayers', () => <AutocompleteResultCard item={club} />);
  expect(screen.getByText('Vexalo football')).toBeVisible();
});
