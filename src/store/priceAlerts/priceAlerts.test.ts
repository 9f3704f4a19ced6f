import { GET_PRICE_ALERTS_ENDPOINT } from '@/api/endpoints';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import { selectPlayerById, selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { createStore, type RootState } from '@/store/store';
import { setScarcity, setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { omitUndefined } from '@/utils/omitUndefined';
import * as choicesModule from './choices';
import * as form from './formSelectors';
import * as listModule from './list';
import * as selectors from './listSelectors';
import * as operationsModule from './operations';
import {
  cleanSearchPlayerToCreatePriceAlert,
  DEFAULT_CREATE_PRICE_ALERT_PARAMS,
  setCreatePriceAlertParams,
  setSearchPlayerForPriceAlertInput,
} from './priceAlertFormSlice';
import { priceAlertsApi } from './priceAlertsApi';
import { getCreatePriceAlertBody, getPriceAlertsQuery } from './requests';
import {
  selectLastValuationsByPlayerId,
  selectPlayerFloorPrice,
  selectPriceAlertById,
  selectPriceAlertsForPlayer,
} from './selectors';

const { DEFAULT_PRICE_ALERTS_FILTERS, setPriceAlertsFilters } = listModule;
const [choices, list, operations] = [
  { ...listModule, ...choicesModule },
  { ...listModule, ...selectors },
  { ...listModule, ...operationsModule },
];
const api = testApi();
let store: ReturnType<typeof createStore>;
const selectFromStore = <Value, Rest extends unknown[]>(
  selector: (state: RootState, ...rest: Rest) => Value,
  ...rest: Rest
) => selector(store.getState(), ...rest);
/** Sends a request, and returns a function that lets its response arrive. */
const holdResponse = async (request: () => Promise<unknown>) => {
  const { responded, arrive } = holdNextResponse();
  const result = request();
  await responded;
  return () => {
    arrive();
    return result;
  };
};
const getPlayerAlerts = () =>
  store.dispatch(priceAlertsApi.endpoints.getPlayerPriceAlerts.initiate({ playerId: 'p00005' }));
const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

describe('the list', () => {
  const getIds = () => selectFromStore(list.selectFilteredPriceAlertsIds).join(' ');
  const requests = () => api.requests('GET_PRICE_ALERTS_ENDPOINT');

  test('contains players and prices, and is filtered by scarcity and type on the device', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    expect(getIds()).toBe('a0001 a0003 a0005 a0002 a0004');
    expect(selectFromStore(selectPlayerById, 'p00045')).toMatchObject({
      ShortName: expect.any(String),
      TeamId: expect.any(String),
    });
    expect(selectFromStore(selectLastValuationsByPlayerId, 'p00045')?.scarcities.RARE).toMatchObject({
      eur: expect.any(Number),
    });
    store.dispatch(setPriceAlertsFilters({ scarcities: ['RARE', 'SUPER RARE'], type: 'offer' }));
    expect(getIds()).toBe('a0004');
  });

  test('has a floor price of -1 for a player without prices', async () => {
    changeResponse(GET_PRICE_ALERTS_ENDPOINT, (response) => (response.floorPrices.p00045 = null));
    await store.dispatch(choices.updatePriceAlerts());
    expect(selectFromStore(selectPlayerFloorPrice, 'p00045', 'RARE')).toBe(-1);
  });

  test.each<[string, (response: any) => unknown]>([
    [
      'an alert without price conditions if the response lacks the field',
      (response) => delete response.alertConfigs[0].priceFilters,
    ],
    ['the alerts of a player whose record is missing', (response) => (response.players.p00045 = null)],
  ])('keeps %s', async (_, change) => {
    changeResponse(GET_PRICE_ALERTS_ENDPOINT, change);
    await store.dispatch(choices.updatePriceAlerts());
    expect(getIds()).toBe('a0001 a0003 a0005 a0002 a0004');
  });

  test('shows the response to the latest request', async () => {
    api.delay('GET_PRICE_ALERTS_ENDPOINT', 300);
    const firstRequest = store.dispatch(choices.updatePriceAlerts(true));
    while (!requests().length) await new Promise(setImmediate);
    api.delay('GET_PRICE_ALERTS_ENDPOINT', 0);
    await store.dispatch(choices.updatePriceAlertsFilters({ type: 'auction' }));
    await firstRequest;
    expect(selectFromStore(list.selectPriceAlertsOrder)).toEqual(['a0005', 'a0002']);
    expect([
      selectFromStore(list.selectPriceAlertsAreLoading),
      selectFromStore(list.selectPriceAlertsAreRefreshing),
    ]).toEqual([false, false]);
  });

  test('removes deleted alerts, but keeps an alert and shows an error if the server refuses to delete it', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    api.fault('PRICE_ALERT_ENDPOINT', '500');
    const deleteAlert = () =>
      store.dispatch(operations.deletePriceAlert({ alertConfigId: 'a0001', playerId: 'p00005' }));
    await deleteAlert();
    expect(getIds()).toContain('a0001');
    expect(getSnackbarMessage()).toBe('There was an error, please try again');

    const receiveOldAlerts = await holdResponse(() => store.dispatch(choices.updatePriceAlerts(true)));
    await deleteAlert();
    await receiveOldAlerts();
    while (selectFromStore(list.selectPriceAlertsAreLoading)) await new Promise(setImmediate);
    expect(getIds()).toBe('a0003 a0005 a0002 a0004');
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00005')).toBe(true); // the player has another alert
    await store.dispatch(operations.deleteAllPriceAlertsByPlayerId({ playerId: 'p00005' }));
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00005')).toBe(false);
  });

  test('is restored by undoing the deletion of all alerts, which can be retried', async () => {
    const receiveOldAlerts = await holdResponse(getPlayerAlerts);
    await store.dispatch(choices.updatePriceAlerts());
    const undoIds: string[] = [];
    const unsubscribe = store.subscribe(
      () => getSnackbarMessage() && undoIds.push(store.getState().utils.undoDeleteAllPriceAlertsRequestId),
    );
    // The user may confirm again before the first response arrives.
    await Promise.all([1, 2].map(() => store.dispatch(operations.deleteAllPriceAlerts())));
    expect(getSnackbarMessage()).toBe('Price alerts will be deleted');
    expect(undoIds[0]).not.toBe('');
    expect(getIds()).toBe('');
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00045')).toBe(false);
    const undo = () => store.dispatch(operations.cancelDeleteAllPriceAlerts({ requestId: undoIds[0] ?? '' }));
    api.fault('PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT', '500');
    await undo();
    unsubscribe();
    expect(getSnackbarMessage()).toBe('Save failed');
    expect(undoIds.at(-1)).toBe(undoIds[0]);
    await undo();
    await receiveOldAlerts();
    expect(selectFromStore(list.selectPriceAlertsNumber)).toBe(5);
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00045')).toBe(true);
  });

  test('turns on the bell icons of all players again after an undo, even for alerts that it filters out', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    await store.dispatch(choices.updatePriceAlertsFilters({ type: 'auction' }));
    await store.dispatch(operations.deleteAllPriceAlerts());
    const requestId = store.getState().utils.undoDeleteAllPriceAlertsRequestId;
    await store.dispatch(operations.cancelDeleteAllPriceAlerts({ requestId }));
    const playerIds = ['p00005', 'p00017', 'p00045', 'p00070', 'p00031'];
    expect(playerIds.filter((id) => !selectFromStore(selectPlayerHasPriceAlerts, id))).toEqual([]);
  });
});

test.each<[Partial<PriceAlertsFiltersRecord>, string, number]>([
  [{}, 'sort=last_trigger,desc&type=all&sport=vl_football', 0],
  [{ sortOrder: 'alert_price_asc', scarcities: ['RARE'] }, 'sort=alert_price,asc&type=all&sport=vl_football', 1],
  [
    {
      playingStatuses: ['No club'],
      seasons: ['IN_SEASON', '2025'],
      cardEditions: ['jersey_mint', 'serial_1', 'special'],
    },
    'playingStatus=No%20club&season=IN_SEASON&season=2025&editions=jersey_mint&editions=serial_1&editions=special' +
      '&sort=last_trigger,desc&type=all&sport=vl_football',
    2,
  ],
])('sends the filters %j as %s, and counts %i of them as active', (filters, query, count) => {
  expect(getPriceAlertsQuery({ ...DEFAULT_PRICE_ALERTS_FILTERS, ...filters })).toBe(`user/priceAlerts?${query}`);
  store.dispatch(setPriceAlertsFilters(filters));
  expect(selectFromStore(list.selectPriceAlertsActiveFilters)).toBe(count);
});

test('sends no filter if all teams are selected, and clears a partial selection when all are toggled', async () => {
  const { change, select } = list.priceAlertFilters;
  await store.dispatch(change.toggleAll('teams'));
  await store.dispatch(change.toggleAll('teams'));
  await store.dispatch(change.toggle('teams', 'arsenal-london'));
  const requests = api.requests('GET_PRICE_ALERTS_ENDPOINT').map(({ path }) => path.includes('teamId=arsenal-london'));
  expect(requests).toEqual([false, false, true]);
  await store.dispatch(change.toggleAll('teams'));
  expect(selectFromStore(select.teams)).toEqual([]);
});

describe('the form', () => {
  const createFixedPrice = (price: string) => ({ priceType: 'custom', currency: 'eth', price }) as const;
  const floorCondition = { priceType: 'floor', pricePct: 15 } as const;

  test.each<[boolean, Partial<CreatePriceAlertParamsRecord>]>([
    [false, {}],
    [true, { priceFilters: [floorCondition] }],
    [false, { priceFilters: [floorCondition, createFixedPrice('')] }],
    [false, { priceFilters: [createFixedPrice('0.0003')] }],
    [true, { priceFilters: [createFixedPrice('0.00031')] }],
    [false, { type: 'auction', priceFilters: [floorCondition] }],
    [true, { type: 'auction', durationsBeforeEnd: ['5m0s'] }],
    [false, { type: 'auction', durationsBeforeEnd: ['5m0s'], priceFilters: [createFixedPrice('')] }],
  ])('is valid: %s, with %j', (isValid, params) => {
    store.dispatch(setCreatePriceAlertParams(params));
    expect(selectFromStore(form.selectCreatePriceAlertFormIsValid)).toBe(isValid);
  });

  test.each([
    ['offer', 0],
    ['auction', 15],
  ] as const)('requests an alert for an %s at %i%% below the floor price', (type, pricePct) => {
    const params = {
      ...DEFAULT_CREATE_PRICE_ALERT_PARAMS,
      type,
      priceFilters: [createFixedPrice('0.5'), floorCondition],
    };
    expect(getCreatePriceAlertBody(params, 'p00001').priceFilters).toEqual({
      custom: { priceType: 'custom', currency: 'eth', price: 0.5 },
      floor: { priceType: 'floor', pricePct },
    });
  });

  test('loads all values of an existing alert, and updates the alert as soon as it is saved', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    const originalAlert = selectFromStore(selectPriceAlertById, 'a0004');
    store.dispatch(choices.updatePriceAlertParamsToEdit('a0004'));
    expect(selectFromStore(form.selectCreatePriceAlertParams)).toMatchObject({
      acceptedCurrency: 'FIAT',
      scarcity: 'SUPER RARE',
    });
    store.dispatch(choices.toggleAllEditionsToCreatePriceAlert());
    jest.setSystemTime(Date.now() + 1000);
    await store.dispatch(operations.editPriceAlert({ alertConfigId: 'a0004', playerId: 'p00045' }));
    const editedAlert = selectFromStore(selectPriceAlertById, 'a0004');
    const { lastUpdated, computedPrice: _, ...rest } = omitUndefined(originalAlert!);
    expect(editedAlert).toMatchObject({ ...rest, editions: ['jersey_mint', 'serial_1', 'special'] });
    expect(editedAlert?.lastUpdated).not.toBe(lastUpdated);
    expect(editedAlert?.computedPrice).toBeUndefined(); // it was calculated from the previous conditions
    expect(getSnackbarMessage()).toBe('Player price alert updated.');
  });

  test('creates an alert and deletes all in the order of the taps, even if the first request takes longer', async () => {
    const create = () => store.dispatch(operations.createPriceAlert({ playerId: 'p00005' }));
    const deleteAll = () => store.dispatch(operations.deleteAllPriceAlerts());
    const countAfter = async (...changes: (() => Promise<unknown>)[]) => {
      await Promise.all(changes.map((change) => change()));
      await store.dispatch(list.getAllPriceAlerts({}));
      return selectFromStore(list.selectPriceAlertsNumber);
    };
    api.delay('DELETE_ALL_PRICE_ALERTS_ENDPOINT', 100);
    expect(await countAfter(deleteAll, create)).toBe(1);
    api.delay('DELETE_ALL_PRICE_ALERTS_ENDPOINT', 0);
    api.delay('POST_CREATE_PRICE_ALERT_ENDPOINT', 100);
    expect(await countAfter(create, deleteAll)).toBe(0);
  });

  test('creates an alert again while the same one is being deleted, even if the first request fails', async () => {
    const create = () => store.dispatch(operations.createPriceAlert({ playerId: 'p00005' }));
    await store.dispatch(operations.deleteAllPriceAlerts());
    await create();
    await store.dispatch(list.getAllPriceAlerts({}));
    const [alert] = selectFromStore(selectPriceAlertsForPlayer, 'p00005');
    api.delay('PRICE_ALERT_ENDPOINT', 100);
    api.fault('POST_CREATE_PRICE_ALERT_ENDPOINT', 'connectionLost');
    await Promise.all([store.dispatch(operations.deletePriceAlert({ ...alert!, playerId: 'p00005' })), create()]);
    await store.dispatch(list.getAllPriceAlerts({}));
    expect(selectFromStore(list.selectPriceAlertsNumber)).toBe(1);
  });

  test('creates an alert, or shows an error and keeps its values if the server refuses', async () => {
    store.dispatch(setScarcity('RARE'));
    store.dispatch(choices.resetCreatePriceAlertParams());
    store.dispatch(setCreatePriceAlertParams({ priceFilters: [floorCondition] }));
    const createAlert = () => store.dispatch(operations.createPriceAlert({ playerId: 'p00001' }));
    api.fault('POST_CREATE_PRICE_ALERT_ENDPOINT', '500');
    await createAlert();
    expect(getSnackbarMessage()).toBe('Save failed');
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00001')).toBeUndefined();
    await createAlert();
    expect(getSnackbarMessage()).toBe('Player price alert created.');
    expect(selectFromStore(selectPlayerHasPriceAlerts, 'p00001')).toBe(true);
    await store.dispatch(operations.getAllPriceAlerts({}));
    expect(selectFromStore(selectPriceAlertsForPlayer, 'p00001')).toMatchObject([
      { scarcity: 'RARE', priceFilters: { floor: {} } },
    ]);
  });
});

test("sorts a player's alerts by when they last fired, and puts those that never fired last", async () => {
  await store.dispatch(choices.updatePriceAlerts());
  expect(selectFromStore(selectPriceAlertsForPlayer, 'p00005').map(({ alertConfigId }) => alertConfigId)).toEqual([
    'a0001',
    'a0002',
  ]);
});

test("knows the player's name after their alerts have loaded, because the menu of an alert shows it", async () => {
  await getPlayerAlerts();
  expect(selectFromStore(selectPlayerById, 'p00005')?.DisplayName).toBe('Riku Fujokabe');
});

const { deletePriceAlert, deleteAllPriceAlertsByPlayerId, deleteAllPriceAlerts } = operations;
test.each([
  ['one alert', () => store.dispatch(deletePriceAlert({ alertConfigId: 'a0001', playerId: 'p00005' })), ['a0002']],
  ["a player's alerts", () => store.dispatch(deleteAllPriceAlertsByPlayerId({ playerId: 'p00005' })), []],
  ['all alerts', () => store.dispatch(deleteAllPriceAlerts()), []],
])('does not restore %s when an older response arrives after the deletion', async (_, deleteAlerts, remainingIds) => {
  const receiveOldAlerts = await holdResponse(getPlayerAlerts);
  await deleteAlerts();
  await receiveOldAlerts();
  const alerts = selectFromStore(selectPriceAlertsForPlayer, 'p00005');
  expect(alerts.map(({ alertConfigId }) => alertConfigId)).toEqual(remainingIds);
});

test('searches for a player when the user stops typing, and escapes the text', async () => {
  const type = (text: string) => {
    store.dispatch(setSearchPlayerForPriceAlertInput(text));
    store.dispatch(operations.debouncedGetSearchPlayerToCreatePriceAlert());
  };
  const requests = () => api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT');
  for (const text of ['o', "o'", "o'd&type=team"]) type(text);
  while (!requests().length) await new Promise(setImmediate);
  expect(requests()[0]?.path).toContain('d%26type%3Dteam&type=player&sport=vl_football');
  type('drannick');
  while (!selectFromStore(form.selectSearchPlayerForPriceAlertResults)?.length) await new Promise(setImmediate);
  expect(selectFromStore(form.selectSearchPlayerForPriceAlertResults)?.[0]).toMatchObject({
    item_name: "Callum O'Drannick",
  });
  expect(requests()).toHaveLength(2);

  // Empty results for an older text don't apply to the current one.
  store.dispatch(setSearchPlayerForPriceAlertInput('zzz'));
  const emptySearch = store.dispatch(operations.searchPlayerToCreatePriceAlert());
  store.dispatch(cleanSearchPlayerToCreatePriceAlert());
  store.dispatch(setSearchPlayerForPriceAlertInput('drannick'));
  await emptySearch;
  expect(selectFromStore(form.selectSearchPlayerForPriceAlertResults)).toBeNull();

  // A response that arrives after the search has closed isn't shown when the search opens again.
  const lateRequest = store.dispatch(operations.searchPlayerToCreatePriceAlert());
  store.dispatch(cleanSearchPlayerToCreatePriceAlert());
  await lateRequest;
  expect(selectFromStore(form.selectSearchPlayerForPriceAlertResults)).toBeNull();
});
