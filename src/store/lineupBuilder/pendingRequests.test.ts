import { GET_LINEUP_BUILDER_DRAFTS_ENDPOINT } from '@/api/endpoints';
import { LineupInvalidReason } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { FootballLineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { openLineupSuggestion } from '@/store/lineupSuggestion/operations';
import { selectLatestLineupFootball, selectLineupSuggestionIsLoading } from '@/store/lineupSuggestion/selectors';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { changeResponse } from '@/testing/changeResponse';
import { buildGameweek } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import {
  createBasketballLineup,
  createFootballLineup,
  GAMEWEEKS_BY_SPORT,
  cardsOf,
  DEFAULT_DRAFT_UNIQUE_ID,
  createLineupBuilderStore,
} from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { getPlayerForPosition, isFootballLineup } from '@/utils/lineupCards';
import {
  changeLineupBuilderGameweekByNumber,
  changeLineupBuilderSport,
  selectGameweekByOffset,
  showGameweekOfSelectedLineup,
} from './actions';
import { selectBasketballPickedCardsIds, selectLineupBuilderBasketballCards } from './americanCandidates';
import { filterPlayers } from './candidateOperations';
import {
  createDraft,
  deleteDraft,
  duplicateDraft,
  editDraft,
  fetchAllLineupsForDraft,
  fetchDraft,
  fetchDraftLineups,
  fetchDrafts,
  fetchFootballLiteDrafts,
  removeAllLineups,
} from './draftOperations';
import {
  selectAreFootballLineupsLoaded,
  selectAllFootballDrafts,
  selectAllLineupBuilderDrafts,
  selectCurrentFootballDraft,
  selectDraftById,
  selectFootballDraftLineupsCount,
  selectLineupBuilderDraftCompetitions,
  selectLineupBuilderDraftsForGameweek,
  selectLineupsGroupedByLeagueForDraft,
  selectHasLineupBuilderFailed,
  selectNumberOfDraftsForGameWeek,
} from './draftSelectors';
import { exportLineups } from './exportLineups';
import { selectSortedCards } from './footballCandidates';
import {
  addPlayersDisplayedBatch,
  draftSelectedByUser,
  gameweekOfLateLineupLeft,
  resetSelectedLineup,
  setDraftSelectedId,
  setIsRefreshing,
  setLineupBuilderSelectedLineup,
} from './lineupBuilderSlice';
import { deleteFootballLineup, deleteLineup, leaveLineup, saveFootballLineup, saveLineup } from './lineupOperations';
import { removeCardFromLineup, setLineupCards } from './lineupsSlice';
import { lineupSummaryApi } from './lineupSummaryApi';
import { emptyLineupCreated } from './operationTypes';
import {
  selectAvailableCompetitionsInDraft,
  selectGameweekOfSelectedLineup,
  selectHasSaveOfOpenLineupFailed,
  selectLineupBuilderFootballLineupById,
  selectLineupBuilderSelectedCompetitionId,
  selectLineupsForDraft,
  selectLineupStrengthByLineupId,
  selectSelectedAmericanLineup,
  selectUnsavedLineup,
} from './selectedLineup';
import {
  selectLastExportedBatch,
  selectLineupBuilderIsLoading,
  selectLineupBuilderIsRefreshing,
  selectLineupBuilderSelectedGameweek,
} from './selectors';
import { selectLineupSummaryCandidates } from './summarySelectors';

// Most of these tests check what happens if the user continues while data is still being saved or loaded.

const api = testApi();
const { VexaloBasketball, VexaloFootball } = Sports;
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

type Store = Awaited<ReturnType<typeof createLineupBuilderStore>>;
const findFullLineup = ({ getState }: Store) =>
  Object.values(getState().lineups.entities)
    .filter(isFootballLineup)
    .find(({ cards, invalid }) => !invalid && cards.every((entry) => !!entry))!;
const getPlanBDraft = ({ getState }: Store) => selectLineupBuilderDraftsForGameweek(getState())[1]!;

/**
 * Holds back the next response whose URL contains `urlPart` until it is released. The response contains the data from
 * the time of the request.
 */
const holdResponse = (urlPart: string) => {
  const fetchData = globalThis.fetch;
  const stored: (() => void)[] = [];
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    if (typeof url !== 'string' || !url.includes(urlPart)) return fetchData(url, request);
    spy.mockImplementation(fetchData);
    const response = await fetchData(url, request);
    await new Promise<void>((release) => stored.push(release));
    return response;
  });
  return { arrived: () => waitUntil(() => stored.length > 0), release: () => stored[0]?.() };
};

test('lineups keep their cards after a visit to another gameweek, even if they fail to load again', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const lineup = findFullLineup(store);
  const openSummary = () => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    return selectLineupSummaryCandidates(getState());
  };
  const before = openSummary();
  expect(Object.keys(before)).toHaveLength(5);
  dispatch(selectGameweekByOffset(-1));
  await dispatch(fetchFootballLiteDrafts());
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraft(getState())!.id }));
  dispatch(selectGameweekByOffset(1));
  expect(openSummary()).toEqual(before);
  api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(openSummary()).toEqual(before);
});

test('uses the full name of a competition without a short name', async () => {
  changeResponse('groupBy=league', ({ leagues }) => {
    for (const { competitions } of leagues) for (const competition of competitions) competition.shortName = null;
  });
  const lineup = findFullLineup(await createLineupBuilderStore());
  expect(lineup.competitionShortName).toBe(lineup.competitionFullName);
});

test('keeps a card’s slot in the summary if its player is missing from the response', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup] = selectLineupsForDraft(getState(), draft!.id);
  const parameters = {
    draftId: draft!.draft_id,
    divisionId: getDivisionShortName(lineup!.competition.competition_id),
    gameweekNumber: '121',
    userId: 'manager-0007',
  };
  changeResponse('fullDivisionId', ({ results }) => (results[1].player = null));
  const { data } = await dispatch(lineupSummaryApi.endpoints.getBasketballLineupSummary.initiate(parameters));
  expect(data?.results.map((slot) => !!slot?.card)).toEqual([true, true, true, true, true]);
});

test.each([VexaloFootball, VexaloBasketball] as const)(
  'removes a %s draft that was deleted on another device when it is refetched',
  async (sport) => {
    const { dispatch, getState } = await createLineupBuilderStore(sport);
    const { id } = [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())][1]!;
    const otherDevice = await createLineupBuilderStore(sport);
    await otherDevice.dispatch(deleteDraft({ draftUniqueId: id }));
    if (sport === VexaloFootball) void dispatch(fetchDraftLineups({ draftUniqueId: id }));
    else void dispatch(fetchDraft({ draftUniqueId: id }));
    await waitUntil(() => !selectDraftById(getState(), id));
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(1);
  },
);

const getRequestedGameweekNumbers = (requests: ReturnType<typeof api.requests>) => {
  const parameters = JSON.stringify(requests.map(({ path, body }) => [path, body]));
  return new Set(
    [...parameters.matchAll(/\bgw(?:_?number)?(?:":|=)(\d+)/gi)].map(([, gameweekNumber]) => Number(gameweekNumber)),
  );
};

test.each([
  [VexaloFootball, 561],
  [VexaloBasketball, 121],
] as const)(
  'after a deadline, requests for an open %s lineup keep using gameweek %i',
  async (sport, gameweekNumber) => {
    const store = await createLineupBuilderStore(sport);
    const { dispatch, getState } = store;
    const isFootball = sport === VexaloFootball;
    const laterGameweek = buildGameweek(gameweekNumber + 1, '2026-12-21T12:00:00Z', '2026-12-24T12:00:00Z', { sport });
    dispatch(
      getAllGameweeksForSport.fulfilled([...GAMEWEEKS_BY_SPORT[sport], laterGameweek], { arg: sport, requestId: '' }),
    );
    const draftUniqueId = isFootball ? DEFAULT_DRAFT_UNIQUE_ID : getPlanBDraft(store).id;
    if (isFootball) await createFootballLineup(store).pick();
    else await createBasketballLineup(store, draftUniqueId);
    const lineup = selectUnsavedLineup(getState())!;

    jest.setSystemTime(Date.parse(GAMEWEEKS_BY_SPORT[sport][1]!.StartDate) + 1);
    expect(selectGameweekOfSelectedLineup(getState())?.GwNumber).toBe(gameweekNumber);
    const competitionId = isFootballLineup(lineup) ? lineup.competitionId : lineup.competition.competition_id;
    const before = api.requests().length;
    await dispatch(filterPlayers({ competitionId }));
    dispatch(openLineupSuggestion())();
    await (isFootballLineup(lineup) ? dispatch(saveFootballLineup({ lineup })) : dispatch(saveLineup({ lineup })));
    await dispatch(editDraft({ draftUniqueId, draftName: 'Late' }));
    await dispatch(removeAllLineups({ draftUniqueId }));
    expect(getRequestedGameweekNumbers(api.requests().slice(before))).toEqual(new Set([gameweekNumber]));
  },
);

/** Adds another gameweek to the calendar, which is selected automatically after the deadline. */
const createStoreWithLaterGameweek = async () => {
  const store = await createLineupBuilderStore();
  const laterGameweek = buildGameweek(562, '2026-12-18T12:00:00Z', '2026-12-21T12:00:00Z');
  const calendar = [...GAMEWEEKS_BY_SPORT[VexaloFootball], laterGameweek];
  store.dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloFootball, requestId: '' }));
  return store;
};

test('shows a lineup that was saved after its deadline in its own gameweek until the user returns hours later', async () => {
  const store = await createStoreWithLaterGameweek();
  const { dispatch, getState } = store;
  dispatch(setLineupBuilderSelectedLineup({ lineup: findFullLineup(store) }));
  jest.setSystemTime(Date.parse(GAMEWEEKS_BY_SPORT[VexaloFootball][1]!.StartDate) + 1);
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  dispatch(showGameweekOfSelectedLineup());
  expect(selectCurrentFootballDraft(getState())?.id).toBe(DEFAULT_DRAFT_UNIQUE_ID);
  dispatch(gameweekOfLateLineupLeft());
  expect(selectLineupBuilderSelectedGameweek(getState())).toMatchObject({ GwNumber: 562 });
});

test('after a deadline, keeps a refused lineup and exports to the original gameweek', async () => {
  const store = await createStoreWithLaterGameweek();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  const draft = { draftId: selectCurrentFootballDraft(getState())!.draft_id, gameweekNumber: 561 };
  api.fault('POST_CREATE_LINEUP', '500');
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  jest.setSystemTime(Date.parse(GAMEWEEKS_BY_SPORT[VexaloFootball][1]!.StartDate) + 1);
  await save;
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  dispatch(selectGameweekByOffset(-1)); // back to the refused lineup
  const unsavedLineup = selectUnsavedLineup(getState()) as FootballLineupBuilderLineupRecord;
  expect(cardsOf(unsavedLineup)).toEqual([cardId]);
  await dispatch(saveFootballLineup({ lineup: unsavedLineup }));
  const before = api.requests().length;
  await dispatch(exportLineups({ force: true, draft }));
  const postRequests = api
    .requests()
    .slice(before)
    .filter(({ method }) => method === 'POST');
  expect(getRequestedGameweekNumbers(postRequests)).toEqual(new Set([561]));
});

test('stays at the last known gameweek after its deadline, with its drafts and unsaved lineup', async () => {
  const store = await createLineupBuilderStore();
  await createFootballLineup(store).pick();
  jest.setSystemTime(Date.parse(GAMEWEEKS_BY_SPORT[VexaloFootball][1]!.StartDate) + 1);
  expect(selectCurrentFootballDraft(store.getState())?.id).toBe(DEFAULT_DRAFT_UNIQUE_ID);
  expect(selectUnsavedLineup(store.getState())).toBeDefined();
});

test('adds a saved football lineup to its draft even if another sport is open by then and the draft fails to reload', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const isCompetitionAvailable = () =>
    selectLineupBuilderDraftCompetitions(getState()).availableCompetitions.some(
      ({ id, hasMaxEntriesReached }) => id === lineup().parentCompetitionId && !hasMaxEntriesReached,
    );
  api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(isCompetitionAvailable()).toBe(false);
  const calendar = GAMEWEEKS_BY_SPORT[VexaloBasketball];
  dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloBasketball, requestId: '' }));
  void dispatch(changeLineupBuilderSport(VexaloBasketball));
  const drafts = holdResponse('allWithLineups');
  const loading = dispatch(fetchDrafts());
  await save;
  await waitUntil(() => !!getState().footballDrafts.entities[DEFAULT_DRAFT_UNIQUE_ID]?.hasFailed);
  await drafts.arrived();
  // A football response doesn't end the loading state of another sport.
  expect(selectLineupBuilderIsLoading(getState())).toBe(true);
  drafts.release();
  await loading;
  expect(selectLineupBuilderDraftsForGameweek(getState()).length).toBeGreaterThan(0);
  void dispatch(changeLineupBuilderSport(VexaloFootball));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  expect(isCompetitionAvailable()).toBe(false);
});

test('selecting the same sport or gameweek again doesn’t start loading', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  expect(selectLineupBuilderIsLoading(getState())).toBe(false);
  await dispatch(changeLineupBuilderSport(VexaloBasketball));
  dispatch(changeLineupBuilderGameweekByNumber(selectLineupBuilderSelectedGameweek(getState())?.GwNumber ?? 0));
  expect(selectLineupBuilderIsLoading(getState())).toBe(false);
});

test.each([false, true])(
  'another sport only waits for its own drafts (earlier requests fail: %s)',
  async (hasFailed) => {
    const { dispatch, getState } = await createLineupBuilderStore();
    const calendar = GAMEWEEKS_BY_SPORT[VexaloBasketball];
    dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloBasketball, requestId: '' }));
    if (hasFailed) api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', '500', { times: 2 });
    dispatch(setIsRefreshing(true));
    const drafts = dispatch(fetchFootballLiteDrafts());
    const lineups = dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
    await dispatch(changeLineupBuilderSport(VexaloBasketball));
    expect(selectLineupBuilderIsRefreshing(getState())).toBe(false);
    dispatch(setIsRefreshing(true));
    await Promise.all([drafts, lineups]);
    const selectors = [selectLineupBuilderIsLoading, selectLineupBuilderIsRefreshing, selectHasLineupBuilderFailed];
    expect(selectors.map((selector) => selector(getState()))).toEqual([true, true, false]);
  },
);

test('calculates the same lineup strengths before the available competitions are loaded', async () => {
  const getStrengths = async () => {
    const { getState } = await createLineupBuilderStore();
    return Object.keys(getState().lineups.entities).map((id) => selectLineupStrengthByLineupId(getState(), id));
  };
  const expected = await getStrengths();
  changeResponse('groupBy=availability', () => Promise.reject(new Error('Simulated failure')));
  expect(await getStrengths()).toEqual(expected);
});

const createStoreWithFailedDrafts = async () => {
  const store = createStore();
  const calendar = { arg: VexaloFootball, requestId: '' };
  store.dispatch(getAllGameweeksForSport.fulfilled(GAMEWEEKS_BY_SPORT[VexaloFootball], calendar));
  // Requests from an earlier test may use up some of these faults.
  api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', '500', { times: 5 });
  await store.dispatch(fetchFootballLiteDrafts());
  return store;
};

test('still reports that the drafts failed to load while the calendar is refetched', async () => {
  const { dispatch, getState } = await createStoreWithFailedDrafts();
  dispatch(getAllGameweeksForSport.pending(undefined, { arg: VexaloFootball, requestId: '' }));
  expect(selectHasLineupBuilderFailed(getState())).toBe(true);
});

test('still reports that the drafts failed to load after their sport or gameweek is selected again', async () => {
  const { dispatch, getState } = await createStoreWithFailedDrafts();
  await dispatch(changeLineupBuilderSport(VexaloFootball));
  dispatch(changeLineupBuilderGameweekByNumber(selectLineupBuilderSelectedGameweek(getState())?.GwNumber ?? 0));
  expect(selectHasLineupBuilderFailed(getState())).toBe(true);
});

test('treats lineups as loaded for a gameweek without drafts, but not yet for another gameweek', async () => {
  const { dispatch, getState } = createStore();
  dispatch(
    getAllGameweeksForSport.fulfilled(GAMEWEEKS_BY_SPORT[VexaloFootball], { arg: VexaloFootball, requestId: '' }),
  );
  changeResponse(GET_LINEUP_BUILDER_DRAFTS_ENDPOINT, (response) => delete response.drafts);
  await dispatch(fetchFootballLiteDrafts());
  expect(selectAreFootballLineupsLoaded(getState())).toBe(true);
  dispatch(selectGameweekByOffset(-1));
  expect(selectAreFootballLineupsLoaded(getState())).toBe(false);
});

test('loads a draft that is opened during a save, although the save reloads its own draft afterwards', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const otherDraft = selectAllFootballDrafts(getState()).find(({ id }) => id !== DEFAULT_DRAFT_UNIQUE_ID)!;
  const lineups = holdResponse(`${otherDraft.draft_id}/lineups`);
  const save = dispatch(saveFootballLineup({ lineup: findFullLineup(store) }));
  dispatch(setDraftSelectedId(otherDraft.id));
  const loading = dispatch(fetchAllLineupsForDraft({ draftUniqueId: otherDraft.id }));
  await lineups.arrived();
  await save;
  lineups.release();
  await loading;
  expect(selectCurrentFootballDraft(getState())).toMatchObject({ id: otherDraft.id, leagues: expect.any(Array) });
  expect(selectFootballDraftLineupsCount(getState())).toBe(otherDraft.total_lineups);
});

test('adds a saved basketball lineup to its draft even if another gameweek is selected by then', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = getPlanBDraft(store);
  const lineup = await createBasketballLineup(store, id);
  const isCompetitionAvailable = () =>
    selectAvailableCompetitionsInDraft(getState(), id).some(
      ({ division_id }) => division_id === lineup.competition.competition_id,
    );
  api.fault('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', '500');
  const save = dispatch(saveLineup({ lineup }));
  dispatch(leaveLineup());
  expect(isCompetitionAvailable()).toBe(false);
  dispatch(selectGameweekByOffset(-1));
  await save;
  await dispatch(fetchDrafts());
  dispatch(selectGameweekByOffset(1));
  expect(selectLineupsForDraft(getState(), id).map(cardsOf)).toContainEqual(cardsOf(lineup));
  expect(isCompetitionAvailable()).toBe(false);
});

test('keeps a lineup whose save was refused while another gameweek was selected, and doesn’t export without it', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  dispatch(selectGameweekByOffset(-1));
  await save;
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  dispatch(selectGameweekByOffset(1));
  const unsavedLineup = selectUnsavedLineup(getState()) as FootballLineupBuilderLineupRecord;
  expect(cardsOf(unsavedLineup)).toEqual([cardId]);
  await dispatch(exportLineups({ force: true }));
  expect(selectLastExportedBatch(getState())).toBeNull();
  await dispatch(saveFootballLineup({ lineup: unsavedLineup }));
  await dispatch(exportLineups({ force: true }));
  expect(selectLastExportedBatch(getState())).not.toBeNull();
});

test('discards abandoned changes, including those made during a save', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { id, cards } = findFullLineup(store);
  const stored = () => selectLineupBuilderFootballLineupById(getState(), id)!;
  const removeCard = (cardIndex: number) => dispatch(removeCardFromLineup(id, cards[cardIndex]!.card.TokenId));
  const failToReload = () => {
    api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
    return dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  };
  dispatch(setLineupBuilderSelectedLineup({ lineup: stored() }));
  removeCard(0);
  dispatch(leaveLineup());
  await failToReload();
  expect(stored().cards).toEqual(cards);

  removeCard(0);
  const save = dispatch(saveFootballLineup({ lineup: stored() }));
  removeCard(1);
  dispatch(leaveLineup());
  const expectSavedCards = () => expect(cardsOf(stored()).filter(Boolean)).toEqual(cardsOf({ cards }).slice(1));
  expectSavedCards();
  await save;
  await failToReload();
  expectSavedCards();
});

test('remembers that a save failed if the user changes the lineup during the save and again afterwards', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const lineup = findFullLineup(store);
  const removeCard = (index: number) => dispatch(removeCardFromLineup(lineup.id, lineup.cards[index]!.card.TokenId));
  dispatch(setLineupBuilderSelectedLineup({ lineup }));
  api.fault('POST_CREATE_LINEUP', '500');
  const saving = dispatch(saveFootballLineup({ lineup }));
  removeCard(0);
  await saving;
  removeCard(1);
  expect(selectHasSaveOfOpenLineupFailed(getState())).toBe(true);
});

test('marks a lineup as incomplete if the user removes a card during its save', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { id, cards } = findFullLineup(store);
  const stored = () => selectLineupBuilderFootballLineupById(getState(), id)!;
  const saving = dispatch(saveFootballLineup({ lineup: stored() }));
  dispatch(removeCardFromLineup(id, cards[0]!.card.TokenId));
  await saving;
  expect(stored().lineupInvalidReasons).toEqual([LineupInvalidReason.Incomplete]);
});

test('a new lineup that is deleted during its save doesn’t return, and is removed from the server', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const argument = { lineup: lineup() };
  // The second deletion stands for a second tap, which must not send another request.
  const changes = [saveFootballLineup, deleteFootballLineup, deleteFootballLineup].map((operation) =>
    dispatch(operation(argument)),
  );
  const counts = new Set<number>();
  store.subscribe(() => counts.add(selectFootballDraftLineupsCount(getState())));
  await Promise.all(changes);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect([...counts]).toEqual([count]);
  expect(api.requests('DELETE_LINEUP').filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('removes a new lineup immediately even if its save finished while the user was asked to confirm', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const argument = { lineup: lineup() };
  await dispatch(saveFootballLineup(argument));
  const deletion = dispatch(deleteFootballLineup(argument));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count);
  await deletion;
});

test('keeps the changes to a lineup whose deletion is refused', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { id, cards } = findFullLineup(store);
  dispatch(removeCardFromLineup(id, cards[0]!.card.TokenId));
  api.fault('DELETE_LINEUP', '500');
  const deletion = dispatch(deleteFootballLineup({ lineup: selectLineupBuilderFootballLineupById(getState(), id)! }));
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  await deletion;
  expect(selectUnsavedLineup(getState())?.cards[0]).toBeNull();
});

describe.each([
  ['one draft', ({ dispatch }: Store, draftUniqueId: string) => dispatch(fetchDraft({ draftUniqueId }))],
  ['all drafts', ({ dispatch }: Store) => dispatch(fetchDrafts())],
  [
    'all drafts of a sport that the user has left',
    ({ dispatch }: Store) => {
      const reload = dispatch(fetchDrafts());
      void dispatch(changeLineupBuilderSport(VexaloFootball));
      return reload;
    },
  ],
])('an outdated response for %s doesn’t restore', (_, fetchData) => {
  test.each<[string, (id: string, store: Store) => Promise<unknown>, number[]]>([
    [
      'a deleted lineup',
      (id, { dispatch, getState }) => dispatch(deleteLineup({ lineup: selectLineupsForDraft(getState(), id)[0]! })),
      [3, 0],
    ],
    ['removed lineups', (draftUniqueId, { dispatch }) => dispatch(removeAllLineups({ draftUniqueId })), [3, 0]],
    ['a deleted draft', (draftUniqueId, { dispatch }) => dispatch(deleteDraft({ draftUniqueId })), [3]],
  ])('%s', async (__, remove, expectedCounts) => {
    const store = await createLineupBuilderStore(VexaloBasketball);
    const { id } = getPlanBDraft(store);
    const before = holdResponse('allWithLineups');
    const reload = fetchData(store, id);
    await before.arrived();
    await remove(id, store);
    before.release();
    await reload;
    const state = store.getState();
    const drafts = selectAllLineupBuilderDrafts(state);
    expect(drafts.map((draft) => selectLineupsForDraft(state, draft.id).length)).toEqual(expectedCounts);
  });
});

test('offers all cards of a football lineup that is being deleted', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { Goalkeeper } = LineupBuilderPlayerPositions;
  const deletedLineup = findFullLineup(store);
  api.delay('DELETE_LINEUP', 100);
  const deletion = dispatch(deleteFootballLineup({ lineup: deletedLineup }));
  createFootballLineup(store, deletedLineup.competitionFullName);
  await dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  const goalkeeper = getPlayerForPosition(deletedLineup, Goalkeeper);
  expect(selectSortedCards(getState()).map(({ card }) => card.TokenId)).toContain(goalkeeper?.card.TokenId);
  await deletion;
});

test('requests picked cards for a new football lineup that is being saved, but not for another one', async () => {
  const store = await createLineupBuilderStore();
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const response = holdResponse('lineups/new');
  const saving = store.dispatch(saveFootballLineup({ lineup: lineup() }));
  const getRequestBody = () => api.requests('POST_FILTERS_PLAYERS').at(-1)?.body;
  for (let i = 0; i < 2; i++) {
    await pick();
    expect(getRequestBody()).toMatchObject({ include_picked_players: true });
  }
  await createFootballLineup(store, 'Global Cap 240 Limited').pick();
  expect(getRequestBody()).toMatchObject({ include_picked_players: false });
  response.release();
  await saving;
});

test('shows no error if a new draft cancels a refresh while the user visits another sport', async () => {
  const { dispatch, getState } = await createLineupBuilderStore();
  api.delay('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', 300);
  const refresh = dispatch(fetchFootballLiteDrafts());
  const copying = dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  await dispatch(changeLineupBuilderSport(VexaloBasketball));
  await copying;
  await dispatch(changeLineupBuilderSport(VexaloFootball));
  await refresh;
  expect(selectHasLineupBuilderFailed(getState())).toBe(false);
});

test('a basketball suggestion can use the cards of a lineup that is being deleted', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
  dispatch(setLineupBuilderSelectedLineup({ lineup }));
  const cardId = cardsOf(otherLineup!)[0];
  expect(selectBasketballPickedCardsIds(getState())).toContain(cardId);
  const deletion = dispatch(deleteLineup({ lineup: otherLineup! }));
  expect(selectBasketballPickedCardsIds(getState())).not.toContain(cardId);
  await deletion;
});

test('saving a lineup removes its cards from another one that is being edited, but only if it succeeds', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
  const [movedCard, ...otherCards] = otherLineup!.cards;
  const getCards = () => selectLineupsForDraft(getState(), draft!.id)[1]!.cards;
  const save = () => dispatch(saveLineup({ lineup: { ...lineup!, cards: [movedCard!, ...lineup!.cards.slice(1)] } }));
  dispatch(setLineupCards({ lineupId: otherLineup!.id, cards: [movedCard!, ...otherCards.slice(1)] }));
  api.fault('POST_CREATE_BASKETBALL_LINEUP', '500');
  const refusal = save();
  dispatch(setLineupCards({ lineupId: otherLineup!.id, cards: [...getCards(), null] }));
  await refusal;
  expect(getCards()).toEqual([movedCard, ...otherCards.slice(1), null]);
  await save();
  expect(getCards()).toEqual([null, ...otherCards.slice(1), null]);
});

test('hides a card that is being moved to another lineup, and shows it again if that fails', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
  const getOtherCards = () => selectLineupsForDraft(getState(), draft!.id)[1]!.cards;
  const [movedCard, ...otherCards] = otherLineup!.cards;
  api.fault('POST_CREATE_BASKETBALL_LINEUP', '500');
  const saving = dispatch(saveLineup({ lineup: { ...lineup!, cards: [movedCard!, ...lineup!.cards.slice(1)] } }));
  expect(getOtherCards()).toEqual([null, ...otherCards]);
  await saving;
  expect(getOtherCards()).toEqual(otherLineup!.cards);
});

test('hides a card that is being moved from a lineup whose own save is still pending', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
  const [movedCard, ...otherCards] = otherLineup!.cards;
  const expectHidden = () =>
    expect(selectLineupsForDraft(getState(), draft!.id)[1]!.cards).toEqual([null, ...otherCards]);
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 50);
  const firstSave = dispatch(saveLineup({ lineup: otherLineup! }));
  const secondSave = dispatch(saveLineup({ lineup: { ...lineup!, cards: [movedCard!] } }));
  expectHidden();
  await firstSave;
  expectHidden();
  await secondSave;
});

test.each([
  ['another lineup', false],
  ['a refused lineup', true],
])(
  'a card that the user moves to %s stays there, even if its first lineup is still being saved',
  async (_, isRefused) => {
    const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
    const [draft] = selectLineupBuilderDraftsForGameweek(getState());
    const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
    if (isRefused) {
      api.fault('POST_CREATE_BASKETBALL_LINEUP', '500');
      await dispatch(saveLineup({ lineup: otherLineup! }));
    }
    const saving = dispatch(saveLineup({ lineup: lineup! }));
    const cards = [lineup!.cards[0]!, ...otherLineup!.cards.slice(1)];
    dispatch(setLineupCards({ lineupId: otherLineup!.id, cards }));
    await saving;
    expect(selectLineupsForDraft(getState(), draft!.id)[1]!.cards).toEqual(cards);
  },
);

test('moves a card to another lineup even if its first lineup is still waiting to be saved', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = getPlanBDraft(store);
  const [otherLineup] = selectLineupsForDraft(getState(), id);
  const lineup = await createBasketballLineup(store, id);
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 200);
  const saving = [otherLineup!.cards, lineup.cards].map((cards) =>
    dispatch(saveLineup({ lineup: { ...lineup, cards } })),
  );
  await waitUntil(() => api.requests('POST_CREATE_BASKETBALL_LINEUP').length > 0);
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 0);
  await dispatch(saveLineup({ lineup: { ...otherLineup!, cards: lineup.cards } }));
  await Promise.all(saving);
  await dispatch(fetchDraft({ draftUniqueId: id }));
  expect(selectLineupsForDraft(getState(), id).map((saved) => saved.id)).toEqual([otherLineup!.id]);
});

test.each([
  ['one with the same cards is still being saved in another draft', true],
  ['one with other cards is still being saved in the same draft', false],
])('saves a lineup while %s', async (_, isOtherDraft) => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [lineups, otherLineups] = selectLineupBuilderDraftsForGameweek(getState()).map(({ id }) =>
    selectLineupsForDraft(getState(), id),
  );
  const [lineup, lineupInSameDraft] = lineups!;
  const otherLineup = isOtherDraft ? { ...otherLineups![0]!, cards: lineup!.cards } : lineupInSameDraft!;
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 200);
  const saving = dispatch(saveLineup({ lineup: lineup! }));
  await waitUntil(() => api.requests('POST_CREATE_BASKETBALL_LINEUP').length > 0);
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 0);
  const otherSave = dispatch(saveLineup({ lineup: otherLineup }));
  expect((await Promise.race([saving, otherSave])).meta.arg.lineup.id).toBe(otherLineup.id);
  await saving;
});

test('deletes a lineup although the save of another one has just taken a card from it', async () => {
  const { dispatch, getState } = await createLineupBuilderStore(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup, otherLineup] = selectLineupsForDraft(getState(), draft!.id);
  const { responded, arrive } = holdNextResponse();
  const cards = [otherLineup!.cards[0]!, ...lineup!.cards.slice(1)];
  const saving = dispatch(saveLineup({ lineup: { ...lineup!, cards } }));
  await responded;
  const deletion = await dispatch(deleteLineup({ lineup: otherLineup! }));
  expect(deletion.meta.requestStatus).toBe('fulfilled');
  arrive();
  await saving;
});

test('refetches a summary that was opened while its lineup was being saved', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const [lineup] = selectLineupsForDraft(getState(), getPlanBDraft(store).id);
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 100);
  const saving = dispatch(saveLineup({ lineup: lineup! }));
  const parameters = {
    draftId: lineup!.draft_id,
    divisionId: getDivisionShortName(lineup!.competition.competition_id),
    gameweekNumber: '121',
    userId: 'manager-0007',
  };
  const summary = dispatch(lineupSummaryApi.endpoints.getBasketballLineupSummary.initiate(parameters));
  const countRequests = () => api.requests().filter(({ path }) => path.includes('fullDivisionId')).length;
  await summary;
  expect(countRequests()).toBe(1);
  await saving;
  await waitUntil(() => countRequests() === 2);
  summary.unsubscribe();
});

test.each([false, true])('ignores candidates that arrive after the user has left the lineup', async (silent) => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  await createBasketballLineup(store, getPlanBDraft(store).id);
  const lateResponse = holdResponse('nbaLineupBuilder');
  const competitionId = selectLineupBuilderSelectedCompetitionId(getState());
  const candidatesRequest = dispatch(filterPlayers({ competitionId, silent }));
  await lateResponse.arrived();
  dispatch(resetSelectedLineup());
  lateResponse.release();
  await candidatesRequest;
  expect(selectLineupBuilderBasketballCards(getState())).toEqual([]);
});

test('an outdated response doesn’t hide a lineup that was saved while all drafts were loading', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = getPlanBDraft(store);
  const lineup = await createBasketballLineup(store, id);
  const before = holdResponse('allWithLineups');
  const refresh = dispatch(fetchDraft({ draftUniqueId: id }));
  await before.arrived();
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 50);
  const saving = dispatch(saveLineup({ lineup }));
  await waitUntil(() => api.requests('POST_CREATE_BASKETBALL_LINEUP').length > 0);
  api.delay('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 200);
  void dispatch(fetchDrafts());
  await saving;
  before.release();
  await refresh;
  expect(selectLineupsForDraft(getState(), id).map(cardsOf)).toContainEqual(cardsOf(lineup));
});

test('a sign-out clears a pending save and cancels the export that waits for it', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const lineup = findFullLineup(store);
  api.delay('POST_CREATE_LINEUP', 50);
  const changes = [dispatch(saveFootballLineup({ lineup })), dispatch(exportLineups({ force: true }))];
  await waitUntil(() => api.requests('POST_CREATE_LINEUP').some(({ method }) => method === 'PUT'));
  await dispatch(userLoggedOut({ skipRequest: true }));
  await Promise.all(changes);
  expect(api.requests('POST_EXPORT_LUB_DRAFT_ENDPOINT')).toEqual([]);
  expect(getState().lineups).toMatchObject({ ids: [], changes: [] });
});

test.each([VexaloFootball, VexaloBasketball])(
  'keeps a new %s draft after the user selects another gameweek',
  async (sport) => {
    const { dispatch, getState } = await createLineupBuilderStore(sport);
    const getDraftNames = () =>
      [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())].map(
        (draft) => draft.draft_name,
      );
    const creating = dispatch(createDraft({ draftName: 'Plan C' }));
    dispatch(selectGameweekByOffset(-1));
    await creating;
    dispatch(selectGameweekByOffset(1));
    expect(getDraftNames()).toContain('Plan C');
  },
);

test('a copy of a draft contains the lineup that was still being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  api.delay('POST_CREATE_LINEUP', 50);
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  await saving;
  const { competitionId } = lineup();
  const copies = Object.values(getState().lineups.entities).filter(
    (entry) =>
      isFootballLineup(entry) &&
      entry.competitionId === competitionId &&
      entry.draftUniqueId !== DEFAULT_DRAFT_UNIQUE_ID,
  );
  expect(copies).toHaveLength(1);
});

test('new lineups without a selected team use the first free teams while they are being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  const competitionName = 'Global All Star Limited'; // each manager has three teams in it
  const getFreeTeams = () =>
    selectLineupBuilderDraftCompetitions(getState())
      .allCompetitions.find(({ fullName }) => fullName === competitionName)
      ?.multiEntryTeams?.remaining?.map(({ lineupTeamNumber }) => lineupTeamNumber);
  api.delay('POST_CREATE_LINEUP', 200);
  const saves = [];
  for (let i = 0; i < 2; i++) {
    const { lineup, pick } = createFootballLineup(store, competitionName);
    await pick();
    saves.push(dispatch(saveFootballLineup({ lineup: lineup() })));
  }
  expect(getFreeTeams()).toEqual([3]);
  await Promise.all(saves);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(getFreeTeams()).toEqual([3]);
});

test('lists a new lineup once while it is being saved, even if its draft is refetched', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const competitionName = 'Global All Star Limited'; // one of its three places is free
  const { lineup, pick } = createFootballLineup(store, competitionName);
  await pick();
  const response = holdResponse('lineups/new');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  const competitions = selectLineupsGroupedByLeagueForDraft(getState()).flatMap((league) => league.competitions);
  expect(competitions.find(({ fullName }) => fullName === competitionName)?.hasMaxEntriesReached).toBe(true);
  await response.arrived();
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  response.release();
  await saving;
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
});

test('lists a new basketball lineup once while it is being saved and afterwards', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = getPlanBDraft(store);
  const count = selectLineupsForDraft(getState(), id).length;
  const lineup = await createBasketballLineup(store, id);
  expect(selectLineupsForDraft(getState(), id)).toHaveLength(count);
  const saving = dispatch(saveLineup({ lineup }));
  dispatch(leaveLineup());
  expect(selectLineupsForDraft(getState(), id)).toHaveLength(count + 1);
  await saving;
  expect(selectLineupsForDraft(getState(), id)).toHaveLength(count + 1);
});

test('keeps a change to a new lineup whose draft is refetched before the save is confirmed', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  const { parentCompetitionId } = lineup();
  const response = holdResponse('lineups/new');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await response.arrived();
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  const competitions = selectLineupsGroupedByLeagueForDraft(getState()).flatMap((league) => league.competitions);
  const [lineupId = ''] = competitions.find(({ id }) => id === parentCompetitionId)?.lineupsIds ?? [];
  dispatch(setLineupBuilderSelectedLineup({ lineup: selectLineupBuilderFootballLineupById(getState(), lineupId) }));
  dispatch(removeCardFromLineup(lineupId, cardId));
  response.release();
  await saving;
  expect(cardsOf(lineup()).filter(Boolean)).toEqual([]);
});

test('lists a new lineup once if the user discards a change while its second save is pending', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  const { parentCompetitionId } = lineup();
  api.delay('POST_CREATE_LINEUP', 300);
  const firstSave = dispatch(saveFootballLineup({ lineup: lineup() }));
  await pick();
  const secondSave = dispatch(saveFootballLineup({ lineup: lineup() }));
  dispatch(removeCardFromLineup(lineup().id, cardId));
  await firstSave;
  dispatch(leaveLineup());
  const competitions = selectLineupsGroupedByLeagueForDraft(getState()).flatMap((league) => league.competitions);
  const lineupIds = competitions.find(({ id }) => id === parentCompetitionId)?.lineupsIds;
  expect(lineupIds).toEqual([getState().lineupBuilder.selectedLineupId]);
  await secondSave;
});

test('a football suggestion doesn’t use the cards of a lineup that is still being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  api.delay('POST_CREATE_LINEUP', 50);
  void dispatch(saveFootballLineup({ lineup: lineup() }));
  const stored = cardsOf(lineup()).filter(Boolean);
  createFootballLineup(store);
  dispatch(openLineupSuggestion());
  await waitUntil(() => !selectLineupSuggestionIsLoading(getState()));
  const suggestedCardIds = Object.values(selectLatestLineupFootball(getState())).map((entry) => entry?.card.TokenId);
  expect(suggestedCardIds.filter(Boolean)).toHaveLength(5);
  expect(suggestedCardIds).not.toContain(stored[0]);
});

test('a new football lineup takes the place of one that is being deleted', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch } = store;
  const create = async () => {
    const { lineup, pick } = createFootballLineup(store); // each manager has one place in this competition
    await pick();
    return dispatch(saveFootballLineup({ lineup: lineup() }));
  };
  const { payload } = await create();
  api.delay('DELETE_LINEUP', 100);
  const { lineup } = payload as { lineup: FootballLineupBuilderLineupRecord };
  const deletion = dispatch(deleteFootballLineup({ lineup }));
  expect((await create()).payload).toMatchObject({ lineup: { saved: true } });
  await deletion;
});

test('a copy of a draft is empty if its lineups are being removed', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  api.delay('REMOVE_ALL_LINEUPS', 100);
  void dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  await dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  expect(selectCurrentFootballDraft(getState())?.id).not.toBe(DEFAULT_DRAFT_UNIQUE_ID);
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test('a copy of a draft contains the lineups that are removed from the draft while the copy is pending', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  api.delay('POST_DUPLICATE_DRAFT', 100);
  const copying = dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  await copying;
  expect(selectCurrentFootballDraft(getState())?.id).not.toBe(DEFAULT_DRAFT_UNIQUE_ID);
  expect(selectFootballDraftLineupsCount(getState())).toBe(count);
});

test('a copy of a draft contains a lineup that is deleted from the draft before the copy is sent', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  api.delay('POST_CREATE_LINEUP', 100);
  const [savedLineup, deletedLineup] = Object.values(getState().lineups.entities).filter(isFootballLineup);
  void dispatch(saveFootballLineup({ lineup: savedLineup! }));
  const copying = dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  await dispatch(deleteFootballLineup({ lineup: deletedLineup! }));
  await copying;
  expect(selectCurrentFootballDraft(getState())?.id).not.toBe(DEFAULT_DRAFT_UNIQUE_ID);
  expect(selectFootballDraftLineupsCount(getState())).toBe(count);
});

test('saves a lineup without waiting for a pending copy of its draft', async () => {
  const store = await createLineupBuilderStore();
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const copy = holdResponse('/duplicate');
  const copying = store.dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(store.getState())! }));
  await copy.arrived();
  const saving = store.dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(await Promise.race([saving.then(() => 'saved'), copying.then(() => 'copied')])).toBe('saved');
  copy.release();
  await copying;
});

test.each([
  ['empties', removeAllLineups],
  ['deletes', deleteDraft],
] as const)('never %s a draft whose pending copy fails', async (_, remove) => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const draft = getPlanBDraft(store);
  api.fault('POST_DUPLICATE_DRAFT', '500');
  const copying = dispatch(duplicateDraft({ draft }));
  await dispatch(remove({ draftUniqueId: draft.id }));
  await copying;
  await dispatch(fetchDrafts());
  expect(selectLineupsForDraft(getState(), draft.id)).toHaveLength(1);
});

test('deletes a single lineup even if a pending copy of its draft fails', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const draft = getPlanBDraft(store);
  const [lineup] = selectLineupsForDraft(getState(), draft.id);
  api.fault('POST_DUPLICATE_DRAFT', '500');
  const copying = dispatch(duplicateDraft({ draft }));
  await dispatch(deleteLineup({ lineup: lineup! }));
  await copying;
  await dispatch(fetchDrafts());
  expect(selectLineupsForDraft(getState(), draft.id)).toEqual([]);
});

test('restores a refused lineup once the deletion of its draft has failed', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  api.fault('DELETE_DRAFT', '500');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  const deletion = dispatch(deleteDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  await saving;
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  await deletion;
  expect(cardsOf(selectUnsavedLineup(getState())!)).toEqual([cardId]);
});

test('deletes a draft while a lineup of another draft is still being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const otherDraft = selectAllFootballDrafts(getState()).find(({ id }) => id !== DEFAULT_DRAFT_UNIQUE_ID)!;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const response = holdResponse('/lineups/new');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await response.arrived();
  await dispatch(deleteDraft({ draftUniqueId: otherDraft.id }));
  expect(selectAllFootballDrafts(getState()).map(({ id }) => id)).toEqual([DEFAULT_DRAFT_UNIQUE_ID]);
  response.release();
  await saving;
});

test('removing all lineups of a draft includes one that is still being saved', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  await saving;
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test.each([VexaloFootball, VexaloBasketball] as const)(
  'hides a %s draft while it is being deleted, and shows it again if that fails',
  async (sport) => {
    const { dispatch, getState } = await createLineupBuilderStore(sport);
    const [, draft] = [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())];
    dispatch(draftSelectedByUser(draft!.id));
    const selectedId = selectCurrentFootballDraft(getState())?.id;
    api.fault('DELETE_DRAFT', '500');
    const refusal = dispatch(deleteDraft({ draftUniqueId: draft!.id }));
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(1);
    expect(selectCurrentFootballDraft(getState())?.id).not.toBe(draft!.id);
    await refusal;
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(2);
    // The draft is selected again. Otherwise, the user would delete a different one on the next attempt.
    expect(selectCurrentFootballDraft(getState())?.id).toBe(selectedId);
  },
);

test('empties a draft immediately when its lineups are removed, and keeps one that is saved in the meantime', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const countEntries = () =>
    selectLineupBuilderDraftCompetitions(getState()).allCompetitions.reduce(
      (sum, { currentNbEntries = 0, multiEntryTeams }) => sum + currentNbEntries + (multiEntryTeams?.used?.length ?? 0),
      0,
    );
  const remove = () => dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  const entryCount = countEntries();
  api.fault('REMOVE_ALL_LINEUPS', '500');
  const refusal = remove();
  expect([selectFootballDraftLineupsCount(getState()), countEntries()]).toEqual([0, 0]);
  await refusal;
  expect([selectFootballDraftLineupsCount(getState()), countEntries()]).toEqual([count, entryCount]);

  const { lineup, pick } = createFootballLineup(store);
  const cardId = await pick();
  api.delay('REMOVE_ALL_LINEUPS', 200);
  await Promise.all([remove(), dispatch(saveFootballLineup({ lineup: lineup() }))]);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT_UNIQUE_ID }));
  expect(Object.values(getState().lineups.entities).map(cardsOf)).toEqual([[cardId]]);
});

const deleteFirstLineup = ({ dispatch, getState }: Store, id: string) =>
  dispatch(deleteLineup({ lineup: selectLineupsForDraft(getState(), id)[0]! }));
const removeAll = ({ dispatch }: Store, draftUniqueId: string) => dispatch(removeAllLineups({ draftUniqueId }));
test.each([
  ['is deleted', deleteFirstLineup, undefined],
  ['is removed with all others', removeAll, undefined],
  ['can’t be deleted', deleteFirstLineup, 'POST_CREATE_BASKETBALL_LINEUP'],
  ['can’t be removed with all others', removeAll, 'REMOVE_ALL_LINEUPS'],
] as const)('a new basketball lineup replaces one that %s', async (_, remove, failingEndpoint) => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = getPlanBDraft(store);
  const [previousLineup] = selectLineupsForDraft(getState(), id);
  const getDivision = () =>
    selectAvailableCompetitionsInDraft(getState(), id).find(
      ({ division_id }) => division_id === previousLineup!.competition.competition_id,
    );
  expect(getDivision()).toBeUndefined();
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 100);
  api.delay('REMOVE_ALL_LINEUPS', 100);
  if (failingEndpoint) api.fault(failingEndpoint, '500');
  const removal = remove(store, id);
  expect(getDivision()).toMatchObject({ max_lineups_reached: false });
  const draftId = getState().lineupBuilderDrafts.entities[id]!.draft_id;
  dispatch(emptyLineupCreated({ competition: getDivision()!, draftId, draftUniqueId: id }));
  const cards = previousLineup!.cards.slice(0, 1);
  dispatch(setLineupCards({ lineupId: previousLineup!.id, cards }));
  await removal;
  const lineup = selectSelectedAmericanLineup(getState())!;
  expect(selectUnsavedLineup(getState())?.cards).toEqual(cards);
  await dispatch(saveLineup({ lineup }));
  await dispatch(fetchDraft({ draftUniqueId: id }));
  expect(selectLineupsForDraft(getState(), id).map(({ cards }) => cards.filter(Boolean))).toHaveLength(1);
  expect(cardsOf(selectLineupsForDraft(getState(), id)[0]!).filter(Boolean)).toEqual(cardsOf(lineup));
});

test('shows a new draft once it is created, unless the user has selected another one since', async () => {
  const store = await createLineupBuilderStore();
  const { dispatch, getState } = store;
  const [draft, otherDraft] = selectAllFootballDrafts(getState());
  const copyDraft = async (meanwhile: () => unknown) => {
    const copying = dispatch(duplicateDraft({ draft: draft! }));
    meanwhile();
    await copying;
    return selectCurrentFootballDraft(getState())!.id;
  };
  expect(await copyDraft(() => dispatch(draftSelectedByUser(otherDraft!.id)))).toBe(otherDraft!.id);
  // Opening a lineup doesn't count as selecting its draft.
  const lineup = findFullLineup(store);
  const selectedDraftId = await copyDraft(() => dispatch(setLineupBuilderSelectedLineup({ lineup })));
  expect([draft!.id, otherDraft!.id]).not.toContain(selectedDraftId);
  // Saving a lineup counts as selecting its draft, because the user wants to see the lineup there.
  const save = () => dispatch(saveFootballLineup({ lineup }));
  await save();
  expect(selectCurrentFootballDraft(getState())!.id).toBe(lineup.draftUniqueId);
  expect(await copyDraft(save)).toBe(lineup.draftUniqueId);
});

test('keeps the candidates until a silent refresh succeeds', async () => {
  const store = await createLineupBuilderStore(VexaloBasketball);
  const { dispatch, getState } = store;
  await createBasketballLineup(store, getPlanBDraft(store).id);
  dispatch(addPlayersDisplayedBatch());
  const competitionId = selectLineupBuilderSelectedCompetitionId(getState());
  const refreshCandidates = () => dispatch(filterPlayers({ competitionId, silent: true }));
  const before = selectLineupBuilderBasketballCards(getState());
  const lateResponse = holdResponse('nbaLineupBuilder');
  const candidatesRequest = refreshCandidates();
  await lateResponse.arrived();
  expect(selectLineupBuilderBasketballCards(getState())).toBe(before);
  expect(getState().lineupBuilder.playersLoading).toBe(false);
  lateResponse.release();
  await candidatesRequest;
  expect(selectLineupBuilderBasketballCards(getState())).not.toBe(before);
  expect(selectLineupBuilderBasketballCards(getState())).toEqual(before);

  api.fault('GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT', '500');
  await refreshCandidates();
  expect(getState().lineupBuilder.playersFailed).toBe(false);
  expect(selectLineupBuilderBasketballCards(getState())).toEqual(before);
});
