import { GET_FILTERS_PRESETS_LIST_ENDPOINT } from '@/api/endpoints';
import { Currencies } from '@/constants/currencies';
import type { FiltersPresetRecord, MarketFiltersRecord } from '@/records/market';
import { DEFAULT_SCORE_FILTERS } from '@/store/filters/defaults';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setPriceInfo } from '@/store/utils/utilsSlice';
import { changeResponse } from '@/testing/changeResponse';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { waitUntil } from '@/testing/waitUntil';
import { setMarketPageLiveAuctionsFilters } from './auctions';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import { setLiveOffersFilters } from './offers';
import { getFiltersFromPreset } from './presetForms';
import * as presets from './presets';
import { selectCurrentFiltersModified, selectCurrentPresetName, selectFiltersPresets } from './selectors';

const api = testApi();
const createMarketStore = () => {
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

const savedFilters: Partial<MarketFiltersRecord> = {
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

test('applies filters that were saved in one list to the other', async () => {
  const { store, applied } = createMarketStore();
  store.dispatch(setMarketPageLiveAuctionsFilters(savedFilters));
  expect(applied()).toEqual(['*', '']);
  await store.dispatch(presets.createPreset({ forAuctions: true, presetName: 'Mine' }));
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setOffersFiltersFromPreset('Mine'));
  expect(applied()).toEqual(['Mine', 'Mine']);
  expect(store.getState().liveOffers.filters).toMatchObject(savedFilters);

  // The filter sheet doesn't show basketball positions for football, so they don't count as a change.
  store.dispatch(setLiveOffersFilters({ basketballPositions: ['PG'] }));
  expect(applied()).toEqual(['Mine', 'Mine']);
  store.dispatch(setLiveOffersFilters({ seasons: ['2026'] })); // presets don't contain seasons
  expect(applied()).toEqual(['Mine', 'Mine*']);
  store.dispatch(presets.resetFiltersToPreset(false));
  expect(applied()).toEqual(['Mine', 'Mine']);
  store.dispatch(presets.setOffersFiltersFromPreset(''));
  expect(applied()).toEqual(['Mine', '']);

  store.dispatch(setMarketPageLiveAuctionsFilters({ competitionsEligible: ['12'] }));
  // The preset can't store the competition, so the list's filters still differ from it.
  await store.dispatch(presets.createPreset({ forAuctions: true, presetName: 'Cup' }));
  expect(applied()).toEqual(['Cup*', '']);
});

test.each(['Cheap keepers', 'Mine'])(
  'applies the saved preset "%s" even before presets are refetched',
  async (name) => {
    const { store, applied, names } = createMarketStore();
    await store.dispatch(presets.fetchPresets());
    store.dispatch(setMarketPageLiveAuctionsFilters(savedFilters));
    await store.dispatch(presets.createPreset({ forAuctions: true, presetName: name }));
    store.dispatch(presets.setOffersFiltersFromPreset(name));
    expect(applied()).toEqual([name, name]);
    expect(store.getState().liveOffers.filters).toMatchObject(savedFilters);
    const namesAfterSave = names();
    await store.dispatch(presets.fetchPresets());
    expect(namesAfterSave).toEqual(names());
  },
);

test('uses default values for missing fields of a preset', () => {
  const incompletePreset = { name: 'Old', currency: 'eth', min_age: null, max_age: 99, leagues: 'all', clubs: '' };
  const { ageRange, floorPriceRange, leagues, footballTeams, scoreFiltersL5 } = DEFAULT_AUCTIONS_FILTERS;
  expect(getFiltersFromPreset(incompletePreset as unknown as FiltersPresetRecord)).toMatchObject({
    ageRange,
    floorPriceRange,
    leagues,
    footballTeams,
    scoreFiltersL5,
  });
});

test('resets both lists when their preset is deleted, but not if the request fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, applied, names } = createMarketStore();
  await store.dispatch(presets.fetchPresets());
  const previousNames = names();
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  store.dispatch(presets.setOffersFiltersFromPreset('Cheap keepers'));
  api.fault('POST_REMOVE_FILTERS_PRESET_ENDPOINT', '500');
  await store.dispatch(presets.deleteCurrentFilter(true));
  expect([applied(), names()]).toEqual([['Cheap keepers', 'Cheap keepers'], previousNames]);
  expect(store.getState().utils.snackbarMessage).toBe('There was an error, please try again');

  const deletePreset = () => store.dispatch(presets.deleteCurrentFilter(true));
  expect(await Promise.all([deletePreset(), deletePreset()])).toEqual([true, false]);
  expect([applied(), names()]).toEqual([['', ''], previousNames.slice(1)]);
  expect(api.requests('POST_REMOVE_FILTERS_PRESET_ENDPOINT')).toHaveLength(2);
});

test('deletes only one preset if the user taps twice and then applies another one', async () => {
  const { store, names } = createMarketStore();
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  const { responded, arrive } = holdNextResponse();
  const deletions = [1, 2].map(() => store.dispatch(presets.deleteCurrentFilter(true)));
  await responded;
  store.dispatch(presets.setAuctionsFiltersFromPreset('Young and rare'));
  arrive();
  await Promise.all(deletions);
  expect(names()).toEqual(['Young and rare']);
});

test('keeps filters that were changed while their preset was being deleted', async () => {
  const { store, applied } = createMarketStore();
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  const { responded, arrive } = holdNextResponse();
  const deletion = store.dispatch(presets.deleteCurrentFilter(true));
  await responded;
  store.dispatch(setMarketPageLiveAuctionsFilters(savedFilters));
  arrive();
  await deletion;
  expect(store.getState().liveAuctions.filters).toMatchObject(savedFilters);
  expect(applied()).toEqual(['*', '']);
});

test('keeps the preset that was applied or saved last when an earlier one has been saved', async () => {
  const { store, applied } = createMarketStore();
  await store.dispatch(presets.fetchPresets());
  store.dispatch(setMarketPageLiveAuctionsFilters(savedFilters));
  const save = (presetName: string) => store.dispatch(presets.createPreset({ forAuctions: true, presetName }));
  const pendingSave = save('Mine');
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  await pendingSave;
  expect(applied()).toEqual(['Cheap keepers', '']);
  await Promise.all([save('First'), save('Second')]);
  expect(applied()).toEqual(['Second', '']);
});

test('saves a preset twice in order, even if the first request takes longer', async () => {
  const { store } = createMarketStore();
  const savePosition = (position: string) => {
    store.dispatch(setMarketPageLiveAuctionsFilters({ footballPositions: [position] }));
    return store.dispatch(presets.createPreset({ forAuctions: true, presetName: 'Mine' }));
  };
  api.delay('POST_ADD_FILTERS_PRESET_ENDPOINT', 100);
  const firstSave = savePosition('Goalkeeper');
  await waitUntil(() => api.requests('POST_ADD_FILTERS_PRESET_ENDPOINT').length > 0);
  api.delay('POST_ADD_FILTERS_PRESET_ENDPOINT', 0);
  await Promise.all([firstSave, savePosition('Forward')]);
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setOffersFiltersFromPreset('Mine'));
  expect(store.getState().liveOffers.filters.footballPositions).toEqual(['Forward']);
});

test('does not restore a deleted preset when an older response arrives', async () => {
  const { store, names } = createMarketStore();
  await store.dispatch(presets.fetchPresets());
  store.dispatch(presets.setAuctionsFiltersFromPreset('Cheap keepers'));
  changeResponse(GET_FILTERS_PRESETS_LIST_ENDPOINT, () => store.dispatch(presets.deleteCurrentFilter(true)));
  await store.dispatch(presets.fetchPresets());
  expect(names()).not.toContain('Cheap keepers');
});

test('refetches presets after five minutes, immediately after a failure, or if forced', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, names } = createMarketStore();
  const updateAndCountRequests = async (minutes: number, isForced?: boolean) => {
    jest.setSystemTime(TEST_NOW + minutes * 60_000);
    store.dispatch(presets.updatePresetsData(isForced));
    store.dispatch(presets.updatePresetsData()); // has no effect while a request is pending
    await waitUntil(() => store.getState().marketPage.presetsStatus !== 'pending');
    return api.requests('GET_FILTERS_PRESETS_LIST_ENDPOINT').length;
  };
  api.fault('GET_FILTERS_PRESETS_LIST_ENDPOINT', '500');
  expect(await updateAndCountRequests(0)).toBe(1);
  expect(names()).toEqual([]);
  expect(await updateAndCountRequests(0)).toBe(2);
  expect(names()).not.toEqual([]);
  expect(await updateAndCountRequests(5)).toBe(2);
  expect(await updateAndCountRequests(5.1)).toBe(3);
  expect(await updateAndCountRequests(6, true)).toBe(4);
});
