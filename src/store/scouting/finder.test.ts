import { ScoutPlayersTabs } from '@/constants/scouting';
import type { PlayerFinderFiltersRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { playerFinderSheet, selectPlayerFinderActiveFiltersCount } from './finderFilters';
import * as finder from './finderOperations';
import * as found from './foundPlayers';
import { setSearchInputValue } from './playerFinderSlice';
import { selectAutocompleteResultsFormatted, selectPlayerFinderHistory } from './selectors';

const api = testApi();
const PRICES = { eth: 1, eur: 2000, usd: 2200, gbp: 1800 };

const begin = () => {
  const store = createStore();
  store.dispatch(setUser({ vexaloId: 'marie', vexaloSlug: 'marie-orvelin', mainCurrency: 'eur', scarcity: 'RARE' }));
  store.dispatch(setPriceInfo(PRICES));
  store.dispatch(finder.initializePlayerFinderFilters());
  return store;
};
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));
const type = (store: ReturnType<typeof begin>, text: string) =>
  text.split('').forEach((_, i) => {
    store.dispatch(setSearchInputValue(text.slice(0, i + 1)));
    store.dispatch(finder.debouncedGetSearchPlayerWithAutocomplete());
  });

test('while one types a single question goes out, and none once the search is left', async () => {
  const store = begin();
  const asked = () => api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT').map(({ path }) => path);
  type(store, 'ars & mil '); // keyboards add a blank
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();
  await until(() => asked().length > 0);
  expect(asked()).toEqual([expect.stringContaining('query=ars%20%26%20mil&type=player&type=team')]);
  type(store, 'arsenal');
  await until(() => selectAutocompleteResultsFormatted(store.getState())?.length === 2);
  const results = selectAutocompleteResultsFormatted(store.getState());
  expect(results).toMatchObject(['Teams', { item_id: 'arsenal-london' }]);
  type(store, 'chelsea');
  await store.dispatch(finder.searchPlayerByName());
  await pause(400);
  expect(asked()).toHaveLength(2);
  expect(store.getState().playerFinder.autocompleteMode).toBe(false);
  expect(store.getState().scoutPlayers.activeTab).toBe(ScoutPlayersTabs.playerFinder);
});

test('what one text has found, or not found, is not told of another', async () => {
  const store = begin();
  type(store, 'zzz');
  await until(() => !!selectAutocompleteResultsFormatted(store.getState()));
  expect(selectAutocompleteResultsFormatted(store.getState())).toEqual([]);
  type(store, 'a');
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();

  store.dispatch(setSearchInputValue('zzz'));
  const { given, arrive } = holdNextAnswer();
  const late = store.dispatch(finder.searchPlayerWithAutocomplete());
  await given;
  store.dispatch(setSearchInputValue('a'));
  arrive();
  await late;
  expect(selectAutocompleteResultsFormatted(store.getState())).toBeNull();

  const search = store.dispatch(finder.searchPlayerByName());
  store.dispatch(setSearchInputValue(''));
  await search;
  expect(store.getState().playerFinder).toMatchObject({ searchByNameState: 'idle', licensedPlayers: [] });
});

const { DEFAULT_PLAYER_FINDER_FILTERS: DEFAULTS } = found;
test.each<[Partial<PlayerFinderFiltersRecord>, object]>([
  [{}, { age: [15, 99], bmp: [], gw: 0, position: [], withNextGame: true, use5: false, aa5: [-20, 100] }],
  [{ ageRange: [20, 44] }, { age: [20, 44] }],
  [{ sport: 'vl_basketball' }, { position: ['G', 'C', 'F', 'SG', 'SF', 'PF', 'PG'], withPriceSplit: false }],
  [{ sport: 'vl_baseball', footballTeams: ['ars'], baseballTeams: ['bos'] }, { teams: ['bos'] }],
  [
    { floorPriceFilterActivated: true, floorPriceRange: ['1,5', '3'], localCurrency: 'eur' },
    { bmp: [0.00075, 0.0015], price_range: [] },
  ],
])('the filters %j are sent as %j', (filters, expected) => {
  expect(found.getPlayerFinderPostBody({ ...DEFAULTS, ...filters }, 'marie', PRICES)).toMatchObject(expected);
});

test('filters count once one searches by them; those of a sheet that was left are forgotten', async () => {
  const store = begin();
  const filters = () => found.foundPlayers.selectFilters(store.getState());
  const { change } = playerFinderSheet;
  store.dispatch(change.update({ footballPositions: ['Goalkeeper'] }));
  store.dispatch(found.discardPlayerFinderTemporaryFilters());
  expect(filters()).toMatchObject({ footballPositions: [], localCurrency: 'eur', scarcity: 'RARE' });

  store.dispatch(change.update({ footballPositions: ['Goalkeeper'], u23Only: true }));
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(0);
  store.dispatch(setSearchInputValue('milo'));
  await store.dispatch(finder.updatePlayerFinderFilters());
  expect(store.getState().playerFinder.searchInputValue).toBe('');
  const { rows } = found.foundPlayers.select(store.getState());
  expect(new Set(rows.map(({ player }) => player?.Position))).toEqual(new Set(['Goalkeeper']));
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(3);
  store.dispatch(found.discardPlayerFinderTemporaryFilters());
  expect(filters().u23Only).toBe(true);

  store.dispatch(finder.resetPlayerFinderFiltersToDefault());
  store.dispatch(finder.initializePlayerFinderFilters()); // the screen opens anew
  expect(filters()).toEqual(DEFAULTS);
  expect(selectPlayerFinderActiveFiltersCount(store.getState())).toBe(0);
});

test.each(['vl_basketball', 'vl_baseball'] as const)('players of %s are found too', async (sport) => {
  const store = begin();
  store.dispatch(playerFinderSheet.change.update({ sport }));
  await store.dispatch(finder.updatePlayerFinderFilters());
  const { rows } = found.foundPlayers.select(store.getState());
  expect(new Set(rows.map(({ player }) => player?.Sport))).toEqual(new Set([sport]));
});

test('all who are found can be reached, in the next search too', async () => {
  const store = begin();
  const shown = () => found.selectPlayerFinderDisplayedFilteredSearchResults(store.getState()).length;
  await store.dispatch(finder.updatePlayerFinderFilters());
  expect(shown()).toBe(40);
  store.dispatch(playerFinderSheet.change.update({ footballTeams: ['arsenal-london', 'chelsea-london'] }));
  await store.dispatch(finder.updatePlayerFinderFilters());
  for (let i = 0; i < 4; i++) store.dispatch(found.addFilteredSearchResultsBatch());
  expect(shown()).toBe(48);
  store.dispatch(finder.resetPlayerFinderFiltersToDefault());
  await store.dispatch(finder.updatePlayerFinderFilters());
  const before = shown();
  store.dispatch(found.addFilteredSearchResultsBatch());
  expect(shown()).toBe(before + 20);
});

test('the ten players who were opened last are remembered, the newest first', async () => {
  const store = begin();
  const open = (number: number) =>
    store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: `p000${number}` }));
  for (let number = 30; number <= 40; number++) await open(number);
  await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: 'p00035' }, { forceRefetch: true }));
  const ids = selectPlayerFinderHistory(store.getState()).map(({ player }) => player.PlayerId);
  expect(ids).toEqual([40, 39, 38, 37, 36, 35, 34, 33, 32, 31].map((number) => `p000${number}`));
  store.dispatch(apiSlice.util.resetApiState());
});
