import { Sports } from '@/constants/sports';
import { WatchlistPrivacy } from '@/constants/watchlists';
import type { FootballLineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { changeAnswer } from '@/testing/changeAnswer';
import { NEXT_GAMEWEEK } from '@/testing/gameweeks';
import {
  beginBasketballLineup,
  beginFootballLineup,
  cardsOf,
  DEFAULT_DRAFT,
  openLineupBuilder,
} from '@/testing/lineupBuilder';
import { loseAnswers } from '@/testing/loseAnswers';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { isFootballLineup } from '@/utils/lineupCards';
import type { Endpoint } from '../../server/core/route';
import * as drafts from './lineupBuilder/draftOperations';
import {
  selectAllFootballDrafts,
  selectAllLineupBuilderDrafts,
  selectFootballDraftById,
} from './lineupBuilder/draftSelectors';
import { draftsApi, exportLineups } from './lineupBuilder/exportLineups';
import { setDraftSelectedId } from './lineupBuilder/lineupBuilderSlice';
import {
  DRAFT_GONE,
  deleteFootballLineup,
  deleteLineup,
  leaveLineup,
  saveFootballLineup,
  saveLineup,
} from './lineupBuilder/lineupOperations';
import {
  selectLineupsForDraft,
  selectSelectedAmericanLineup,
  selectUnsavedLineup,
} from './lineupBuilder/selectedLineup';
import { selectHasExportFailed, selectLastExportedBatch } from './lineupBuilder/selectors';
import { deleteCurrentFilter, fetchPresets, setAuctionsFiltersFromPreset } from './market/presets';
import { selectFiltersPresets } from './market/selectors';
import { getAllPriceAlerts, setPriceAlertsFilters } from './priceAlerts/list';
import * as alerts from './priceAlerts/operations';
import { getManagersWatchlists } from './results/managersOperations';
import { createManagersWatchList } from './results/managersWatchlistChanges';
import { startManagersWatchlist } from './results/managersWatchlistEditorSlice';
import { userLoggedOut } from './user/operations';
import { setUser } from './user/userSlice';
import { setSnackbar } from './utils/utilsSlice';
import { getWatchlists } from './watchlists/listOperations';
import { createWatchlist, deleteWatchlist, editWatchlist, enableWatchlist } from './watchlists/operations';
import { setEditWatchlistName, setNewWatchlistName } from './watchlists/scoutWatchlistsSlice';

const api = testApi();
let store: Awaited<ReturnType<typeof openLineupBuilder>>;
const told = () => store.getState().utils.snackbarMessage;
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = await openLineupBuilder();
  store.dispatch(setUser({ isConnected: true }));
});
afterEach(() => jest.restoreAllMocks());

const watchlists = async () => {
  await store.dispatch(getWatchlists());
  await store.dispatch(getManagersWatchlists());
  return Object.values(store.getState().watchlists.entities).map(({ name, enabled }) => `${name} ${enabled}`);
};
const draftNames = async () => {
  await store.dispatch(drafts.fetchFootballLiteDrafts());
  return selectAllFootballDrafts(store.getState()).map(({ draft_name }) => draft_name);
};
const alertIds = async () => {
  await store.dispatch(getAllPriceAlerts({}));
  return store.getState().priceAlertsList.rows;
};
const lineups = async () => {
  await store.dispatch(drafts.fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT }));
  return Object.values(store.getState().lineups.entities).filter(isFootballLineup);
};

/** Long waits of the device pass in no time, those of the server don't. */
const hurry = () => {
  const { setTimeout: wait } = globalThis;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void, ms = 0) =>
    wait(() => {
      if (ms > 1000) jest.setSystemTime(Date.now() + ms);
      run();
    }, ms / 100)) as typeof setTimeout);
};

/** What is made, how, and all of its kind that the server then has. */
const MADE: [string, Endpoint, path: string, make: () => Promise<unknown>, all: () => Promise<unknown[]>][] = [
  [
    'a watchlist',
    'POST_CREATE_WATCHLIST_ENDPOINT',
    'watchlists/new',
    () => {
      store.dispatch(setNewWatchlistName('Empty for now')); // as another one is called
      return store.dispatch(createWatchlist());
    },
    watchlists,
  ],
  [
    'a watchlist of managers',
    'CREATE_MANAGERS_WATCH_LIST',
    'watchlists/new',
    () => {
      store.dispatch(startManagersWatchlist({ name: 'Nobody yet', privacy: WatchlistPrivacy.Public }));
      return store.dispatch(createManagersWatchList());
    },
    watchlists,
  ],
  [
    'a price alert',
    'POST_CREATE_PRICE_ALERT_ENDPOINT',
    'user/priceAlerts',
    () => store.dispatch(alerts.createPriceAlert({ playerId: 'p00001' })),
    alertIds,
  ],
  [
    'a draft',
    'POST_CREATE_DRAFT',
    'drafts/new',
    () => store.dispatch(drafts.createDraft({ draftName: 'Plan B' })),
    draftNames,
  ],
  [
    'a copy of a draft',
    'POST_DUPLICATE_DRAFT',
    '/duplicate',
    () => store.dispatch(drafts.duplicateDraft({ draft: selectFootballDraftById(store.getState(), DEFAULT_DRAFT)! })),
    draftNames,
  ],
];
describe.each(MADE)('%s', (_, endpoint, path, make, all) => {
  let count = 0;
  beforeEach(async () => void (count = (await all()).length));

  test('is made once where its answer is lost', async () => {
    loseAnswers(path);
    await make();
    expect(told()).not.toBe('Save failed');
    expect(await all()).toHaveLength(count + 1);
  });

  test('is found at the next press where no answer came at all', async () => {
    loseAnswers('', 3); // its own, and both that would tell of it
    await make();
    expect(told()).toBe('Save failed');
    store.dispatch(setSnackbar({ message: '', forceDark: false }));
    await make();
    expect(told()).not.toBe('Save failed');
    expect(await all()).toHaveLength(count + 1);
  });

  test('is found where the server takes longer than the app waits', async () => {
    hurry();
    api.delay(endpoint, /draft/i.test(endpoint) ? 350 : 170);
    await make();
    expect(told()).not.toBe('Save failed');
    expect(await all()).toHaveLength(count + 1);
  });

  test('is sent again where nothing has reached the server', async () => {
    api.fault(endpoint, 'brokenLine');
    await make();
    expect(told()).not.toBe('Save failed');
    expect(await all()).toHaveLength(count + 1);
  });
});

test('a basketball draft whose answer is lost is made once', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const names = () => selectAllLineupBuilderDrafts(store.getState()).map(({ draft_name }) => draft_name);
  const before = names();
  loseAnswers('drafts/new');
  await store.dispatch(drafts.createDraft({ draftName: 'Plan B' }));
  await store.dispatch(drafts.fetchDrafts());
  expect(names()).toEqual([...before, 'Plan B']);
});

test('a draft that was found late is no longer taken for the next copy, which the manager wants besides', async () => {
  const copy = () =>
    store.dispatch(drafts.duplicateDraft({ draft: selectFootballDraftById(store.getState(), DEFAULT_DRAFT)! }));
  const count = (await draftNames()).length;
  loseAnswers('', 3);
  await copy();
  expect(await draftNames()).toHaveLength(count + 1); // as he sees
  await copy();
  expect(await draftNames()).toHaveLength(count + 2);
});

test('a new football lineup whose answer is lost is made once, also where there is room for several', async () => {
  const count = (await lineups()).length;
  const { lineup, pick } = beginFootballLineup(store, 'Global All Star Limited');
  await pick();
  loseAnswers('/lineups/');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
  expect(await lineups()).toHaveLength(count + 1);
});

test('a new football lineup whose answer is lost is not sent again because an answer says nothing of the others', async () => {
  const { lineup, pick } = beginFootballLineup(store, 'Global All Star Limited');
  await pick();
  changeAnswer('groupBy=league', (record) => delete record.leagues);
  loseAnswers('/lineups/');
  const save = () => store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect((await save()).payload).toBe('errors.saveFailed');
  await save();
  expect(lineup().saved).toBe(true);
  expect(api.requests('POST_CREATE_LINEUP').filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a football lineup whose answer is lost is saved, and later takes what was changed since', async () => {
  const count = (await lineups()).length;
  const { lineup, pick } = beginFootballLineup(store, 'Global All Star Limited');
  await pick();
  loseAnswers('/lineups/', 3); // its own, and both that would tell of it
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(false);
  await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(selectUnsavedLineup(store.getState())).toBe(lineup());
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  const saved = async () => cardsOf((await lineups()).find(({ id }) => id === lineup().id)!).filter(Boolean);
  expect(await saved()).toHaveLength(2);
  await pick();
  loseAnswers('/lineups/id');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
  expect(await saved()).toHaveLength(3);
  expect(await lineups()).toHaveLength(count + 1);
});

test.each([
  ['left', 1],
  ['deleted', 0],
])('a football lineup whose answer is lost and that is %s is there as often as the server says', async (end, more) => {
  const count = (await lineups()).length;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  loseAnswers('/lineups/', 3);
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  if (end === 'left') store.dispatch(leaveLineup());
  else await store.dispatch(deleteFootballLineup({ lineup: lineup() }));
  await until(() => Object.keys(store.getState().lineups.entities).length === count + more);
  expect(await lineups()).toHaveLength(count + more);
});

test('a football lineup that a slow line has swallowed is sent again, and nothing is told', async () => {
  const count = (await lineups()).length;
  const { lineup, pick } = beginFootballLineup(store, 'Global All Star Limited');
  await pick();
  hurry();
  api.fault('POST_CREATE_LINEUP', 'noAnswer');
  const end = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(end.meta.requestStatus).toBe('fulfilled');
  expect(await lineups()).toHaveLength(count + 1);
});

test('the same cards are saved in two lineups of a competition, also where the second request is lost', async () => {
  const [other] = (await lineups()).filter(
    ({ competitionFullName }) => competitionFullName === 'Global All Star Limited',
  );
  await store.dispatch(deleteFootballLineup({ lineup: other! })); // there is room for one more
  await store.dispatch(drafts.fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  const count = (await lineups()).length;
  const first = beginFootballLineup(store, 'Global All Star Limited');
  await first.pick();
  const lineup = first.lineup();
  const second = beginFootballLineup(store, 'Global All Star Limited').lineup();
  const ask = globalThis.fetch;
  let asked = 0;
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const isNew = typeof url === 'string' && url.endsWith('/lineups/new') && ++asked;
    if (isNew === 2) throw new TypeError('fetch failed');
    const answer = await ask(url, request);
    if (isNew === 1) await new Promise((done) => setTimeout(done, 200)); // the other one looks before it comes
    return answer;
  });
  await Promise.all(
    [lineup, { ...second, cards: lineup.cards }].map((one) => store.dispatch(saveFootballLineup({ lineup: one }))),
  );
  spy.mockRestore();
  expect(await lineups()).toHaveLength(count + 2);
});

test('a first save without an answer, whose draft another phone has deleted since, is told as such', async () => {
  const planB = selectAllFootballDrafts(store.getState()).find(({ draft_name }) => draft_name === 'Plan B')!;
  await store.dispatch(drafts.fetchAllLineupsForDraft({ draftUniqueId: planB.id }));
  store.dispatch(setDraftSelectedId(planB.id));
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  loseAnswers('/lineups/', 3);
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  await fetch(`${api.url}decision-api/decision/lub/drafts/id/${planB.draft_id}`, { method: 'DELETE' });
  const end = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(end.payload).toBe(DRAFT_GONE);
});

test.each([
  ['a new lineup that gets no answer', false],
  ['a lineup that another phone has deleted', true],
])('%s is not made in the account of the next manager', async (_, isSaved) => {
  const [old] = await lineups();
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  if (isSaved)
    await fetch(`${api.url}apiv2/decision/lub/drafts/id/default/lineups/id/${old!.id}`, { method: 'DELETE' });
  else api.fault('POST_CREATE_LINEUP', 'brokenLine');
  api.delay('POST_CREATE_LINEUP', 50);
  const saving = store.dispatch(saveFootballLineup({ lineup: isSaved ? old! : lineup() }));
  const sent = () => api.requests('POST_CREATE_LINEUP').filter(({ method }) => method !== 'GET');
  await until(() => sent().length > 0);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await saving;
  expect(sent()).toHaveLength(1);
});

test('a change of a lineup that the server makes later than the app waits is not told as failed', async () => {
  const [lineup] = await lineups();
  hurry();
  api.delay('POST_CREATE_LINEUP', 350);
  const changed = { ...lineup!, cards: lineup!.cards.slice(1) };
  const end = await store.dispatch(saveFootballLineup({ lineup: changed }));
  expect(end.meta.requestStatus).toBe('fulfilled');
  expect(cardsOf((await lineups())[0]!).filter(Boolean)).toEqual(cardsOf(changed));
});

test('a lineup that another phone has deleted is made anew', async () => {
  const { dispatch } = store;
  const others = await lineups();
  const lineup = others.pop();
  await fetch(`${api.url}apiv2/decision/lub/drafts/id/default/lineups/id/${lineup!.id}`, { method: 'DELETE' });
  await dispatch(saveFootballLineup({ lineup: lineup! }));
  const made = (await lineups()).find(({ competitionId }) => competitionId === lineup!.competitionId)!;
  expect(cardsOf(made)).toEqual(cardsOf(lineup!));
  // The screen may still know it by its old id.
  await dispatch(deleteFootballLineup({ lineup: lineup! }));
  expect((await lineups()).map(({ id }) => id)).toEqual(others.map(({ id }) => id));
});

test('a draft without leagues, which come as null, is no failure, and a lost lineup is sent there again', async () => {
  const { dispatch } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const empty = () => changeAnswer('groupBy=league', (record) => (record.leagues = null));
  empty();
  const end = await dispatch(drafts.fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT }));
  expect(end.meta.requestStatus).toBe('fulfilled');
  api.fault('POST_CREATE_LINEUP', 'brokenLine');
  empty();
  await dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
});

test.each([
  ['is refused', 0],
  ['never arrives', 2],
])('where another phone has filled the place, a new lineup that %s touches nothing there', async (_, times) => {
  const { dispatch } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const [{ cards }] = (await lineups()) as [FootballLineupBuilderLineupRecord];
  const body = { divisionId: lineup().competitionId, cards: cardsOf({ cards }) };
  const path = `${api.url}decision-api/decision/lub/drafts/id/default/lineups/new`;
  await fetch(path, { method: 'POST', body: JSON.stringify(body) });
  if (times) api.fault('POST_CREATE_LINEUP', 'brokenLine', { times });
  const end = await dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(end.meta.requestStatus).toBe('rejected');
  await dispatch(deleteFootballLineup({ lineup: lineup() }));
  const there = (await lineups()).find(({ competitionId }) => competitionId === body.divisionId)!;
  expect(cardsOf(there)).toEqual(body.cards);
});

test('a new basketball lineup doesn’t take the place of one that another phone has saved since', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[0]!;
  const lineup = await beginBasketballLineup(store, id);
  const save = async () => (await dispatch(saveLineup({ lineup }))).meta.requestStatus;
  const there = async () => {
    await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
    const held = getState().lineups.entities[lineup.id];
    return held && cardsOf(held).filter(Boolean);
  };
  const [card] = cardsOf(Object.values(getState().lineups.entities)[0]!);
  const division = getDivisionShortName(lineup.competition.competition_id);
  const body = { division, draftId, gwNumber: 121, lineup: [{ card: { TokenId: card } }] };
  const send = (content: object) =>
    fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body: JSON.stringify(content) });

  await send(body);
  expect([await save(), await save()]).toEqual(['rejected', 'rejected']);
  expect(await there()).toEqual([card]);
  await send({ ...body, lineup: [] });
  const ask = globalThis.fetch;
  globalThis.fetch = async (...asked) => {
    if (typeof asked[0] !== 'string' || !asked[0].includes('createNBALineup')) return ask(...asked);
    globalThis.fetch = ask;
    await send(body); // while this one is lost
    throw new TypeError('fetch failed');
  };
  expect(await save()).toBe('rejected');
  expect(await there()).toEqual([card]);

  // Nor where one from here has stood before.
  await send({ ...body, lineup: [] });
  expect(await save()).toBe('fulfilled');
  await send({ ...body, lineup: [] });
  expect(await there()).toBeUndefined();
  const next = await beginBasketballLineup(store, id);
  expect(next.id).toBe(lineup.id);
  await send(body);
  expect((await dispatch(saveLineup({ lineup: next }))).meta.requestStatus).toBe('rejected');
  expect(await there()).toEqual([card]);
});

test('nor does one that was begun where another was deleted during its save', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[0]!;
  const lineup = await beginBasketballLineup(store, id);
  const changes = [dispatch(saveLineup({ lineup })), dispatch(deleteLineup({ lineup }))];
  expect((await beginBasketballLineup(store, id)).id).toBe(lineup.id);
  await Promise.all(changes);
  const division = getDivisionShortName(lineup.competition.competition_id);
  const others = Object.values(getState().lineups.entities)[0]!.cards.slice(0, 2);
  const body = JSON.stringify({ division, draftId, gwNumber: 121, lineup: others });
  await fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body });
  const next = selectSelectedAmericanLineup(getState())!;
  expect((await dispatch(saveLineup({ lineup: next }))).meta.requestStatus).toBe('rejected');
  await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
  expect(cardsOf(getState().lineups.entities[lineup.id]!).filter(Boolean)).toEqual(cardsOf({ cards: others }));
});

test('a basketball lineup that another phone has changed is shown before it can be deleted', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[1]!;
  const shown = () => selectLineupsForDraft(getState(), id);
  const [lineup] = shown();
  const division = getDivisionShortName(lineup!.competition.competition_id);
  const cards = lineup!.cards.slice(1);
  const body = JSON.stringify({ division, draftId, gwNumber: 121, lineup: cards });
  await fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body });
  const remove = async () => {
    await dispatch(deleteLineup({ lineup: shown()[0]! }));
    await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
  };
  await remove();
  expect(told()).toBe('There was an error, please try again');
  expect(cardsOf(shown()[0]!).filter(Boolean)).toEqual(cardsOf({ cards }));
  await remove();
  expect(shown()).toEqual([]);
});

test('a new basketball lineup that was saved without an answer later takes what was changed since', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const lineup = await beginBasketballLineup(store, selectAllLineupBuilderDrafts(store.getState())[0]!.id);
  const save = async (cards = lineup.cards) =>
    (await store.dispatch(saveLineup({ lineup: { ...lineup, cards } }))).meta.requestStatus;
  loseAnswers('', 8); // of both tries, and all that would tell of them
  expect(await save()).toBe('rejected');
  expect(await save([...lineup.cards, lineup.cards[0]!])).toBe('fulfilled');
});

test('a new basketball lineup is not made in the account of the next manager', async () => {
  store = await openLineupBuilder(Sports.VexaloBasketball);
  const lineup = await beginBasketballLineup(store, selectAllLineupBuilderDrafts(store.getState())[0]!.id);
  api.delay('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 50);
  const looks = () => api.requests('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS').length;
  const before = looks();
  const saving = store.dispatch(saveLineup({ lineup }));
  await until(() => looks() > before);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await saving;
  expect(api.requests('POST_CREATE_BASKETBALL_LINEUP')).toEqual([]);
});

const DELETED_ELSEWHERE: [string, path: string, change: () => Promise<unknown>, ids: () => unknown[]][] = [
  [
    'a watchlist',
    'apiv2/watchlists/id/w0001',
    () => {
      store.dispatch(setEditWatchlistName('Weekend'));
      return store.dispatch(editWatchlist('w0001'));
    },
    () => store.getState().scoutWatchlists.ownedWatchlistsIds,
  ],
  [
    'a price alert',
    'apiv2/user/priceAlerts/a0001',
    () => store.dispatch(alerts.editPriceAlert({ alertConfigId: 'a0001', playerId: 'p00001' })),
    () => store.getState().priceAlertsList.rows,
  ],
  [
    'a draft',
    'decision-api/decision/lub/drafts/id/d0001',
    () => {
      const { id } = selectAllFootballDrafts(store.getState()).find(({ draft_id }) => draft_id === 'd0001')!;
      return store.dispatch(drafts.editDraft({ draftName: 'Weekend', draftUniqueId: id }));
    },
    () => selectAllFootballDrafts(store.getState()),
  ],
];
test.each(DELETED_ELSEWHERE)(
  '%s that another phone has deleted is told as such, and goes',
  async (_, path, edit, ids) => {
    await watchlists();
    await alertIds();
    const count = ids().length;
    await fetch(api.url + path, { method: 'DELETE' });
    await edit();
    expect(told()).toBe('It has been deleted in the meantime');
    await until(() => ids().length === count - 1);
  },
);

const NEXT = { draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };
const press = () => store.dispatch(exportLineups({ force: true }));
const askForExports = () =>
  store.dispatch(draftsApi.endpoints.getCanExportLineups.initiate(NEXT, { forceRefetch: true }));
test.each([
  ['at once', undefined],
  ['at the next press, where nothing could be asked', press],
  ['once the app hears of it, where nothing could be asked', askForExports],
])('an export whose answer is lost is followed %s', async (_, goOn) => {
  const hasFailed = () => selectHasExportFailed(store.getState());
  await askForExports();
  loseAnswers('/export');
  if (goOn) api.fault('GET_CAN_EXPORT_LINEUPS_ENDPOINT', 'brokenLine', { times: 2 });
  await press();
  expect(hasFailed()).toBe(!!goOn);
  await goOn?.();
  expect(hasFailed()).toBe(false);
  expect(selectLastExportedBatch(store.getState())).toMatchObject({ draft: 'default', id: 'e0001' });
});

test.each([
  ['the same draft is followed', 'default', { force: true }, false],
  ['another draft is told', 'd0001', {}, true],
])('an export by another phone of %s', async (_, draftId, body, hasFailed) => {
  const path = `${api.url}decision-api/decision/lub/drafts/id/${draftId}/export`;
  await fetch(path, { method: 'POST', body: JSON.stringify({ ...body, gwNumber: NEXT.gameweekNumber }) });
  await press();
  expect(selectHasExportFailed(store.getState())).toBe(hasFailed);
});

test('what is deleted is gone, also where the answer is lost', async () => {
  const { dispatch, getState } = store;
  const [count, alert] = [(await watchlists()).length, (await alertIds())[0]!];
  const [lineup] = await lineups();
  const planB = selectAllFootballDrafts(getState()).find(({ draft_name }) => draft_name === 'Plan B')!;
  await dispatch(fetchPresets());
  dispatch(setAuctionsFiltersFromPreset('Cheap keepers'));

  for (const [path, remove] of [
    ['watchlists/id', () => dispatch(deleteWatchlist('w0001'))],
    ['user/priceAlerts', () => dispatch(alerts.deletePriceAlert({ alertConfigId: alert, playerId: '' }))],
    ['/lineups/id', () => dispatch(deleteFootballLineup({ lineup: lineup! }))],
    ['drafts/id', () => dispatch(drafts.deleteDraft({ draftUniqueId: planB.id }))],
    ['removeFilter', () => dispatch(deleteCurrentFilter(true))],
  ] as const) {
    loseAnswers(path);
    await remove();
    expect([path, told()]).toEqual([path, '']);
  }
  expect(getState().watchlists.ids).toHaveLength(count - 1);
  expect(getState().priceAlerts.entities[alert]).toBeUndefined();
  expect(getState().lineups.entities[lineup!.id]).toBeUndefined();
  expect(getState().footballDrafts.entities[planB.id]).toBeUndefined();
  expect(selectFiltersPresets(getState()).map(({ name }) => name)).toEqual(['Young and rare']);
});

test('all price alerts are deleted once: a second time would leave nothing to bring back', async () => {
  loseAnswers('priceAlerts/all');
  await store.dispatch(alerts.deleteAllPriceAlerts());
  expect(told()).toBe('Price alerts will be deleted');
  expect(store.getState().utils.undoDeleteAllPriceAlertsRequestId).toBe('');
  expect(await alertIds()).toEqual([]);
});

test('a lost request to delete all price alerts is sent again, also when none of them is on football', async () => {
  await store.dispatch(alerts.deleteAllPriceAlerts());
  await store.dispatch(alerts.createPriceAlert({ playerId: 'p02043' }));
  api.fault('DELETE_ALL_PRICE_ALERTS_ENDPOINT', 'brokenLine');
  await store.dispatch(alerts.deleteAllPriceAlerts());
  store.dispatch(setPriceAlertsFilters({ sport: Sports.VexaloBasketball }));
  expect(await alertIds()).toEqual([]);
});

test('a watchlist that takes the last free place is enabled', async () => {
  await watchlists();
  loseAnswers('/enable');
  expect(await store.dispatch(enableWatchlist('w0004'))).toBe(true);
  expect(await watchlists()).toContain('Last season’s bargains true');
});
