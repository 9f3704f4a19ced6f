import { GET_PRICE_ALERTS_ENDPOINT } from '@/api/endpoints';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import { selectPlayerById, selectPlayerHasPriceAlerts } from '@/store/players/selectors';
import { createStore, type RootState } from '@/store/store';
import { setScarcity, setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import { withoutAbsent } from '@/utils/withoutAbsent';
import * as chosen from './choices';
import * as form from './formSelectors';
import * as alerts from './list';
import * as selectors from './listSelectors';
import * as changes from './operations';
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

const { DEFAULT_PRICE_ALERTS_FILTERS, setPriceAlertsFilters } = alerts;
const [choices, list, operations] = [
  { ...alerts, ...chosen },
  { ...alerts, ...selectors },
  { ...alerts, ...changes },
];
const api = testApi();
let store: ReturnType<typeof createStore>;
const now = <Value, Rest extends unknown[]>(selector: (state: RootState, ...rest: Rest) => Value, ...rest: Rest) =>
  selector(store.getState(), ...rest);
const told = () => store.getState().utils.snackbarMessage;
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

describe('the list', () => {
  const ids = () => now(list.selectFilteredPriceAlertsIds).join(' ');
  const asked = () => api.requests('GET_PRICE_ALERTS_ENDPOINT');

  test('comes with its players and prices, narrowed here by scarcity and type', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    expect(ids()).toBe('a0001 a0003 a0005 a0002 a0004');
    expect(now(selectPlayerById, 'p00045')).toMatchObject({
      ShortName: expect.any(String),
      TeamId: expect.any(String),
    });
    expect(now(selectLastValuationsByPlayerId, 'p00045')?.scarcities.RARE).toMatchObject({ eur: expect.any(Number) });
    store.dispatch(setPriceAlertsFilters({ scarcities: ['RARE', 'SUPER RARE'], type: 'offer' }));
    expect(ids()).toBe('a0004');
  });

  test('keeps the alerts of a player who has no floor price', async () => {
    changeAnswer(GET_PRICE_ALERTS_ENDPOINT, (answer) => (answer.floorPrices.p00045 = null));
    await store.dispatch(choices.updatePriceAlerts());
    expect(now(selectPlayerFloorPrice, 'p00045', 'RARE')).toBe(-1);
  });

  test.each<[string, (answer: any) => unknown]>([
    [
      'an alert without a price where the answer leaves that out',
      (answer) => delete answer.alertConfigs[0].priceFilters,
    ],
    ['the alerts of a player of whom nothing is told', (answer) => (answer.players.p00045 = null)],
  ])('keeps %s', async (_, change) => {
    changeAnswer(GET_PRICE_ALERTS_ENDPOINT, change);
    await store.dispatch(choices.updatePriceAlerts());
    expect(ids()).toBe('a0001 a0003 a0005 a0002 a0004');
  });

  test('shows what was asked for last', async () => {
    api.delay('GET_PRICE_ALERTS_ENDPOINT', 300);
    const first = store.dispatch(choices.updatePriceAlerts(true));
    while (!asked().length) await new Promise(setImmediate);
    api.delay('GET_PRICE_ALERTS_ENDPOINT', 0);
    await store.dispatch(choices.updatePriceAlertsFilters({ type: 'auction' }));
    await first;
    expect(now(list.selectPriceAlertsOrder)).toEqual(['a0005', 'a0002']);
    expect([now(list.selectPriceAlertsAreLoading), now(list.selectPriceAlertsAreRefreshing)]).toEqual([false, false]);
  });

  test('loses what is deleted; what is refused stays, and is told', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    api.fault('PRICE_ALERT_ENDPOINT', '500');
    const remove = () => store.dispatch(operations.deletePriceAlert({ alertConfigId: 'a0001', playerId: 'p00005' }));
    await remove();
    expect(ids()).toContain('a0001');
    expect(told()).toBe('There was an error, please try again');

    // The answer to an earlier question may still hold it.
    api.delay('GET_PRICE_ALERTS_ENDPOINT', 300);
    await Promise.all([store.dispatch(choices.updatePriceAlerts(true)), remove()]);
    while (now(list.selectPriceAlertsAreLoading)) await new Promise(setImmediate);
    expect(asked()).toHaveLength(3);
    expect(ids()).toBe('a0003 a0005 a0002 a0004');
    expect(now(selectPlayerHasPriceAlerts, 'p00005')).toBe(true); // there is another
    await store.dispatch(operations.deleteAllPriceAlertsByPlayerId({ playerId: 'p00005' }));
    expect(now(selectPlayerHasPriceAlerts, 'p00005')).toBe(false);
  });

  test('comes back when the deletion of all is undone, which can be tried again', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    const undoIds: string[] = [];
    const stop = store.subscribe(
      () => told() && undoIds.push(store.getState().utils.undoDeleteAllPriceAlertsRequestId),
    );
    await store.dispatch(operations.deleteAllPriceAlerts());
    expect(told()).toBe('Price alerts will be deleted');
    expect(undoIds[0]).not.toBe('');
    expect(ids()).toBe('');
    expect(now(selectPlayerHasPriceAlerts, 'p00045')).toBe(false);
    const undo = () => store.dispatch(operations.cancelDeleteAllPriceAlerts({ requestId: undoIds[0] ?? '' }));
    api.fault('PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT', '500');
    await undo();
    stop();
    expect(told()).toBe('Save failed');
    expect(undoIds.at(-1)).toBe(undoIds[0]);
    await undo();
    expect(now(list.selectPriceAlertsNumber)).toBe(5);
    expect(now(selectPlayerHasPriceAlerts, 'p00045')).toBe(true);
  });

  test('whose filters leave some alerts out: undone, their bells are on again as well', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    await store.dispatch(choices.updatePriceAlertsFilters({ type: 'auction' }));
    await store.dispatch(operations.deleteAllPriceAlerts());
    const requestId = store.getState().utils.undoDeleteAllPriceAlertsRequestId;
    await store.dispatch(operations.cancelDeleteAllPriceAlerts({ requestId }));
    const bells = ['p00005', 'p00017', 'p00045', 'p00070', 'p00031'];
    expect(bells.filter((id) => !now(selectPlayerHasPriceAlerts, id))).toEqual([]);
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
])('the filters %j ask for %s, and %i of them count', (filters, query, count) => {
  expect(getPriceAlertsQuery({ ...DEFAULT_PRICE_ALERTS_FILTERS, ...filters })).toBe(`user/priceAlerts?${query}`);
  store.dispatch(setPriceAlertsFilters(filters));
  expect(now(list.selectPriceAlertsActiveFilters)).toBe(count);
});

test('all clubs chosen are as none for the server, and one press clears them', async () => {
  const { change, select } = list.priceAlertsSheet;
  await store.dispatch(change.toggleAll('teams'));
  await store.dispatch(change.toggleAll('teams'));
  await store.dispatch(change.toggle('teams', 'arsenal-london'));
  const asked = api.requests('GET_PRICE_ALERTS_ENDPOINT').map(({ path }) => path.includes('teamId=arsenal-london'));
  expect(asked).toEqual([false, false, true]);
  await store.dispatch(change.toggleAll('teams'));
  expect(now(select.teams)).toEqual([]);
});

describe('the form', () => {
  const fixed = (price: string) => ({ priceType: 'custom', currency: 'eth', price }) as const;
  const floor = { priceType: 'floor', pricePct: 15 } as const;

  test.each<[boolean, Partial<CreatePriceAlertParamsRecord>]>([
    [false, {}],
    [true, { priceFilters: [floor] }],
    [false, { priceFilters: [floor, fixed('')] }],
    [false, { priceFilters: [fixed('0.0003')] }],
    [true, { priceFilters: [fixed('0.00031')] }],
    [false, { type: 'auction', priceFilters: [floor] }],
    [true, { type: 'auction', durationsBeforeEnd: ['5m0s'] }],
    [false, { type: 'auction', durationsBeforeEnd: ['5m0s'], priceFilters: [fixed('')] }],
  ])('may be sent: %s for %j', (isValid, params) => {
    store.dispatch(setCreatePriceAlertParams(params));
    expect(now(form.selectCreatePriceAlertFormIsValid)).toBe(isValid);
  });

  test.each([
    ['offer', 0],
    ['auction', 15],
  ] as const)('asks for an %s at %i%% below the floor', (type, pricePct) => {
    const params = { ...DEFAULT_CREATE_PRICE_ALERT_PARAMS, type, priceFilters: [fixed('0.5'), floor] };
    expect(getCreatePriceAlertBody(params, 'p00001').priceFilters).toEqual({
      custom: { priceType: 'custom', currency: 'eth', price: 0.5 },
      floor: { priceType: 'floor', pricePct },
    });
  });

  test('takes over an alert with all that it holds, and changes it at once', async () => {
    await store.dispatch(choices.updatePriceAlerts());
    const before = now(selectPriceAlertById, 'a0004');
    store.dispatch(choices.updatePriceAlertParamsToEdit('a0004'));
    expect(now(form.selectCreatePriceAlertParams)).toMatchObject({ acceptedCurrency: 'FIAT', scarcity: 'SUPER RARE' });
    store.dispatch(choices.toggleAllEditionsToCreatePriceAlert());
    jest.setSystemTime(Date.now() + 1000);
    await store.dispatch(operations.editPriceAlert({ alertConfigId: 'a0004', playerId: 'p00045' }));
    const after = now(selectPriceAlertById, 'a0004');
    const { lastUpdated, computedPrice: _, ...rest } = withoutAbsent(before!);
    expect(after).toMatchObject({ ...rest, editions: ['jersey_mint', 'serial_1', 'special'] });
    expect(after?.lastUpdated).not.toBe(lastUpdated);
    expect(after?.computedPrice).toBeUndefined(); // it was that of the old form
    expect(told()).toBe('Player price alert updated.');
  });

  test('makes an alert; a refused one is told, and stays in the form', async () => {
    store.dispatch(setScarcity('RARE'));
    store.dispatch(choices.resetCreatePriceAlertParams());
    store.dispatch(setCreatePriceAlertParams({ priceFilters: [floor] }));
    const create = () => store.dispatch(operations.createPriceAlert({ playerId: 'p00001' }));
    api.fault('POST_CREATE_PRICE_ALERT_ENDPOINT', '500');
    await create();
    expect(told()).toBe('Save failed');
    expect(now(selectPlayerHasPriceAlerts, 'p00001')).toBeUndefined();
    await create();
    expect(told()).toBe('Player price alert created.');
    expect(now(selectPlayerHasPriceAlerts, 'p00001')).toBe(true);
    await store.dispatch(operations.getAllPriceAlerts({}));
    expect(now(selectPriceAlertsForPlayer, 'p00001')).toMatchObject([
      { scarcity: 'RARE', priceFilters: { floor: {} } },
    ]);
  });
});

test('the alerts of a player stand by when they fired, those that never did last', async () => {
  await store.dispatch(choices.updatePriceAlerts());
  expect(now(selectPriceAlertsForPlayer, 'p00005').map(({ alertConfigId }) => alertConfigId)).toEqual([
    'a0001',
    'a0002',
  ]);
});

test('an alert that was deleted does not come back with an answer from before', async () => {
  const ask = () => store.dispatch(priceAlertsApi.endpoints.getPlayerPriceAlerts.initiate({ playerId: 'p00005' }));
  const shown = () => now(selectPriceAlertsForPlayer, 'p00005').map(({ alertConfigId }) => alertConfigId);
  await ask();
  expect(shown()).toEqual(['a0001', 'a0002']);
  store.dispatch(priceAlertsApi.util.resetApiState());

  api.delay('GET_PRICE_ALERTS_ENDPOINT', 300);
  const late = ask();
  while (api.requests('GET_PRICE_ALERTS_ENDPOINT').length < 2) await new Promise(setImmediate);
  await store.dispatch(operations.deletePriceAlert({ alertConfigId: 'a0001', playerId: 'p00005' }));
  await late;
  while (api.requests('GET_PRICE_ALERTS_ENDPOINT').length < 3) await new Promise(setImmediate);
  await Promise.all(store.dispatch(priceAlertsApi.util.getRunningQueriesThunk()));
  expect(shown()).toEqual(['a0002']);
});

test('a player is searched for when the typing stops, whatever is typed', async () => {
  const type = (text: string) => {
    store.dispatch(setSearchPlayerForPriceAlertInput(text));
    store.dispatch(operations.debouncedGetSearchPlayerToCreatePriceAlert());
  };
  const asked = () => api.requests('GET_AUTOCOMPLETE_SEARCH_ENDPOINT');
  for (const text of ['o', "o'", "o'd&type=team"]) type(text);
  while (!asked().length) await new Promise(setImmediate);
  expect(asked()[0]?.path).toContain('d%26type%3Dteam&type=player&sport=vl_football');
  type('drannick');
  while (!now(form.selectSearchPlayerForPriceAlertResults)?.length) await new Promise(setImmediate);
  expect(now(form.selectSearchPlayerForPriceAlertResults)?.[0]).toMatchObject({ item_name: "Callum O'Drannick" });
  expect(asked()).toHaveLength(2);

  // Nobody found by an older text says nothing of what is typed by now.
  store.dispatch(setSearchPlayerForPriceAlertInput('zzz'));
  const nobody = store.dispatch(operations.searchPlayerToCreatePriceAlert());
  store.dispatch(cleanSearchPlayerToCreatePriceAlert());
  store.dispatch(setSearchPlayerForPriceAlertInput('drannick'));
  await nobody;
  expect(now(form.selectSearchPlayerForPriceAlertResults)).toBeNull();

  // An answer that comes after the search was closed isn't there when it opens again.
  const late = store.dispatch(operations.searchPlayerToCreatePriceAlert());
  store.dispatch(cleanSearchPlayerToCreatePriceAlert());
  await late;
  expect(now(form.selectSearchPlayerForPriceAlertResults)).toBeNull();
});
