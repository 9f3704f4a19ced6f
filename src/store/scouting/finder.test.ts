import { ScoutPlayersTabs } from '@/constants/scouting';
import type { PlayerFinderFiltersRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { playerFinderFilters, selectPlayerFinderActiveFiltersCount } from './finderFilters';
import * as finder from './finderOperations';
import * as finderList from './foundPlayers';
import { setSearchInputValue } from './playerFinderSlice';
import { selectAutocompleteResultsFormatted, selectPlayerFinderHistory } from './selectors';

const api = testApi();
const PRICE_INFO = { eth: 1, eur: 2000, usd: 2200, gbp: 1800 };

const createFinderStore = () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloId: 'marie', vexaloSlug: 'marie-orvelin', mainCurrency: 'eur', scarcity: 'RARE' }));
  store.dispatch(setPriceInfo(PRICE_INFO));
  store.dispatch(finder.initializePlayerFinderFilters());
  return store;
};
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const typeText = (store: ReturnType<typeof createFinderStore>, text: string) =>
  text.split('').forEach((_, i) => {
    store.dispatch(setSearchInputValue(text.slice(0, i + 1)));
    store.dispatch(finder.debouncedGetSearchPlayerWithAutocomplete());
  });

test('sends a single request while the user types, and none after they leave the search', async () => {
  const store = createFinderStore();
  const getRequestPaths = () => api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').map(({ path }) => path);
  typeText(store, 'ars & mil '); // keyboards add a trailing space
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();
  await waitUntil(() => getRequestPaths().length > 0);
  expect(getRequestPaths()).toEqual([expect.stringContaining('query=ars%20%26%20mil&type=player&type=team')]);
  typeText(store, 'arsenal');
  await waitUntil(() => selectAutocompleteResultsFormatted(store.getState())?.length === 2);
  const results = selectAutocompleteResultsFormatted(store.getState());
  expect(results).toMatchObject(['Teams', { item_id: 'arsenal-london' }]);
  typeText(store, 'chelsea');
  await store.dispatch(finder.searchPlayerByName());
  await wait(400);
  expect(getRequestPaths()).toHaveLength(2);
  expect(store.getState().playerFinder.autocompleteMode).toBe(false);
  expect(store.getState().scoutPlayers.activeTab).toBe(ScoutPlayersTabs.playerFinder);
});

test('drops empty results when the search text changes, and late results once it is cleared', async () => {
  const store = createFinderStore();
  typeText(store, 'zzz');
  await waitUntil(() => !!selectAutocompleteResultsFormatted(store.getState()));
  expect(selectAutocompleteResultsFormatted(store.getState())).toEqual([]);
  typeText(store, 'a');
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();

  store.dispatch(setSearchInputValue('zzz'));
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(finder.searchPlayerWithAutocomplete());
  await responded;
  store.dispatch(setSearchInputValue('a'));
  arrive();
  await lateRequest;
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();

  const search = store.dispatch(finder.searchPlayerByName());
  store.dispatch(setSearchInputValue(''));
  await search;
  expect(store.getState().playerFinder).toMatchObject({ searchByNameState: 'idle', licensedPlayers: [] });
});

const { DEFAULT_PLAYER_FINDER_FILTERS: DEFAULT_FILTERS } = finderList;
test.each<[Partial<PlayerFinderFiltersRecord>, object]>([
  [{}, { age: [15, 99], bmp: [], gw: 0, position: [], withNextGame: true, use5: false, aa5: [-20, 100] }],
  [{ ageRange: [20, 44] }, { age: [20, 44] }],
  [{ sport: 'vl_basketball' }, { position: ['G', 'C', 'F', 'SG', 'SF', 'PF', 'PG'], withPriceSplit: false }],
  [{ sport: 'vl_baseball', footballTeams: ['ars'], baseballTeams: ['bos'] }, { teams: ['bos'] }],
  [
    { floorPriceFilterActivated: true, floorPriceRange: ['1,5', '3'], localCurrency: 'eur' },
    { bmp: [0.00075, 0.0015], price_range: [] },
  ],
])('sends the filters %j as %j', (filters, expected) => {
  expect(finderList.getPlayerFinderPostBody({ ...DEFAULT_FILTERS, ...filters }, 'marie', PRICE_INFO)).toMatchObject(
    expected,
  );
});

test('counts filters only once a search has used them, and discards changes when the filter sheet closes', async () => {
  const store = createFinderStore();
  const filters = () => finderList.foundPlayers.selectFilters(store.getState());
  const { change } = playerFinderFilters;
  store.dispatch(change.update({ footballPositions: ['Goalkeeper'] }));
  store.dispatch(finderList.discardPlayerFinderTemporaryFilters());
  expect(filters()).toMatchObject({ footballPositions: [], localCurrency: 'eur', scarcity: 'RARE' });

  store.dispatch(change.update({ footballPositions: ['Goalkeeper'], u23Only: true }));
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(0);
  store.dispatch(setSearchInputValue('milo'));
  await store.dispatch(finder.updatePlayerFinderFilters());
  expect(store.getState().playerFinder.searchInputValue).toBe('');
  const { rows } = finderList.foundPlayers.select(store.getState());
  expect(new Set(rows.map(({ player }) => player?.Position))).toEqual(new Set(['Goalkeeper']));
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(3);
  store.dispatch(finderList.discardPlayerFinderTemporaryFilters());
  expect(filters().u23Only).toBe(true);

  store.dispatch(finder.resetPlayerFinderFiltersToDefault());
  store.dispatch(finder.initializePlayerFinderFilters()); // the screen opens again
  expect(filters()).toEqual(DEFAULT_FILTERS);
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(0);
});

test.each(['vl_basketball', 'vl_baseball'] as const)('finds %s players too', async (sport) => {
  const store = createFinderStore();
  store.dispatch(playerFinderFilters.change.update({ sport }));
  await store.dispatch(finder.updatePlayerFinderFilters());
  const { rows } = finderList.foundPlayers.select(store.getState());
  expect(new Set(rows.map(({ player }) => player?.Sport))).toEqual(new Set([sport]));
});

test('pages through all results, also in the next search', async () => {
  const store = createFinderStore();
  const countShown = () => finderList.selectPlayerFinderDisplayedFilteredSearchResults(store.getState()).length;
  await store.dispatch(finder.updatePlayerFinderFilters());
  expect(countShown()).toBe(40);
  store.dispatch(playerFinderFilters.change.update({ footballTeams: ['arsenal-london', 'chelsea-london'] }));
  await store.dispatch(finder.updatePlayerFinderFilters());
  for (let i = 0; i < 4; i++) store.dispatch(finderList.addFilteredSearchResultsBatch());
  expect(countShown()).toBe(48);
  store.dispatch(finder.resetPlayerFinderFiltersToDefault());
  await store.dispatch(finder.updatePlayerFinderFilters());
  const previousCount = countShown();
  store.dispatch(finderList.addFilteredSearchResultsBatch());
  expect(countShown()).toBe(previousCount + 20);
});

test('a search that waits for exchange rates counts as loading and gives way to a later search by name', async () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie-orvelin' }));
  const filteredSearch = store.dispatch(finder.updatePlayerFinderFilters());
  const isShowingFilteredResults = () => store.getState().playerFinder.showFilteredSearchResults;
  expect(isShowingFilteredResults()).toBe(true);
  store.dispatch(setSearchInputValue('milo'));
  await store.dispatch(finder.searchPlayerByName());
  await filteredSearch;
  expect(isShowingFilteredResults()).toBe(false);
});

test('discards changes in the filter sheet even if the profile arrives before it closes', () => {
  const store = createStore();
  store.dispatch(finder.initializePlayerFinderFilters());
  store.dispatch(playerFinderFilters.change.update({ u23Only: true }));
  store.dispatch(setUser({ vexaloId: 'marie' }));
  store.dispatch(finder.initializePlayerFinderFilters());
  store.dispatch(finderList.discardPlayerFinderTemporaryFilters());
  expect(finderList.foundPlayers.selectFilters(store.getState()).u23Only).toBe(false);
});

test('remembers the last ten players opened, newest first', async () => {
  const store = createFinderStore();
  const openPlayer = (playerNumber: number) =>
    store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: `p000${playerNumber}` }));
  for (let playerNumber = 30; playerNumber <= 40; playerNumber++) await openPlayer(playerNumber);
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: 'p00035' }, { forceRefetch: true }));
  const playerIds = selectPlayerFinderHistory(store.getState()).map(({ player }) => player.PlayerId);
  expect(playerIds).toEqual([40, 39, 38, 37, 36, 35, 34, 33, 32, 31].map((playerNumber) => `p000${playerNumber}`));
  store.dispatch(apiSlice.util.resetApiState());
});
