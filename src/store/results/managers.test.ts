import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy } from '@/constants/watchlists';
import { setGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSlice';
import { fetchGameweekTournaments } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { buildGameweek, LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import {
  refreshManagersPerformance,
  updateManagersSelectedTournament,
  updateManagersSelectedWatchlistId,
} from './managersChoices';
import { getManagersPerformance, getManagersWatchlists } from './managersOperations';
import {
  selectEnabledManagerWatchlists,
  selectAreManagersMissing,
  selectManagersInWatchlist,
  selectManagersPerformance,
  selectManagersSelectedWatchlist,
  selectManagersToDisplay,
} from './managersSelectors';
import { addManagersNextBatch } from './managersSlice';
import {
  addManagersToWatchList,
  createManagersWatchList,
  deleteManagersWatchList,
  editManagersWatchList,
} from './managersWatchlistChanges';
import { resetManagersWatchlistEditor, toggleChosenManager } from './managersWatchlistEditorSlice';

const api = testApi();

/** Creates a store with Marie's watchlists and selects "Rivals", which has 65 managers. */
const createStoreWithRivals = async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const scarcity = TradableUppercaseScarcities.Limited;
  await store.dispatch(fetchGameweekTournaments({ gameweek: LIVE_GAMEWEEK, sport: Sports.VexaloFootball, scarcity }));
  await store.dispatch(getManagersWatchlists());
  const rivals = selectEnabledManagerWatchlists(store.getState()).find(({ name }) => name === 'Rivals')!;
  await store.dispatch(updateManagersSelectedWatchlistId(rivals.id));
  return { store, rivalsId: rivals.id };
};
type Store = Awaited<ReturnType<typeof createStoreWithRivals>>['store'];
const getSelectedWatchlistName = (store: Store) => selectManagersSelectedWatchlist(store.getState())?.name;
const getMembers = (store: Store) => selectManagersInWatchlist(store.getState());

test('shows the managers of a watchlist in batches of 30 and restores the selected watchlist after a restart', async () => {
  const { store, rivalsId } = await createStoreWithRivals();
  const countShownManagers = () => selectManagersToDisplay(store.getState()).length;
  const managerCounts = [countShownManagers()];
  for (let i = 0; i < 2; i++) {
    store.dispatch(addManagersNextBatch());
    managerCounts.push(countShownManagers());
  }
  expect(managerCounts).toEqual([30, 60, 65]);
  const restartedStore = createStore();
  await restartedStore.dispatch(hydrateCache());
  expect(restartedStore.getState().managers.selectedWatchlistId).toBe(rivalsId);
});

test('refetches on pull to refresh after a minute, or immediately if the last request failed', async () => {
  const { store, rivalsId } = await createStoreWithRivals();
  const countRequests = async (elapsedMs: number) => {
    const previousCount = api.requests('GET_MANAGERS_PERFORMANCE_ENDPOINT').length;
    jest.setSystemTime(Date.parse(store.getState().managers.lastFetchTime) + elapsedMs);
    await store.dispatch(refreshManagersPerformance());
    return api.requests('GET_MANAGERS_PERFORMANCE_ENDPOINT').length - previousCount;
  };
  expect([await countRequests(59_999), await countRequests(60_000)]).toEqual([0, 1]);
  api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', '500');
  await store.dispatch(updateManagersSelectedWatchlistId(rivalsId));
  expect([await countRequests(1000), await countRequests(1000)]).toEqual([1, 0]);
});

test('keeps all loaded batches visible after a refetch, even if it fails', async () => {
  const { store } = await createStoreWithRivals();
  store.dispatch(addManagersNextBatch());
  await store.dispatch(getManagersPerformance());
  for (const fault of ['500', 'emptyRecord'] as const) {
    api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', fault);
    await store.dispatch(getManagersPerformance());
  }
  expect(selectManagersToDisplay(store.getState())).toHaveLength(60);
  expect(store.getState().managers.hasFailed).toBe(false);
});

test('ignores a late response for a tournament that is no longer selected', async () => {
  const { store } = await createStoreWithRivals();
  const selectTournament = (id: string) => store.dispatch(updateManagersSelectedTournament(id));
  api.delay('GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT', 300);
  const lateRequest = selectTournament('-global-all_star-division-5');
  api.delay('GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT', 0);
  await selectTournament('-global-all_star-division-4');
  const shownManagers = selectManagersPerformance(store.getState());
  expect(shownManagers.some((entry) => 'lineup' in entry && entry.lineup)).toBe(true);
  await lateRequest;
  expect(selectManagersPerformance(store.getState())).toBe(shownManagers);
});

test('treats the managers as missing once the tournaments of another gameweek have loaded', async () => {
  const { store } = await createStoreWithRivals();
  await store.dispatch(updateManagersSelectedTournament('-global-all_star-division-5'));
  const nextGameweek = buildGameweek(559, '2026-12-08T12:00Z', '2026-12-11T11:30Z', { Id: 'football-gw0559' });
  store.dispatch(selectedGameweekChanged(nextGameweek));
  await store.dispatch(getManagersPerformance());
  expect(selectAreManagersMissing(store.getState())).toBe(false);
  await store.dispatch(updateGameweekTournaments());
  expect(selectAreManagersMissing(store.getState())).toBe(true);
  await store.dispatch(getManagersPerformance());
  expect(selectAreManagersMissing(store.getState())).toBe(false);
  expect(selectManagersPerformance(store.getState()).some((entry) => 'lineup' in entry)).toBe(true);
});

test('treats the managers as missing once a watchlist is selected, even if a tournament was selected before', async () => {
  const { store } = await createStoreWithRivals();
  await store.dispatch(updateManagersSelectedWatchlistId(''));
  await store.dispatch(updateManagersSelectedTournament('-global-all_star-division-5'));
  expect(selectAreManagersMissing(store.getState())).toBe(false);
  await store.dispatch(getManagersWatchlists());
  expect(selectAreManagersMissing(store.getState())).toBe(true);
});

describe('a watchlist of managers', () => {
  const [noah, nina] = ['noah-tressigny', 'nina-valcroze'].map((Slug) => ({ Slug, Nickname: Slug }));

  test('is created with the chosen managers, and selected', async () => {
    const { store } = await createStoreWithRivals();
    store.dispatch(resetManagersWatchlistEditor({ name: 'Friends', privacy: WatchlistPrivacy.Public }));
    for (const manager of [noah!, nina!, noah!]) store.dispatch(toggleChosenManager(manager));
    await store.dispatch(createManagersWatchList());
    expect(getSelectedWatchlistName(store)).toBe('Friends');
    await store.dispatch(getManagersPerformance());
    expect(getMembers(store)?.map(({ Slug }) => Slug)).toEqual([nina!.Slug]);
  });

  test('is listed once if the watchlists are refetched before its managers are added', async () => {
    const { store } = await createStoreWithRivals();
    store.dispatch(resetManagersWatchlistEditor({ name: 'Friends', selected: [nina!] }));
    api.delay('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 200);
    const creation = store.dispatch(createManagersWatchList());
    await waitUntil(() => api.requests('POST_ADD_WATCHLIST_ITEMS_ENDPOINT').length > 0);
    await store.dispatch(getManagersWatchlists());
    await creation;
    const newWatchlists = selectEnabledManagerWatchlists(store.getState()).filter(({ name }) => name === 'Friends');
    expect(newWatchlists).toMatchObject([{ nbItems: 1 }]);
  });

  test.each(['500', 'null'] as const)('shows an error if adding managers fails with %s', async (response) => {
    const { store, rivalsId } = await createStoreWithRivals();
    store.dispatch(resetManagersWatchlistEditor({ members: getMembers(store), selected: [nina!] }));
    api.fault('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', response);
    expect(await store.dispatch(addManagersToWatchList(rivalsId))).toBe(false);
    expect(store.getState().utils.snackbarMessage).toBe('Save failed');
  });

  test('keeps its name and managers until the server accepts an edit', async () => {
    const { store, rivalsId } = await createStoreWithRivals();
    const allMembers = getMembers(store)!;
    store.dispatch(resetManagersWatchlistEditor({ name: 'Foes', members: allMembers, selected: allMembers.slice(1) }));
    api.fault('EDIT_MANAGERS_WATCH_LIST', '500');
    const rejectedAction = await store.dispatch(editManagersWatchList({ watchlistId: rivalsId }));
    expect([editManagersWatchList.fulfilled.match(rejectedAction), getSelectedWatchlistName(store)]).toEqual([
      false,
      'Rivals',
    ]);
    expect(store.getState().managersWatchlistEditor.selected).toHaveLength(64);

    await store.dispatch(editManagersWatchList({ watchlistId: rivalsId }));
    expect(selectWatchlistById(store.getState(), rivalsId)).toMatchObject({ name: 'Foes', nbItems: 64 });
    await store.dispatch(getManagersPerformance());
    expect(getMembers(store)).toHaveLength(64);
  });

  test('stays without a removed manager if others are added before it is refetched', async () => {
    const { store, rivalsId } = await createStoreWithRivals();
    const members = getMembers(store)!;
    const [removedManager, ...others] = members;
    store.dispatch(resetManagersWatchlistEditor({ name: 'Rivals', members, selected: others }));
    const removal = store.dispatch(editManagersWatchList({ watchlistId: rivalsId }));
    store.dispatch(resetManagersWatchlistEditor({ members, selected: [nina!] })); // opens the sheet for adding managers
    await removal;
    await store.dispatch(addManagersToWatchList(rivalsId));
    await store.dispatch(getManagersPerformance());
    const slugs = getMembers(store)?.map(({ Slug }) => Slug);
    expect([slugs?.includes(nina!.Slug), slugs?.includes(removedManager!.Slug)]).toEqual([true, false]);
  });

  test('gets no managers of a new watchlist whose creation ends while others are being chosen', async () => {
    const { store, rivalsId } = await createStoreWithRivals();
    store.dispatch(resetManagersWatchlistEditor({ name: 'Friends', selected: [nina!] }));
    const creation = store.dispatch(createManagersWatchList());
    store.dispatch(resetManagersWatchlistEditor({ members: getMembers(store), selected: [noah!] }));
    await creation;
    await store.dispatch(getManagersPerformance());
    await store.dispatch(addManagersToWatchList(rivalsId));
    await store.dispatch(updateManagersSelectedWatchlistId(rivalsId));
    const slugs = getMembers(store)?.map(({ Slug }) => Slug);
    expect([slugs?.includes(noah!.Slug), slugs?.includes(nina!.Slug)]).toEqual([true, false]);
  });

  test('has no known members while they are loading or after a failure', async () => {
    const { store, rivalsId } = await createStoreWithRivals();
    const [, emptyWatchlistId] = selectEnabledManagerWatchlists(store.getState())
      .map(({ id }) => id)
      .sort((a) => (a === rivalsId ? -1 : 1));
    const response = store.dispatch(updateManagersSelectedWatchlistId(emptyWatchlistId!));
    expect(getMembers(store)).toBeUndefined();
    await response;
    expect(getMembers(store)).toEqual([]);
    api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', '500');
    await store.dispatch(updateManagersSelectedWatchlistId(rivalsId));
    expect(getMembers(store)).toBeUndefined();
    await store.dispatch(getManagersPerformance());
    store.dispatch(resetManagersWatchlistEditor({ members: getMembers(store), selected: [] }));
    await store.dispatch(addManagersToWatchList(rivalsId));
    expect(selectWatchlistById(store.getState(), rivalsId)?.nbItems).toBe(65);
  });

  test.each([
    ['others remain', 1],
    ['none remains', 3],
  ])('is deselected if it was deleted on another device and %s', async (_, deletedCount) => {
    const { store, rivalsId } = await createStoreWithRivals();
    const watchlistIds = store.getState().managers.managersWatchlistsIds;
    const deletedIds = [rivalsId, ...watchlistIds.filter((id) => id !== rivalsId)].slice(0, deletedCount);
    for (const id of deletedIds) await fetch(`${api.url}apiv2/watchlists/id/${id}`, { method: 'DELETE' });
    await store.dispatch(getManagersPerformance());
    await waitUntil(() => store.getState().managers.selectedWatchlistId !== rivalsId);
    await waitUntil(() => !store.getState().managers.isLoading);
    const { managersWatchlistsIds, selectedWatchlistId, hasFailed } = store.getState().managers;
    expect([selectedWatchlistId, hasFailed]).toEqual([managersWatchlistsIds[0] ?? '', false]);
  });

  test('is replaced by the first remaining watchlist when it is deleted', async () => {
    const { store, rivalsId } = await createStoreWithRivals();
    await store.dispatch(deleteManagersWatchList({ watchlistId: rivalsId }));
    expect(getSelectedWatchlistName(store)).toBe('Nobody yet');
    await store.dispatch(deleteManagersWatchList({ watchlistId: store.getState().managers.selectedWatchlistId }));
    expect(store.getState().managers).toMatchObject({ selectedWatchlistId: '', isLoading: false });
  });
});
