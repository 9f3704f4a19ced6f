import { GET_FILTERS_PRESETS_LIST_ENDPOINT } from '@/api/endpoints';
import { Currencies } from '@/constants/currencies';
import type { FiltersPresetRecord, MarketFiltersRecord } from '@/records/market';
import { DEFAULT_SCORE_FILTERS } from '@/store/filters/defaults';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { until } from '@/testing/until';
import { setMarketPageLiveAuctionsFilters } from './auctions';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import { setLiveOffersFilters } from './offers';
import { getFiltersFromPreset } from './presetForms';
import * as presets from './presets';
import { selectCurrentFiltersModified, selectCurrentPresetName, selectFiltersPresets } from './selectors';

const api = testApi();
const begin = () => {
  const store = createStore();
  store.dispatch(setPriceInfo({ eth: 1, eur: 2000 }));
  store.dispatch(setUser({ isConnected: true }));
  const applied = () =>
    [true, false].map((forAuctions) => {
      const name = selectCurrentPresetName(store.getState(), forAuctions);
      return name + (selectCurrentFiltersModified(store.getState(), forAuctions) ? '*' : '');
    });
  const names = () => selectFiltersPresets(store.getState()).map(({ name }) => name);
  return { store, applied, names };
};

const chosen: Partial<MarketFiltersRecord> = {
  ageRange: [20, 45],
  averagePriceRange: ['5', ''],
  floorPriceFilter: true,
  floorPriceRange: ['0.5', '200'],
  localCurrency: Currencies.eur,
  footballPlayingStatus: ['starter'],
  footballPositions: ['Goalkeeper', 'Forward'],
  footballTeams: ['arsenal-london', 'as-roma-roma'],
  leagues: ['serie-a'],
  scarcities: ['RARE', 'SUPER RARE'],
  scoreFiltersL15: { ...DEFAULT_SCORE_FILTERS, average_range: [40, 100], enabled: true },
  underMp: true,
  watchlists: ['w00001'],
};

test('filters that were saved for one list are the same in the other', async () => {
  const { store, applied } = begin();
  store.dispatch(setMarketPageLiveAuctionsFilters(chosen));
  expect(applied()).toEqual(['*', '']);
  await store.dispatch(presets.createPreset({ forAuctions: true, presetName: 'Mine' }));
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setOffersFiltersFromPreset('Mine'));
  expect(applied()).toEqual(['Mine', 'Mine']);
  expect(store.getState().liveOffers.filters).toMatchObject(chosen);

  store.dispatch(setLiveOffersFilters({ basketballPositions: ['PG'] })); // football's sheet doesn't show it
  expect(applied()).toEqual(['Mine', 'Mine']);
  store.dispatch(setLiveOffersFilters({ seasons: ['2026'] })); // not part of a preset
  expect(applied()).toEqual(['Mine', 'Mine*']);
  store.dispatch(presets.restoreFilters(false));
  expect(applied()).toEqual(['Mine', 'Mine']);
  store.dispatch(presets.setOffersFiltersFromPreset(''));
  expect(applied()).toEqual(['Mine', '']);

  store.dispatch(setMarketPageLiveAuctionsFilters({ competitionsEligible: ['12'] }));
  await store.dispatch(presets.createPreset({ forAuctions: true, presetName: 'Cup' })); // it has no room for them
  expect(applied()).toEqual(['Cup*', '']);
});

test('a preset without bounds has the usual ones', () => {
  const empty = { name: 'Old', currency: 'eth', min_age: null, max_age: 99, leagues: 'all', clubs: '' };
  const { ageRange, floorPriceRange, leagues, footballTeams, scoreFiltersL5 } = DEFAULT_AUCTIONS_FILTERS;
  expect(getFiltersFromPreset(empty as unknown as FiltersPresetRecord)).toMatchObject({
    ageRange,
    floorPriceRange,
    leagues,
    footballTeams,
    scoreFiltersL5,
  });
});

test('lists lose their filters with the preset, but not when the server refuses to delete it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, applied, names } = begin();
  await store.dispatch(presets.fetchPresets());
  const held = names();
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  store.dispatch(presets.setOffersFiltersFromPreset('Cheap keepers'));
  api.fault('POST_REMOVE_FILTERS_PRESET_ENDPOINT', '500');
  await store.dispatch(presets.deleteCurrentFilter(true));
  expect([applied(), names()]).toEqual([['Cheap keepers', 'Cheap keepers'], held]);
  expect(store.getState().utils.snackbarMessage).toBe('There was an error, please try again');

  const press = () => store.dispatch(presets.deleteCurrentFilter(true));
  expect(await Promise.all([press(), press()])).toEqual([true, false]);
  expect([applied(), names()]).toEqual([['', ''], held.slice(1)]);
  expect(api.requests('POST_REMOVE_FILTERS_PRESET_ENDPOINT')).toHaveLength(2);
});

test('a preset that was deleted does not come back with an answer from before', async () => {
  const { store, names } = begin();
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  changeAnswer(GET_FILTERS_PRESETS_LIST_ENDPOINT, () => store.dispatch(presets.deleteCurrentFilter(true)));
  await store.dispatch(presets.fetchPresets());
  expect(names()).not.toContain('Cheap keepers');
});

test('presets are asked for again once they are five minutes old, at once after a failure, or when one insists', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, names } = begin();
  const ask = async (minutes: number, isForced?: boolean) => {
    jest.setSystemTime(TEST_NOW + minutes * 60_000);
    store.dispatch(presets.updatePresetsData(isForced));
    store.dispatch(presets.updatePresetsData()); // those that are on their way are enough
    await until(() => store.getState().marketPage.presetsAnswer !== 'awaited');
    return api.requests('GET_FILTERS_PRESETS_LIST_ENDPOINT').length;
  };
  api.fault('GET_FILTERS_PRESETS_LIST_ENDPOINT', '500');
  expect(await ask(0)).toBe(1);
  expect(names()).toEqual([]);
  expect(await ask(0)).toBe(2);
  expect(names()).not.toEqual([]);
  expect(await ask(5)).toBe(2);
  expect(await ask(5.1)).toBe(3);
  expect(await ask(6, true)).toBe(4);
});
