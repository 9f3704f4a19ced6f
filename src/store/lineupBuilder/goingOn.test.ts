import { GET_LINEUP_BUILDER_DRAFTS_ENDPOINT } from '@/api/endpoints';
import { Sports } from '@/constants/sports';
import type { FootballLineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { openLineupSuggestion } from '@/store/lineupSuggestion/operations';
import { selectLatestLineupFootball, selectLineupSuggestionIsLoading } from '@/store/lineupSuggestion/selectors';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { changeAnswer } from '@/testing/changeAnswer';
import { buildGameweek } from '@/testing/gameweeks';
import {
  beginBasketballLineup,
  beginFootballLineup,
  CALENDARS,
  cardsOf,
  DEFAULT_DRAFT,
  openLineupBuilder,
} from '@/testing/lineupBuilder';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { isFootballLineup } from '@/utils/lineupCards';
import {
  changeLineupBuilderGameweekByNumber,
  changeLineupBuilderSport,
  selectGameweekByOffset,
  showGameweekOfLineup,
} from './actions';
import { selectLineupBuilderBasketballCards } from './americanCandidates';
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
  selectAreFootballLineupsKnown,
  selectAllFootballDrafts,
  selectAllLineupBuilderDrafts,
  selectCurrentFootballDraft,
  selectDraftById,
  selectFootballDraftLineupsCount,
  selectLineupBuilderDraftCompetitions,
  selectLineupBuilderDraftsForGameweek,
  selectLineupBuilderHasFailed,
  selectNumberOfDraftsForGameWeek,
} from './draftSelectors';
import { exportLineups } from './exportLineups';
import {
  addPlayersDisplayedBatch,
  draftChosen,
  gameweekOfLateLineupLeft,
  resetSelectedLineup,
  setDraftSelectedId,
  setIsRefreshing,
  setLineupBuilderSelectedLineup,
} from './lineupBuilderSlice';
import { deleteFootballLineup, deleteLineup, leaveLineup, saveFootballLineup, saveLineup } from './lineupOperations';
import { emptyPosition, setLineupCards } from './lineupsSlice';
import { lineupSummaryApi } from './lineupSummaryApi';
import { emptyLineupCreated } from './operationTypes';
import {
  selectAvailableCompetitionsInDraft,
  selectGameweekOfLineup,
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

// The manager goes on while something is still being saved or loaded.

const api = testApi();
const { VexaloBasketball, VexaloFootball } = Sports;
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

type Store = Awaited<ReturnType<typeof openLineupBuilder>>;
const findFullLineup = ({ getState }: Store) =>
  Object.values(getState().lineups.entities)
    .filter(isFootballLineup)
    .find(({ cards, invalid }) => !invalid && cards.every((entry) => !!entry))!;
const planB = ({ getState }: Store) => selectLineupBuilderDraftsForGameweek(getState())[1]!;

/** The next answer that has this in its address comes when it is let go, and tells of the time when it was asked for. */
const holdUp = (address: string) => {
  const ask = globalThis.fetch;
  const held: (() => void)[] = [];
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    if (typeof url !== 'string' || !url.includes(address)) return ask(url, request);
    spy.mockImplementation(ask);
    const answer = await ask(url, request);
    await new Promise<void>((letGo) => held.push(letGo));
    return answer;
  });
  return { arrived: () => until(() => held.length > 0), letGo: () => held[0]?.() };
};

test('back from another gameweek, lineups have their cards, also when they cannot be loaded again', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const lineup = findFullLineup(store);
  const open = () => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    return selectLineupSummaryCandidates(getState());
  };
  const before = open();
  expect(Object.keys(before)).toHaveLength(5);
  dispatch(selectGameweekByOffset(-1));
  await dispatch(fetchFootballLiteDrafts());
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: selectCurrentFootballDraft(getState())!.id }));
  dispatch(selectGameweekByOffset(1));
  expect(open()).toEqual(before);
  api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(open()).toEqual(before);
});

test('a competition without a short name goes by its full one', async () => {
  changeAnswer('groupBy=league', ({ leagues }) => {
    for (const { competitions } of leagues) for (const competition of competitions) competition.shortName = null;
  });
  const lineup = findFullLineup(await openLineupBuilder());
  expect(lineup.competitionShortName).toBe(lineup.competitionFullName);
});

test('a card whose player is not told keeps its place in the summary', async () => {
  const { dispatch, getState } = await openLineupBuilder(VexaloBasketball);
  const [draft] = selectLineupBuilderDraftsForGameweek(getState());
  const [lineup] = selectLineupsForDraft(getState(), draft!.id);
  const asked = {
    draftId: draft!.draft_id,
    divisionId: getDivisionShortName(lineup!.competition.competition_id),
    gameweekNumber: '121',
    userId: 'manager-0007',
  };
  changeAnswer('fullDivisionId', ({ results }) => (results[1].player = null));
  const { data } = await dispatch(lineupSummaryApi.endpoints.getBasketballLineupSummary.initiate(asked));
  expect(data?.results.map((slot) => !!slot?.card)).toEqual([true, true, true, true, true]);
});

test.each([VexaloFootball, VexaloBasketball] as const)(
  'a draft of %s that another phone has deleted goes at the next look at it',
  async (sport) => {
    const { dispatch, getState } = await openLineupBuilder(sport);
    const { id } = [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())][1]!;
    const otherPhone = await openLineupBuilder(sport);
    await otherPhone.dispatch(deleteDraft({ draftUniqueId: id }));
    if (sport === VexaloFootball) void dispatch(fetchDraftLineups({ draftUniqueId: id }));
    else void dispatch(fetchDraft({ draftUniqueId: id }));
    await until(() => !selectDraftById(getState(), id));
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(1);
  },
);

/** The gameweeks that requests name. */
const gameweeksIn = (requests: ReturnType<typeof api.requests>) => {
  const asked = JSON.stringify(requests.map(({ path, body }) => [path, body]));
  return new Set([...asked.matchAll(/\bgw(?:_?number)?(?:":|=)(\d+)/gi)].map(([, number]) => Number(number)));
};

test.each([
  [VexaloFootball, 561],
  [VexaloBasketball, 121],
] as const)(
  'past a deadline, an open lineup and an open question of %s stay with gameweek %i',
  async (sport, number) => {
    const store = await openLineupBuilder(sport);
    const { dispatch, getState } = store;
    const isFootball = sport === VexaloFootball;
    const later = buildGameweek(number + 1, '2026-12-21T12:00:00Z', '2026-12-24T12:00:00Z', { sport });
    dispatch(getAllGameweeksForSport.fulfilled([...CALENDARS[sport], later], { arg: sport, requestId: '' }));
    const draftUniqueId = isFootball ? DEFAULT_DRAFT : planB(store).id;
    if (isFootball) await beginFootballLineup(store).pick();
    else await beginBasketballLineup(store, draftUniqueId);
    const lineup = Object.values(getState().lineups.edits)[0]!.lineup;

    jest.setSystemTime(Date.parse(CALENDARS[sport][1]!.StartDate) + 1);
    expect(selectGameweekOfLineup(getState())?.GwNumber).toBe(number);
    const competitionId = isFootballLineup(lineup) ? lineup.competitionId : lineup.competition.competition_id;
    const before = api.requests().length;
    await dispatch(filterPlayers({ competitionId }));
    dispatch(openLineupSuggestion())();
    await (isFootballLineup(lineup) ? dispatch(saveFootballLineup({ lineup })) : dispatch(saveLineup({ lineup })));
    await dispatch(editDraft({ draftUniqueId, draftName: 'Late' }));
    await dispatch(removeAllLineups({ draftUniqueId }));
    expect(gameweeksIn(api.requests().slice(before))).toEqual(new Set([number]));
  },
);

/** Past the deadline the drafts move on to a gameweek that is known. */
const openWithLaterGameweek = async () => {
  const store = await openLineupBuilder();
  const later = buildGameweek(562, '2026-12-18T12:00:00Z', '2026-12-21T12:00:00Z');
  const calendar = [...CALENDARS[VexaloFootball], later];
  store.dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloFootball, requestId: '' }));
  return store;
};

test('whoever saves a lineup after its deadline finds it where it stands, until he has left it', async () => {
  const store = await openWithLaterGameweek();
  const { dispatch, getState } = store;
  dispatch(setLineupBuilderSelectedLineup({ lineup: findFullLineup(store) }));
  jest.setSystemTime(Date.parse(CALENDARS[VexaloFootball][1]!.StartDate) + 1);
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  dispatch(showGameweekOfLineup());
  expect(selectCurrentFootballDraft(getState())?.id).toBe(DEFAULT_DRAFT);
  dispatch(gameweekOfLateLineupLeft());
  expect(selectLineupBuilderSelectedGameweek(getState())).toMatchObject({ GwNumber: 562 });
});

test('a deadline takes neither a refused lineup from the manager, nor his export to another gameweek', async () => {
  const store = await openWithLaterGameweek();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  const card = await pick();
  const draft = { draftId: selectCurrentFootballDraft(getState())!.draft_id, gameweekNumber: 561 };
  api.fault('POST_CREATE_LINEUP', '500');
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  jest.setSystemTime(Date.parse(CALENDARS[VexaloFootball][1]!.StartDate) + 1);
  await save;
  expect(selectCurrentFootballDraft(getState())).toBeUndefined();
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  dispatch(selectGameweekByOffset(-1)); // back to where it waits
  const unsaved = selectUnsavedLineup(getState()) as FootballLineupBuilderLineupRecord;
  expect(cardsOf(unsaved)).toEqual([card]);
  await dispatch(saveFootballLineup({ lineup: unsaved }));
  const before = api.requests().length;
  await dispatch(exportLineups({ force: true, draft }));
  const sent = api
    .requests()
    .slice(before)
    .filter(({ method }) => method === 'POST');
  expect(gameweeksIn(sent)).toEqual(new Set([561]));
});

test('past the last deadline that is known, a lineup waits where the drafts are', async () => {
  const store = await openLineupBuilder();
  await beginFootballLineup(store).pick();
  jest.setSystemTime(Date.parse(CALENDARS[VexaloFootball][1]!.StartDate) + 1);
  expect(selectCurrentFootballDraft(store.getState())?.id).toBe(DEFAULT_DRAFT);
  expect(selectUnsavedLineup(store.getState())).toBeDefined();
});

test('a football lineup that is saved while another sport is shown stands in its draft, also when that cannot be loaded', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const isOffered = () =>
    selectLineupBuilderDraftCompetitions(getState()).availableCompetitions.some(
      ({ id, hasMaxEntriesReached }) => id === lineup().parentCompetitionId && !hasMaxEntriesReached,
    );
  api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  expect(isOffered()).toBe(false);
  const calendar = CALENDARS[VexaloBasketball];
  dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloBasketball, requestId: '' }));
  void dispatch(changeLineupBuilderSport(VexaloBasketball));
  const drafts = holdUp('allWithLineups');
  const loading = dispatch(fetchDrafts());
  await save;
  await until(() => !!getState().footballDrafts.entities[DEFAULT_DRAFT]?.hasFailed);
  await drafts.arrived();
  // What is loaded for football ends no waiting here.
  expect(selectLineupBuilderIsLoading(getState())).toBe(true);
  drafts.letGo();
  await loading;
  expect(selectLineupBuilderDraftsForGameweek(getState()).length).toBeGreaterThan(0);
  void dispatch(changeLineupBuilderSport(VexaloFootball));
  expect(selectFootballDraftLineupsCount(getState())).toBe(count + 1);
  expect(isOffered()).toBe(false);
});

test('a sport or a gameweek that is chosen once more waits for nothing', async () => {
  const { dispatch, getState } = await openLineupBuilder(VexaloBasketball);
  expect(selectLineupBuilderIsLoading(getState())).toBe(false);
  await dispatch(changeLineupBuilderSport(VexaloBasketball));
  dispatch(changeLineupBuilderGameweekByNumber(selectLineupBuilderSelectedGameweek(getState())?.GwNumber ?? 0));
  expect(selectLineupBuilderIsLoading(getState())).toBe(false);
});

test.each([false, true])('another sport waits for its own drafts alone; those before fail: %s', async (hasFailed) => {
  const { dispatch, getState } = await openLineupBuilder();
  const calendar = CALENDARS[VexaloBasketball];
  dispatch(getAllGameweeksForSport.fulfilled(calendar, { arg: VexaloBasketball, requestId: '' }));
  if (hasFailed) api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', '500', { times: 2 });
  dispatch(setIsRefreshing(true));
  const drafts = dispatch(fetchFootballLiteDrafts());
  const lineups = dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  await dispatch(changeLineupBuilderSport(VexaloBasketball));
  expect(selectLineupBuilderIsRefreshing(getState())).toBe(false);
  dispatch(setIsRefreshing(true));
  await Promise.all([drafts, lineups]);
  const flags = [selectLineupBuilderIsLoading, selectLineupBuilderIsRefreshing, selectLineupBuilderHasFailed];
  expect(flags.map((select) => select(getState()))).toEqual([true, true, false]);
});

test('lineups are as strong before it is known where else some may be entered', async () => {
  const strengths = async () => {
    const { getState } = await openLineupBuilder();
    return Object.keys(getState().lineups.entities).map((id) => selectLineupStrengthByLineupId(getState(), id));
  };
  const known = await strengths();
  changeAnswer('groupBy=availability', () => Promise.reject(new Error('Asked to fail')));
  expect(await strengths()).toEqual(known);
});

const failToLoadDrafts = async () => {
  const store = createStore();
  const calendar = { arg: VexaloFootball, requestId: '' };
  store.dispatch(getAllGameweeksForSport.fulfilled(CALENDARS[VexaloFootball], calendar));
  api.fault('GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', '500', { times: 5 }); // an earlier test may still be asking, too
  await store.dispatch(fetchFootballLiteDrafts());
  return store;
};

test('drafts that could not be loaded are not awaited because the calendar is asked for anew', async () => {
  const { dispatch, getState } = await failToLoadDrafts();
  dispatch(getAllGameweeksForSport.pending(undefined, { arg: VexaloFootball, requestId: '' }));
  expect(selectLineupBuilderHasFailed(getState())).toBe(true);
});

test('drafts that could not be loaded stay so when their sport or gameweek is chosen once more', async () => {
  const { dispatch, getState } = await failToLoadDrafts();
  await dispatch(changeLineupBuilderSport(VexaloFootball));
  dispatch(changeLineupBuilderGameweekByNumber(selectLineupBuilderSelectedGameweek(getState())?.GwNumber ?? 0));
  expect(selectLineupBuilderHasFailed(getState())).toBe(true);
});

test('a gameweek without drafts has no lineups, which is not yet known of the next one', async () => {
  const { dispatch, getState } = createStore();
  dispatch(getAllGameweeksForSport.fulfilled(CALENDARS[VexaloFootball], { arg: VexaloFootball, requestId: '' }));
  changeAnswer(GET_LINEUP_BUILDER_DRAFTS_ENDPOINT, (answer) => delete answer.drafts);
  await dispatch(fetchFootballLiteDrafts());
  expect(selectAreFootballLineupsKnown(getState())).toBe(true);
  dispatch(selectGameweekByOffset(-1));
  expect(selectAreFootballLineupsKnown(getState())).toBe(false);
});

test('a draft that is opened during a save loads, though the save loads its own after it', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const other = selectAllFootballDrafts(getState()).find(({ id }) => id !== DEFAULT_DRAFT)!;
  const lineups = holdUp(`${other.draft_id}/lineups`);
  const save = dispatch(saveFootballLineup({ lineup: findFullLineup(store) }));
  dispatch(setDraftSelectedId(other.id));
  const loading = dispatch(fetchAllLineupsForDraft({ draftUniqueId: other.id }));
  await lineups.arrived();
  await save;
  lineups.letGo();
  await loading;
  expect(selectCurrentFootballDraft(getState())).toMatchObject({ id: other.id, leagues: expect.any(Array) });
  expect(selectFootballDraftLineupsCount(getState())).toBe(other.total_lineups);
});

test('a basketball lineup that is saved while another gameweek is shown stands in its draft, and its division is taken', async () => {
  const store = await openLineupBuilder(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = planB(store);
  const lineup = await beginBasketballLineup(store, id);
  const isOffered = () =>
    selectAvailableCompetitionsInDraft(getState(), id).some(
      ({ division_id }) => division_id === lineup.competition.competition_id,
    );
  api.fault('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', '500');
  const save = dispatch(saveLineup({ lineup }));
  dispatch(leaveLineup());
  expect(isOffered()).toBe(false);
  dispatch(selectGameweekByOffset(-1));
  await save;
  await dispatch(fetchDrafts());
  dispatch(selectGameweekByOffset(1));
  expect(selectLineupsForDraft(getState(), id).map(cardsOf)).toContainEqual(cardsOf(lineup));
  expect(isOffered()).toBe(false);
});

test('a lineup that was refused while the manager looked elsewhere waits for him, and no export goes without it', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  const card = await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  const save = dispatch(saveFootballLineup({ lineup: lineup() }));
  dispatch(selectGameweekByOffset(-1));
  await save;
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  dispatch(selectGameweekByOffset(1));
  const unsaved = selectUnsavedLineup(getState()) as FootballLineupBuilderLineupRecord;
  expect(cardsOf(unsaved)).toEqual([card]);
  await dispatch(exportLineups({ force: true }));
  expect(selectLastExportedBatch(getState())).toBeNull();
  await dispatch(saveFootballLineup({ lineup: unsaved }));
  await dispatch(exportLineups({ force: true }));
  expect(selectLastExportedBatch(getState())).not.toBeNull();
});

test('changes that are given up are gone, also those made since a save that is on its way', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { id, cards } = findFullLineup(store);
  const held = () => selectLineupBuilderFootballLineupById(getState(), id)!;
  const takeOut = (place: number) => dispatch(emptyPosition(id, cards[place]!.card.TokenId));
  const reloadInVain = () => {
    api.fault('GET_DRAFT_LINEUPS_ENDPOINT', '500', { times: 2 });
    return dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  };
  dispatch(setLineupBuilderSelectedLineup({ lineup: held() }));
  takeOut(0);
  dispatch(leaveLineup());
  await reloadInVain();
  expect(held().cards).toEqual(cards);

  takeOut(0);
  const save = dispatch(saveFootballLineup({ lineup: held() }));
  takeOut(1);
  dispatch(leaveLineup());
  await save;
  await reloadInVain();
  expect(cardsOf(held()).filter(Boolean)).toEqual(cardsOf({ cards }).slice(1));
});

test('a new lineup that is deleted while it is being saved never shows, and the server has it no more', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const counts = new Set<number>();
  store.subscribe(() => counts.add(selectFootballDraftLineupsCount(getState())));
  const given = { lineup: lineup() };
  // A second tap asks for nothing.
  await Promise.all(
    [saveFootballLineup, deleteFootballLineup, deleteFootballLineup].map((run) => dispatch(run(given))),
  );
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect([...counts]).toEqual([count]);
  expect(api.requests('DELETE_LINEUP').filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('a lineup whose deletion is refused keeps its changes', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { id, cards } = findFullLineup(store);
  dispatch(emptyPosition(id, cards[0]!.card.TokenId));
  api.fault('DELETE_LINEUP', '500');
  const deletion = dispatch(deleteFootballLineup({ lineup: selectLineupBuilderFootballLineupById(getState(), id)! }));
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  await deletion;
  expect(selectUnsavedLineup(getState())?.cards[0]).toBeNull();
});

describe.each([
  ['of one draft', ({ dispatch }: Store, draftUniqueId: string) => dispatch(fetchDraft({ draftUniqueId }))],
  ['of all drafts', ({ dispatch }: Store) => dispatch(fetchDrafts())],
])('an answer %s from before does not bring back', (_, ask) => {
  test.each<[string, (id: string, store: Store) => Promise<unknown>, number[]]>([
    [
      'a lineup',
      (id, { dispatch, getState }) => dispatch(deleteLineup({ lineup: selectLineupsForDraft(getState(), id)[0]! })),
      [3, 0],
    ],
    ['all lineups', (draftUniqueId, { dispatch }) => dispatch(removeAllLineups({ draftUniqueId })), [3, 0]],
    ['a draft', (draftUniqueId, { dispatch }) => dispatch(deleteDraft({ draftUniqueId })), [3]],
  ])('%s', async (__, remove, left) => {
    const store = await openLineupBuilder(VexaloBasketball);
    const { id } = planB(store);
    const before = holdUp('allWithLineups');
    const reload = ask(store, id);
    await before.arrived();
    await remove(id, store);
    before.letGo();
    await reload;
    const state = store.getState();
    const drafts = selectLineupBuilderDraftsForGameweek(state);
    expect(drafts.map((draft) => selectLineupsForDraft(state, draft.id).length)).toEqual(left);
  });
});

test.each([false, true])(
  'candidates that come after their lineup was left do not pass for those of the next one',
  async (quietly) => {
    const store = await openLineupBuilder(VexaloBasketball);
    const { dispatch, getState } = store;
    await beginBasketballLineup(store, planB(store).id);
    const late = holdUp('nbaLineupBuilder');
    const competitionId = selectLineupBuilderSelectedCompetitionId(getState());
    const asking = dispatch(filterPlayers({ competitionId, quietly }));
    await late.arrived();
    dispatch(resetSelectedLineup());
    late.letGo();
    await asking;
    expect(selectLineupBuilderBasketballCards(getState())).toEqual([]);
  },
);

test('an answer from before does not hide a lineup that was saved while all drafts were loading', async () => {
  const store = await openLineupBuilder(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = planB(store);
  const lineup = await beginBasketballLineup(store, id);
  const before = holdUp('allWithLineups');
  const refresh = dispatch(fetchDraft({ draftUniqueId: id }));
  await before.arrived();
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 50);
  const saving = dispatch(saveLineup({ lineup }));
  await until(() => api.requests('POST_CREATE_BASKETBALL_LINEUP').length > 0);
  api.delay('GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', 200);
  void dispatch(fetchDrafts());
  await saving;
  before.letGo();
  await refresh;
  expect(selectLineupsForDraft(getState(), id).map(cardsOf)).toContainEqual(cardsOf(lineup));
});

test('after a sign-out nothing is left of a save, and no export goes out that waited for it', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const lineup = findFullLineup(store);
  api.delay('POST_CREATE_LINEUP', 50);
  const changes = [dispatch(saveFootballLineup({ lineup })), dispatch(exportLineups({ force: true }))];
  await until(() => api.requests('POST_CREATE_LINEUP').some(({ method }) => method === 'PUT'));
  await dispatch(userLoggedOut({ skipRequest: true }));
  await Promise.all(changes);
  expect(api.requests('POST_EXPORT_LUB_DRAFT_ENDPOINT')).toEqual([]);
  expect(getState().lineups).toMatchObject({ ids: [], edits: {}, leaving: {} });
});

test.each([VexaloFootball, VexaloBasketball])(
  'a new draft of %s is there when the manager has looked elsewhere',
  async (sport) => {
    const { dispatch, getState } = await openLineupBuilder(sport);
    const names = () =>
      [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())].map(
        (draft) => draft.draft_name,
      );
    const making = dispatch(createDraft({ draftName: 'Plan C' }));
    dispatch(selectGameweekByOffset(1));
    await making;
    dispatch(selectGameweekByOffset(-1));
    expect(names()).toContain('Plan C');
  },
);

test('a copy of a draft holds the lineup that was on its way there', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  api.delay('POST_CREATE_LINEUP', 50);
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  await saving;
  const { competitionId } = lineup();
  const copies = Object.values(getState().lineups.entities).filter(
    (one) => isFootballLineup(one) && one.competitionId === competitionId && one.draftUniqueId !== DEFAULT_DRAFT,
  );
  expect(copies).toHaveLength(1);
});

test('a football suggestion knows the lineup that was on its way', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  api.delay('POST_CREATE_LINEUP', 50);
  void dispatch(saveFootballLineup({ lineup: lineup() }));
  const held = cardsOf(lineup()).filter(Boolean);
  beginFootballLineup(store);
  dispatch(openLineupSuggestion());
  await until(() => !selectLineupSuggestionIsLoading(getState()));
  const suggested = Object.values(selectLatestLineupFootball(getState())).map((entry) => entry?.card.TokenId);
  expect(suggested.filter(Boolean)).toHaveLength(5);
  expect(suggested).not.toContain(held[0]);
});

test('a copy of a draft whose lineups are being removed is empty', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  api.delay('REMOVE_ALL_LINEUPS', 100);
  void dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT }));
  await dispatch(duplicateDraft({ draft: selectCurrentFootballDraft(getState())! }));
  expect(selectCurrentFootballDraft(getState())?.id).not.toBe(DEFAULT_DRAFT);
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test('a lineup that is refused while its draft is being deleted opens again only if the draft stays', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  const card = await pick();
  api.fault('POST_CREATE_LINEUP', '500');
  api.fault('DELETE_DRAFT', '500');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  const deletion = dispatch(deleteDraft({ draftUniqueId: DEFAULT_DRAFT }));
  await saving;
  expect(selectUnsavedLineup(getState())).toBeUndefined();
  await deletion;
  expect(cardsOf(selectUnsavedLineup(getState())!)).toEqual([card]);
});

test('a draft is deleted while a lineup of another one is still being saved', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const other = selectAllFootballDrafts(getState()).find(({ id }) => id !== DEFAULT_DRAFT)!;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const answer = holdUp('/lineups/new');
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await answer.arrived();
  await dispatch(deleteDraft({ draftUniqueId: other.id }));
  expect(selectAllFootballDrafts(getState()).map(({ id }) => id)).toEqual([DEFAULT_DRAFT]);
  answer.letGo();
  await saving;
});

test('a lineup that is on its way goes with all others of its draft', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const { lineup, pick } = beginFootballLineup(store);
  await pick();
  const saving = dispatch(saveFootballLineup({ lineup: lineup() }));
  await dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT }));
  await saving;
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(selectFootballDraftLineupsCount(getState())).toBe(0);
});

test.each([VexaloFootball, VexaloBasketball] as const)(
  'a draft of %s that is being deleted takes no lineup any more, unless it stays',
  async (sport) => {
    const { dispatch, getState } = await openLineupBuilder(sport);
    const [, draft] = [...selectAllFootballDrafts(getState()), ...selectAllLineupBuilderDrafts(getState())];
    dispatch(draftChosen(draft!.id));
    const chosen = selectCurrentFootballDraft(getState())?.id;
    api.fault('DELETE_DRAFT', '500');
    const refusal = dispatch(deleteDraft({ draftUniqueId: draft!.id }));
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(1);
    expect(selectCurrentFootballDraft(getState())?.id).not.toBe(draft!.id);
    await refusal;
    expect(selectNumberOfDraftsForGameWeek(getState())).toBe(2);
    // Otherwise whoever tries again would remove what is in another one.
    expect(selectCurrentFootballDraft(getState())?.id).toBe(chosen);
  },
);

test('a draft whose lineups are being removed is empty and free at once, and what is saved meanwhile stays', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const count = selectFootballDraftLineupsCount(getState());
  const places = () =>
    selectLineupBuilderDraftCompetitions(getState()).knownCompetitions.reduce(
      (sum, { currentNbEntries = 0, multiEntryTeams }) => sum + currentNbEntries + (multiEntryTeams?.used?.length ?? 0),
      0,
    );
  const remove = () => dispatch(removeAllLineups({ draftUniqueId: DEFAULT_DRAFT }));
  const taken = places();
  api.fault('REMOVE_ALL_LINEUPS', '500');
  const refusal = remove();
  expect([selectFootballDraftLineupsCount(getState()), places()]).toEqual([0, 0]);
  await refusal;
  expect([selectFootballDraftLineupsCount(getState()), places()]).toEqual([count, taken]);

  const { lineup, pick } = beginFootballLineup(store);
  const card = await pick();
  api.delay('REMOVE_ALL_LINEUPS', 200);
  await Promise.all([remove(), dispatch(saveFootballLineup({ lineup: lineup() }))]);
  await dispatch(fetchAllLineupsForDraft({ draftUniqueId: DEFAULT_DRAFT }));
  expect(Object.values(getState().lineups.entities).map(cardsOf)).toEqual([[card]]);
});

const deleteFirst = ({ dispatch, getState }: Store, id: string) =>
  dispatch(deleteLineup({ lineup: selectLineupsForDraft(getState(), id)[0]! }));
const removeAll = ({ dispatch }: Store, draftUniqueId: string) => dispatch(removeAllLineups({ draftUniqueId }));
test.each([
  ['is deleted', deleteFirst, undefined],
  ['goes with all others', removeAll, undefined],
  ['cannot be deleted', deleteFirst, 'POST_CREATE_BASKETBALL_LINEUP'],
  ['cannot go with all others', removeAll, 'REMOVE_ALL_LINEUPS'],
] as const)('where a basketball lineup %s, the next one takes its place', async (_, remove, refused) => {
  const store = await openLineupBuilder(VexaloBasketball);
  const { dispatch, getState } = store;
  const { id } = planB(store);
  const [old] = selectLineupsForDraft(getState(), id);
  const division = () =>
    selectAvailableCompetitionsInDraft(getState(), id).find(
      ({ division_id }) => division_id === old!.competition.competition_id,
    );
  expect(division()).toBeUndefined();
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 100);
  api.delay('REMOVE_ALL_LINEUPS', 100);
  if (refused) api.fault(refused, '500');
  const removal = remove(store, id);
  expect(division()).toMatchObject({ max_lineups_reached: false });
  const draftId = getState().lineupBuilderDrafts.entities[id]!.draft_id;
  dispatch(emptyLineupCreated({ competition: division()!, draftId, draftUniqueId: id }));
  const cards = old!.cards.slice(0, 1);
  dispatch(setLineupCards({ lineupId: old!.id, cards }));
  await removal;
  const lineup = selectSelectedAmericanLineup(getState())!;
  expect(selectUnsavedLineup(getState())?.cards).toEqual(cards);
  await dispatch(saveLineup({ lineup }));
  await dispatch(fetchDraft({ draftUniqueId: id }));
  expect(selectLineupsForDraft(getState(), id).map(({ cards }) => cards.filter(Boolean))).toHaveLength(1);
  expect(cardsOf(selectLineupsForDraft(getState(), id)[0]!).filter(Boolean)).toEqual(cardsOf(lineup));
});

test('a new draft is shown once it is there, unless the manager has chosen another one since', async () => {
  const store = await openLineupBuilder();
  const { dispatch, getState } = store;
  const [draft, other] = selectAllFootballDrafts(getState());
  const copy = async (meanwhile: () => unknown) => {
    const copying = dispatch(duplicateDraft({ draft: draft! }));
    meanwhile();
    await copying;
    return selectCurrentFootballDraft(getState())!.id;
  };
  expect(await copy(() => dispatch(draftChosen(other!.id)))).toBe(other!.id);
  // To have looked at a lineup is no choice.
  const lineup = findFullLineup(store);
  const shown = await copy(() => dispatch(setLineupBuilderSelectedLineup({ lineup })));
  expect([draft!.id, other!.id]).not.toContain(shown);
  // But whoever saves one wants to see it.
  const save = () => dispatch(saveFootballLineup({ lineup }));
  await save();
  expect(selectCurrentFootballDraft(getState())!.id).toBe(lineup.draftUniqueId);
  expect(await copy(save)).toBe(lineup.draftUniqueId);
});

test('candidates that come anew after some hours take the place of the old ones', async () => {
  const store = await openLineupBuilder(VexaloBasketball);
  const { dispatch, getState } = store;
  await beginBasketballLineup(store, planB(store).id);
  dispatch(addPlayersDisplayedBatch());
  const competitionId = selectLineupBuilderSelectedCompetitionId(getState());
  const update = () => dispatch(filterPlayers({ competitionId, quietly: true }));
  const before = selectLineupBuilderBasketballCards(getState());
  const waiting = holdUp('nbaLineupBuilder');
  const asking = update();
  await waiting.arrived();
  expect(selectLineupBuilderBasketballCards(getState())).toBe(before);
  expect(getState().lineupBuilder.playersLoading).toBe(false);
  waiting.letGo();
  await asking;
  expect(selectLineupBuilderBasketballCards(getState())).not.toBe(before);
  expect(selectLineupBuilderBasketballCards(getState())).toEqual(before);

  api.fault('GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT', '500');
  await update();
  expect(getState().lineupBuilder.playersFailed).toBe(false);
  expect(selectLineupBuilderBasketballCards(getState())).toEqual(before);
});
