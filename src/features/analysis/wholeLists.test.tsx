import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { RouteName } from '@/platform/navigation';
import { fetchImpactPlayersIfOutdated, updateMatchupsFilters } from '@/store/analysis/choices';
import { setSearchByNameInput } from '@/store/analysis/impactPlayersPrefSlice';
import { fetchMatchupsForLeague, fetchPickScores } from '@/store/analysis/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { createStore, type AppDispatch } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import type { Endpoint } from '../../../server/core/route';
import { GameweekAnalysis } from './GameweekAnalysis';
import { ImpactPlayers } from './ImpactPlayers';
import { Matchups } from './Matchups';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

const api = testApi();

test.each<[RouteName, ComponentType, Endpoint, (dispatch: AppDispatch) => Promise<unknown>]>([
  [
    'GameweekAnalysis',
    GameweekAnalysis,
    'GET_GAMEWEEK_CENTER_PICK_SCORES',
    (dispatch) => dispatch(fetchPickScores({ maxPlayers: 3 })),
  ],
  [
    'Matchups',
    Matchups,
    'GET_GAMEWEEK_CENTER_MATCHUP',
    (dispatch) => dispatch(fetchMatchupsForLeague({ isLandingPage: true, maxPlayers: 3 })),
  ],
])(
  '%s: loads the whole list even if the landing page has already loaded some rows',
  async (name, Page, endpoint, loadLandingPageRows) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const store = createStore();
    store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
    store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
    store.dispatch(updateMatchupsFilters({ myPlayerOnly: false }));
    await store.dispatch(updateGameweekTournaments());
    await loadLandingPageRows(store.dispatch);
    const getRowCount = () => store.getState()[name === 'Matchups' ? 'matchups' : 'pickScores'].ids.length;
    api.fault(endpoint, '500');
    renderScreen(name, Page, { store });
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
    expect(getRowCount()).toBe(3);
    await waitFor(() => expect(getRowCount()).toBeGreaterThan(20));
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  },
);

test.each<[RouteName, ComponentType, inEachRow: RegExp]>([
  ['GameweekAnalysis', GameweekAnalysis, /\d% Win/],
  ['Matchups', Matchups, /^vs$/],
])('%s: loads new rows if the gameweek changes while the page is open', async (name, Page, rowText) => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  store.dispatch(updateMatchupsFilters({ myPlayerOnly: false }));
  await store.dispatch(updateGameweekTournaments());
  renderScreen(name, Page, { store });
  await screen.findAllByText(rowText);
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(screen.queryAllByText(rowText)).toEqual([]);
  await act(async () => store.dispatch(updateGameweekTournaments()));
  expect(await screen.findAllByText(rowText)).toBeTruthy();
});

test('a search finds impact players who haven’t been loaded yet', async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  await store.dispatch(updateGameweekTournaments());
  await store.dispatch(fetchImpactPlayersIfOutdated(() => true));
  // Switching to another gameweek and back keeps the loaded rows, but resets the status of their request.
  store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  store.dispatch(setSearchByNameInput('castrorelli '));
  renderScreen('ImpactPlayers', ImpactPlayers, { store });
  expect(await screen.findByText('R. Castrorelli')).toBeTruthy();
});
