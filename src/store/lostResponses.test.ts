import { Sports } from '@/constants/sports';
import { WatchlistPrivacy } from '@/constants/watchlists';
import type { FootballLineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { changeResponse } from '@/testing/changeResponse';
import { dropResponses } from '@/testing/dropResponses';
import { NEXT_GAMEWEEK } from '@/testing/gameweeks';
import {
  createBasketballLineup,
  createFootballLineup,
  cardsOf,
  DEFAULT_DRAFT_UNIQUE_ID,
  createLineupBuilderStore,
} from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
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
  DRAFT_DELETED_KEY,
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
import { resetManagersWatchlistEditor } from './results/managersWatchlistEditorSlice';
import { userLoggedOut } from './user/operations';
import { setUser } from './user/userSlice';
import { setSnackbar } from './utils/utilsSlice';
import { getWatchlists } from './watchlists/listOperations';
import { createWatchlist, deleteWatchlist, editWatchlist, enableWatchlist } from './watchlists/operations';
import { setEditWatchlistName, setNewWatchlistName } from './watchlists/scoutWatchlistsSlice';

const api = testApi();
let store: Awaited<ReturnType<typeof createLineupBuilderStore>>;
const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = await createLineupBuilderStore();
  store.dispatch(setUser({ isConnected: true }));
});
afterEach(() => jest.restoreAllMocks());

const fetchWatchlistSummaries = async () => {
  await store.dispatch(getWatchlists());
  await store.dispatch(getManagersWatchlists());
  return Object.values(store.getState().watchlists.entities).map(({ name, enabled }) => `${name} ${enabled}`);
};
const fetchDraftNames = async () => {
  await store.dispatch(drafts.fetchFootballLiteDrafts());
  return selectAllFootballDrafts(store.getState()).map(({ draft_name }) => draft_name);
};
const fetchAlertIds = async () => {
  await store.dispatch(getAllPriceAlerts({}));
  return store.getState().priceAlertsList.rows;
};
const fetchLineups = async () => {
  await store.dispatch(drafts.fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  return Object.values(store.getState().lineups.entities).filter(isFootballLineup);
};

/** Speeds up the app's timers, but not the server's. */
const speedUpTimers = () => {
  const { setTimeout: realSetTimeout } = globalThis;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((callback: () => void, ms = 0) =>
    realSetTimeout(() => {
      if (ms > 1000) jest.setSystemTime(Date.now() + ms);
      callback();
    }, ms / 100)) as typeof setTimeout);
};

/**
 * Title, endpoint, request path, function that creates the record, and function that fetches all records of its kind.
 */
const CREATION_CASES: [string, Endpoint, path: string, make: () => Promise<unknown>, all: () => Promise<unknown[]>][] =
  [
    [
      'a watchlist',
      'POST_CREATE_WATCHLIST_ENDPOINT',
      'watchlists/new',
      () => {
        store.dispatch(setNewWatchlistName('Empty for now')); // another watchlist already has this name
        return store.dispatch(createWatchlist());
      },
      fetchWatchlistSummaries,
    ],
    [
      'a watchlist of managers',
      'CREATE_MANAGERS_WATCH_LIST',
      'watchlists/new',
      () => {
        store.dispatch(resetManagersWatchlistEditor({ name: 'Nobody yet', privacy: WatchlistPrivacy.Public }));
        return store.dispatch(createManagersWatchList());
      },
      fetchWatchlistSummaries,
    ],
    [
      'a price alert',
      'POST_CREATE_PRICE_ALERT_ENDPOINT',
      'user/priceAlerts',
      () => store.dispatch(alerts.createPriceAlert({ playerId: 'p00001' })),
      fetchAlertIds,
    ],
    [
      'a draft',
      'POST_CREATE_DRAFT',
      'drafts/new',
      () => store.dispatch(drafts.createDraft({ draftName: 'Plan B' })),
      fetchDraftNames,
    ],
    [
      'a copy of a draft',
      'POST_DUPLICATE_DRAFT',
      '/duplicate',
      () =>
        store.dispatch(
          drafts.duplicateDraft({ draft: selectFootballDraftById(store.getState(), DEFAULT_DRAFT_UNIQUE_ID)! }),
        ),
      fetchDraftNames,
    ],
  ];
describe.each(CREATION_CASES)('%s', (_, endpoint, path, create, fetchAll) => {
  let count = 0;
  beforeEach(async () => void (count = (await fetchAll()).length));

  test('is created only once if the response is lost', async () => {
    dropResponses(path);
    await create();
    expect(getSnackbarMessage()).not.toBe('Save failed');
    expect(await fetchAll()).toHaveLength(count + 1);
  });

  test('is found on the next attempt if all responses are lost', async () => {
    dropResponses('', 3); // drops the responses to the request and to the two checks for the new record
    await create();
    expect(getSnackbarMessage()).toBe('Save failed');
    store.dispatch(setSnackbar({ message: '', forceDark: false }));
    await create();
    expect(getSnackbarMessage()).not.toBe('Save failed');
    expect(await fetchAll()).toHaveLength(count + 1);
  });

  test('is found if the server takes longer than the timeout', async () => {
    speedUpTimers();
    api.delay(endpoint, /draft/i.test(endpoint) ? 350 : 170);
    await create();
    expect(getSnackbarMessage()).not.toBe('Save failed');
    expect(await fetchAll()).toHaveLength(count + 1);
  });

  test('is sent again if the request never reaches the server', async () => {
    api.fault(endpoint, 'connectionLost');
    await create();
    expect(getSnackbarMessage()).not.toBe('Save failed');
    expect(await fetchAll()).toHaveLength(count + 1);
  });
});

test('creates a basketball draft only once if the response is lost', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const getDraftNames = () => selectAllLineupBuilderDrafts(store.getState()).map(({ draft_name }) => draft_name);
  const previous = getDraftNames();
  dropResponses('drafts/new');
  await store.dispatch(drafts.createDraft({ draftName: 'Plan B' }));
  await store.dispatch(drafts.fetchDrafts());
  expect(getDraftNames()).toEqual([...previous, 'Plan B']);
});

test('creates a second copy of a draft after a refresh has shown the first one, whose response was lost', async () => {
  const copyDraft = () =>
    store.dispatch(
      drafts.duplicateDraft({ draft: selectFootballDraftById(store.getState(), DEFAULT_DRAFT_UNIQUE_ID)! }),
    );
  const count = (await fetchDraftNames()).length;
  dropResponses('', 3);
  await copyDraft();
  expect(await fetchDraftNames()).toHaveLength(count + 1); // the user has now seen the first copy
  await copyDraft();
  expect(await fetchDraftNames()).toHaveLength(count + 2);
});

test('creates a football lineup only once if the response is lost, even if the competition allows several', async () => {
  const count = (await fetchLineups()).length;
  const { lineup, pick } = createFootballLineup(store, 'Global All Star Limited');
  await pick();
  dropResponses('/lineups/');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
  expect(await fetchLineups()).toHaveLength(count + 1);
});

test('does not send a new football lineup twice if the check for it gets a response without lineups', async () => {
  const { lineup, pick } = createFootballLineup(store, 'Global All Star Limited');
  await pick();
  changeResponse('groupBy=league', (response) => delete response.leagues);
  dropResponses('/lineups/');
  const save = () => store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect((await save()).payload).toBe('errors.saveFailed');
  await save();
  expect(lineup().saved).toBe(true);
  expect(api.requests('POST_CREATE_LINEUP').filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('saves later changes to a football lineup whose first response was lost', async () => {
  const count = (await fetchLineups()).length;
  const { lineup, pick } = createFootballLineup(store, 'Global All Star Limited');
  await pick();
  dropResponses('/lineups/', 3); // drops the responses to the save and to the two checks for the new lineup
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(false);
  await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(selectUnsavedLineup(store.getState())).toBe(lineup());
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  const fetchSavedCards = async () =>
    cardsOf((await fetchLineups()).find(({ id }) => id === lineup().id)!).filter(Boolean);
  expect(await fetchSavedCards()).toHaveLength(2);
  await pick();
  dropResponses('/lineups/id');
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
  expect(await fetchSavedCards()).toHaveLength(3);
  expect(await fetchLineups()).toHaveLength(count + 1);
});

test.each([
  ['closed', 1],
  ['deleted', 0],
  ['saved again, refused and deleted', 0],
])('shows the lineups from the server after a lineup whose save got no response is %s', async (outcome, addedCount) => {
  const count = (await fetchLineups()).length;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  dropResponses('/lineups/', 3);
  const save = () => store.dispatch(saveFootballLineup({ lineup: lineup() }));
  await save();
  if (outcome.includes('refused')) {
    api.fault('POST_CREATE_LINEUP', '500');
    await save();
  }
  if (outcome === 'closed') store.dispatch(leaveLineup());
  else await store.dispatch(deleteFootballLineup({ lineup: lineup() }));
  await waitUntil(() => Object.keys(store.getState().lineups.entities).length === count + addedCount);
  expect(await fetchLineups()).toHaveLength(count + addedCount);
  expect(selectUnsavedLineup(store.getState())).toBeUndefined();
});

test('resends a football lineup if the request times out, without showing an error', async () => {
  const count = (await fetchLineups()).length;
  const { lineup, pick } = createFootballLineup(store, 'Global All Star Limited');
  await pick();
  speedUpTimers();
  api.fault('POST_CREATE_LINEUP', 'noResponse');
  const outcome = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(outcome.meta.requestStatus).toBe('fulfilled');
  expect(await fetchLineups()).toHaveLength(count + 1);
});

test('saves two lineups with the same cards in a competition even if the second request is lost', async () => {
  const [existingLineup] = (await fetchLineups()).filter(
    ({ competitionFullName }) => competitionFullName === 'Global All Star Limited',
  );
  await store.dispatch(deleteFootballLineup({ lineup: existingLineup! })); // makes room for another lineup
  await store.dispatch(drafts.fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  const count = (await fetchLineups()).length;
  const first = createFootballLineup(store, 'Global All Star Limited');
  await first.pick();
  const lineup = first.lineup();
  const secondLineup = createFootballLineup(store, 'Global All Star Limited').lineup();
  const realFetch = globalThis.fetch;
  let call = 0;
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const saveNumber = typeof url === 'string' && url.endsWith('/lineups/new') && ++call;
    if (saveNumber === 2) throw new TypeError('fetch failed');
    const response = await realFetch(url, request);
    // Delays the first response until the second save has checked for its own lineup.
    if (saveNumber === 1) await new Promise((done) => setTimeout(done, 200));
    return response;
  });
  await Promise.all(
    [lineup, { ...secondLineup, cards: lineup.cards }].map((unsavedLineup) =>
      store.dispatch(saveFootballLineup({ lineup: unsavedLineup })),
    ),
  );
  spy.mockRestore();
  expect(await fetchLineups()).toHaveLength(count + 2);
});

test('reports that another device has deleted the draft if the first save got no response', async () => {
  const planB = selectAllFootballDrafts(store.getState()).find(({ draft_name }) => draft_name === 'Plan B')!;
  await store.dispatch(drafts.fetchAllLineupsForDraft({ draftUniqueId: planB.id }));
  store.dispatch(setDraftSelectedId(planB.id));
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  dropResponses('/lineups/', 3);
  await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  await fetch(`${api.url}decision-api/decision/lub/drafts/id/${planB.draft_id}`, { method: 'DELETE' });
  const outcome = await store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(outcome.payload).toBe(DRAFT_DELETED_KEY);
});

test.each([
  ['a new lineup that gets no response', false],
  ['a lineup that another device has deleted', true],
])('does not create %s after the user has signed out', async (_, isSaved) => {
  const [existingLineup] = await fetchLineups();
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  if (isSaved)
    await fetch(`${api.url}apiv2/decision/lub/drafts/id/default/lineups/id/${existingLineup!.id}`, {
      method: 'DELETE',
    });
  else api.fault('POST_CREATE_LINEUP', 'connectionLost');
  api.delay('POST_CREATE_LINEUP', 50);
  const pendingSave = store.dispatch(saveFootballLineup({ lineup: isSaved ? existingLineup! : lineup() }));
  const getSentRequests = () => api.requests('POST_CREATE_LINEUP').filter(({ method }) => method !== 'GET');
  await waitUntil(() => getSentRequests().length > 0);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await pendingSave;
  expect(getSentRequests()).toHaveLength(1);
});

test('reports no error if the server saves changes to a lineup after the timeout', async () => {
  const [lineup] = await fetchLineups();
  speedUpTimers();
  api.delay('POST_CREATE_LINEUP', 350);
  const changedLineup = { ...lineup!, cards: lineup!.cards.slice(1) };
  const outcome = await store.dispatch(saveFootballLineup({ lineup: changedLineup }));
  expect(outcome.meta.requestStatus).toBe('fulfilled');
  expect(cardsOf((await fetchLineups())[0]!).filter(Boolean)).toEqual(cardsOf(changedLineup));
});

test('creates a lineup again if another device has deleted it', async () => {
  const { dispatch } = store;
  const others = await fetchLineups();
  const lineup = others.pop();
  await fetch(`${api.url}apiv2/decision/lub/drafts/id/default/lineups/id/${lineup!.id}`, { method: 'DELETE' });
  await dispatch(saveFootballLineup({ lineup: lineup! }));
  const recreatedLineup = (await fetchLineups()).find(({ competitionId }) => competitionId === lineup!.competitionId)!;
  expect(cardsOf(recreatedLineup)).toEqual(cardsOf(lineup!));
  // Deletes the lineup by its old id, which the screen may still use.
  await dispatch(deleteFootballLineup({ lineup: lineup! }));
  expect((await fetchLineups()).map(({ id }) => id)).toEqual(others.map(({ id }) => id));
});

test('accepts null as the leagues of a draft, and resends a lineup whose request was lost', async () => {
  const { dispatch } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const omitLeagues = () => changeResponse('groupBy=league', (response) => (response.leagues = null));
  omitLeagues();
  const outcome = await dispatch(drafts.fetchDraftLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(outcome.meta.requestStatus).toBe('fulfilled');
  api.fault('POST_CREATE_LINEUP', 'connectionLost');
  omitLeagues();
  await dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(lineup().saved).toBe(true);
});

test.each([
  ['is refused', 0],
  ['never arrives', 2],
])('keeps the lineup saved on another device if a new one for the same competition %s', async (_, faultCount) => {
  const { dispatch } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const [{ cards }] = (await fetchLineups()) as [FootballLineupBuilderLineupRecord];
  const body = { divisionId: lineup().competitionId, cards: cardsOf({ cards }) };
  const path = `${api.url}decision-api/decision/lub/drafts/id/default/lineups/new`;
  await fetch(path, { method: 'POST', body: JSON.stringify(body) });
  if (faultCount) api.fault('POST_CREATE_LINEUP', 'connectionLost', { times: faultCount });
  const outcome = await dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(outcome.meta.requestStatus).toBe('rejected');
  await dispatch(deleteFootballLineup({ lineup: lineup() }));
  const stored = (await fetchLineups()).find(({ competitionId }) => competitionId === body.divisionId)!;
  expect(cardsOf(stored)).toEqual(body.cards);
});

test('does not replace a basketball lineup that another device has saved in the meantime', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[0]!;
  const lineup = await createBasketballLineup(store, id);
  const save = async () => (await dispatch(saveLineup({ lineup }))).meta.requestStatus;
  const stored = async () => {
    await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
    const storedLineup = getState().lineups.entities[lineup.id];
    return storedLineup && cardsOf(storedLineup).filter(Boolean);
  };
  const [card] = cardsOf(Object.values(getState().lineups.entities)[0]!);
  const division = getDivisionShortName(lineup.competition.competition_id);
  const body = { division, draftId, gwNumber: 121, lineup: [{ card: { TokenId: card } }] };
  const saveOnOtherDevice = (content: object) =>
    fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body: JSON.stringify(content) });

  await saveOnOtherDevice(body);
  expect([await save(), await save()]).toEqual(['rejected', 'rejected']);
  expect(await stored()).toEqual([card]);
  await saveOnOtherDevice({ ...body, lineup: [] });
  const realFetch = globalThis.fetch;
  globalThis.fetch = async (...call) => {
    if (typeof call[0] !== 'string' || !call[0].includes('createNBALineup')) return realFetch(...call);
    globalThis.fetch = realFetch;
    await saveOnOtherDevice(body); // another device saves its lineup while this request is lost
    throw new TypeError('fetch failed');
  };
  expect(await save()).toBe('rejected');
  expect(await stored()).toEqual([card]);

  // The other device's lineup is also kept if this device previously saved one for the same division.
  await saveOnOtherDevice({ ...body, lineup: [] });
  expect(await save()).toBe('fulfilled');
  await saveOnOtherDevice({ ...body, lineup: [] });
  expect(await stored()).toBeUndefined();
  const newLineup = await createBasketballLineup(store, id);
  expect(newLineup.id).toBe(lineup.id);
  await saveOnOtherDevice(body);
  expect((await dispatch(saveLineup({ lineup: newLineup }))).meta.requestStatus).toBe('rejected');
  expect(await stored()).toEqual([card]);
});

test('keeps the basketball lineup saved on another device if a new one was started while the previous one was being deleted', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[0]!;
  const lineup = await createBasketballLineup(store, id);
  const pendingChanges = [dispatch(saveLineup({ lineup })), dispatch(deleteLineup({ lineup }))];
  expect((await createBasketballLineup(store, id)).id).toBe(lineup.id);
  await Promise.all(pendingChanges);
  const division = getDivisionShortName(lineup.competition.competition_id);
  const others = Object.values(getState().lineups.entities)[0]!.cards.slice(0, 2);
  const body = JSON.stringify({ division, draftId, gwNumber: 121, lineup: others });
  await fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body });
  const newLineup = selectSelectedAmericanLineup(getState())!;
  expect((await dispatch(saveLineup({ lineup: newLineup }))).meta.requestStatus).toBe('rejected');
  await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
  expect(cardsOf(getState().lineups.entities[lineup.id]!).filter(Boolean)).toEqual(cardsOf({ cards: others }));
});

test('shows what another device has changed in a basketball lineup before it can be deleted', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const { dispatch, getState } = store;
  const { id, draft_id: draftId } = selectAllLineupBuilderDrafts(getState())[1]!;
  const getLineups = () => selectLineupsForDraft(getState(), id);
  const [lineup] = getLineups();
  const division = getDivisionShortName(lineup!.competition.competition_id);
  const [, otherLineup] = selectLineupsForDraft(getState(), selectAllLineupBuilderDrafts(getState())[0]!.id);
  const cards = otherLineup!.cards.slice(0, 2);
  const body = JSON.stringify({ division, draftId, gwNumber: 121, lineup: cards });
  await fetch(`${api.url}decision-api/decision/createNBALineup`, { method: 'POST', body });
  const remove = async () => {
    await dispatch(deleteLineup({ lineup: getLineups()[0]! }));
    await dispatch(drafts.fetchDraft({ draftUniqueId: id }));
  };
  await remove();
  expect(getSnackbarMessage()).toBe('There was an error, please try again');
  expect(cardsOf(getLineups()[0]!).filter(Boolean)).toEqual(cardsOf({ cards }));
  await remove();
  expect(getLineups()).toEqual([]);
});

test('saves later changes to a new basketball lineup whose first response was lost', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const lineup = await createBasketballLineup(store, selectAllLineupBuilderDrafts(store.getState())[0]!.id);
  const save = async (cards = lineup.cards) =>
    (await store.dispatch(saveLineup({ lineup: { ...lineup, cards } }))).meta.requestStatus;
  dropResponses('', 8); // drops the responses to both attempts and to all checks for the new lineup
  expect(await save()).toBe('rejected');
  expect(await save([...lineup.cards, lineup.cards[0]!])).toBe('fulfilled');
});

test('does not create a basketball lineup after the user has signed out', async () => {
  store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const lineup = await createBasketballLineup(store, selectAllLineupBuilderDrafts(store.getState())[0]!.id);
  api.delay('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 50);
  const countChecks = () => api.requests('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS').length;
  const previous = countChecks();
  const pendingSave = store.dispatch(saveLineup({ lineup }));
  await waitUntil(() => countChecks() > previous);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await pendingSave;
  expect(api.requests('POST_CREATE_BASKETBALL_LINEUP')).toEqual([]);
});

const REMOTE_DELETION_CASES: [string, path: string, change: () => Promise<unknown>, ids: () => unknown[]][] = [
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
test.each(REMOTE_DELETION_CASES)(
  'removes %s that another device has deleted and shows a message',
  async (_, path, edit, getRecords) => {
    await fetchWatchlistSummaries();
    await fetchAlertIds();
    const count = getRecords().length;
    await fetch(api.url + path, { method: 'DELETE' });
    await edit();
    expect(getSnackbarMessage()).toBe('It has been deleted in the meantime');
    await waitUntil(() => getRecords().length === count - 1);
  },
);

const EXPORT_TARGET = { draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber };
const startExport = () => store.dispatch(exportLineups({ force: true }));
const fetchLastExport = () =>
  store.dispatch(draftsApi.endpoints.getCanExportLineups.initiate(EXPORT_TARGET, { forceRefetch: true }));
test.each([
  ['immediately', undefined],
  ['on the next tap, if the check for it has failed', startExport],
  ['on the next refresh, if the check for it has failed', fetchLastExport],
])('finds an export whose response was lost: %s', async (_, followUp) => {
  const hasFailed = () => selectHasExportFailed(store.getState());
  await fetchLastExport();
  dropResponses('/export');
  if (followUp) api.fault('GET_CAN_EXPORT_LINEUPS_ENDPOINT', 'connectionLost', { times: 2 });
  await startExport();
  expect(hasFailed()).toBe(!!followUp);
  await followUp?.();
  expect(hasFailed()).toBe(false);
  expect(selectLastExportedBatch(store.getState())).toMatchObject({ draft: 'default', id: 'e0001' });
});

test.each([
  ['tracks it if it is for the same draft', 'default', { force: true }, false],
  ['fails if it is for another draft', 'd0001', {}, true],
])('handles an export by another device: %s', async (_, draftId, body, hasFailed) => {
  const path = `${api.url}decision-api/decision/lub/drafts/id/${draftId}/export`;
  await fetch(path, { method: 'POST', body: JSON.stringify({ ...body, gwNumber: EXPORT_TARGET.gameweekNumber }) });
  await startExport();
  expect(selectHasExportFailed(store.getState())).toBe(hasFailed);
});

test('removes deleted watchlists, alerts, lineups, drafts and presets even if the response is lost', async () => {
  const { dispatch, getState } = store;
  const [count, alertId] = [(await fetchWatchlistSummaries()).length, (await fetchAlertIds())[0]!];
  const [lineup] = await fetchLineups();
  const planB = selectAllFootballDrafts(getState()).find(({ draft_name }) => draft_name === 'Plan B')!;
  await dispatch(fetchPresets());
  dispatch(setAuctionsFiltersFromPreset('Cheap keepers'));

  for (const [path, remove] of [
    ['watchlists/id', () => dispatch(deleteWatchlist('w0001'))],
    ['user/priceAlerts', () => dispatch(alerts.deletePriceAlert({ alertConfigId: alertId, playerId: '' }))],
    ['/lineups/id', () => dispatch(deleteFootballLineup({ lineup: lineup! }))],
    ['drafts/id', () => dispatch(drafts.deleteDraft({ draftUniqueId: planB.id }))],
    ['removeFilter', () => dispatch(deleteCurrentFilter(true))],
  ] as const) {
    dropResponses(path);
    await remove();
    expect([path, getSnackbarMessage()]).toEqual([path, '']);
  }
  expect(getState().watchlists.ids).toHaveLength(count - 1);
  expect(getState().priceAlerts.entities[alertId]).toBeUndefined();
  expect(getState().lineups.entities[lineup!.id]).toBeUndefined();
  expect(getState().footballDrafts.entities[planB.id]).toBeUndefined();
  expect(selectFiltersPresets(getState()).map(({ name }) => name)).toEqual(['Young and rare']);
});

test('deletes all price alerts only once because a second request would leave nothing to restore', async () => {
  dropResponses('priceAlerts/all');
  await store.dispatch(alerts.deleteAllPriceAlerts());
  expect(getSnackbarMessage()).toBe('Price alerts will be deleted');
  expect(store.getState().utils.undoDeleteAllPriceAlertsRequestId).toBe('');
  expect(await fetchAlertIds()).toEqual([]);
});

test('resends a lost request to delete all price alerts, even if none of them is for football', async () => {
  await store.dispatch(alerts.deleteAllPriceAlerts());
  await store.dispatch(alerts.createPriceAlert({ playerId: 'p02043' }));
  api.fault('DELETE_ALL_PRICE_ALERTS_ENDPOINT', 'connectionLost');
  await store.dispatch(alerts.deleteAllPriceAlerts());
  store.dispatch(setPriceAlertsFilters({ sport: Sports.VexaloBasketball }));
  expect(await fetchAlertIds()).toEqual([]);
});

test('enables the last watchlist that the limit allows even if the response is lost', async () => {
  await fetchWatchlistSummaries();
  dropResponses('/enable');
  expect(await store.dispatch(enableWatchlist('w0004'))).toBe(true);
  expect(await fetchWatchlistSummaries()).toContain('Last season’s bargains true');
});
