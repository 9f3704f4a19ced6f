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
import { until } from '@/testing/until';
import {
  refreshManagersPerformance,
  updateManagersSelectedTournament,
  updateManagersSelectedWatchlistId,
} from './managersChoices';
import { getManagersPerformance, getManagersWatchlists } from './managersOperations';
import {
  selectActivatedManagersWatchlists,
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
import { startManagersWatchlist, toggleChosenManager } from './managersWatchlistEditorSlice';

const api = testApi();

/** With Marie's watchlists, of which "Rivals" with its 65 managers is shown. */
const storeWithRivals = async () => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  store.dispatch(setGameweekCenterSport({ sport: Sports.VexaloFootball }));
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const scarcity = TradableUppercaseScarcities.Limited;
  await store.dispatch(fetchGameweekTournaments({ gameweek: LIVE_GAMEWEEK, sport: Sports.VexaloFootball, scarcity }));
  await store.dispatch(getManagersWatchlists());
  const rivals = selectActivatedManagersWatchlists(store.getState()).find(({ name }) => name === 'Rivals')!;
  await store.dispatch(updateManagersSelectedWatchlistId(rivals.id));
  return { store, rivals: rivals.id };
};
type Store = Awaited<ReturnType<typeof storeWithRivals>>['store'];
const shownName = (store: Store) => selectManagersSelectedWatchlist(store.getState())?.name;
const members = (store: Store) => selectManagersInWatchlist(store.getState());

test('30 managers of a watchlist show at first, then the others; the choice survives a restart', async () => {
  const { store, rivals } = await storeWithRivals();
  const count = () => selectManagersToDisplay(store.getState()).length;
  const counts = [count()];
  for (let i = 0; i < 2; i++) {
    store.dispatch(addManagersNextBatch());
    counts.push(count());
  }
  expect(counts).toEqual([30, 60, 65]);
  const restarted = createStore();
  await restarted.dispatch(hydrateCache());
  expect(restarted.getState().managers.selectedWatchlistId).toBe(rivals);
});

test('a pull asks again after a minute, and at once where the managers could not be had', async () => {
  const { store, rivals } = await storeWithRivals();
  const asks = async (after: number) => {
    const before = api.requests('GET_MANAGERS_PERFORMANCE_ENDPOINT').length;
    jest.setSystemTime(Date.parse(store.getState().managers.lastFetchTime) + after);
    await store.dispatch(refreshManagersPerformance());
    return api.requests('GET_MANAGERS_PERFORMANCE_ENDPOINT').length - before;
  };
  expect([await asks(59_999), await asks(60_000)]).toEqual([0, 1]);
  api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', '500');
  await store.dispatch(updateManagersSelectedWatchlistId(rivals));
  expect([await asks(1000), await asks(1000)]).toEqual([1, 0]);
});

test('a list that is being read stays as long as it is, also when it cannot be had anew', async () => {
  const { store } = await storeWithRivals();
  store.dispatch(addManagersNextBatch());
  await store.dispatch(getManagersPerformance());
  for (const fault of ['500', 'emptyRecord'] as const) {
    api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', fault);
    await store.dispatch(getManagersPerformance());
  }
  expect(selectManagersToDisplay(store.getState())).toHaveLength(60);
  expect(store.getState().managers.hasFailed).toBe(false);
});

test('a tournament that was left doesn’t fill the list of the one that is shown', async () => {
  const { store } = await storeWithRivals();
  const choose = (id: string) => store.dispatch(updateManagersSelectedTournament(id));
  api.delay('GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT', 300);
  const late = choose('-global-all_star-division-5');
  api.delay('GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT', 0);
  await choose('-global-all_star-division-4');
  const shown = selectManagersPerformance(store.getState());
  expect(shown.some((one) => 'lineup' in one && one.lineup)).toBe(true);
  await late;
  expect(selectManagersPerformance(store.getState())).toBe(shown);
});

test('a chosen tournament is asked for once the tournaments of another gameweek are known', async () => {
  const { store } = await storeWithRivals();
  await store.dispatch(updateManagersSelectedTournament('-global-all_star-division-5'));
  const next = buildGameweek(559, '2026-12-08T12:00Z', '2026-12-11T11:30Z', { Id: 'football-gw0559' });
  store.dispatch(selectedGameweekChanged(next));
  await store.dispatch(getManagersPerformance());
  expect(selectAreManagersMissing(store.getState())).toBe(false);
  await store.dispatch(updateGameweekTournaments());
  expect(selectAreManagersMissing(store.getState())).toBe(true);
  await store.dispatch(getManagersPerformance());
  expect(selectAreManagersMissing(store.getState())).toBe(false);
  expect(selectManagersPerformance(store.getState()).some((one) => 'lineup' in one)).toBe(true);
});

describe('a watchlist of managers', () => {
  const [ann, bob] = ['noah-tressigny', 'nina-valcroze'].map((Slug) => ({ Slug, Nickname: Slug }));

  test('is made with whom it is to hold, and shown', async () => {
    const { store } = await storeWithRivals();
    store.dispatch(startManagersWatchlist({ name: 'Friends', privacy: WatchlistPrivacy.Public }));
    for (const manager of [ann!, bob!, ann!]) store.dispatch(toggleChosenManager(manager));
    await store.dispatch(createManagersWatchList());
    expect(shownName(store)).toBe('Friends');
    await store.dispatch(getManagersPerformance());
    expect(members(store)?.map(({ Slug }) => Slug)).toEqual([bob!.Slug]);
  });

  test.each(['500', 'null'] as const)('gets nobody after the answer %s, and that is told', async (answer) => {
    const { store, rivals } = await storeWithRivals();
    store.dispatch(startManagersWatchlist({ members: members(store), chosen: [bob!] }));
    api.fault('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', answer);
    expect(await store.dispatch(addManagersToWatchList(rivals))).toBe(false);
    expect(store.getState().utils.snackbarMessage).toBe('Save failed');
  });

  test('keeps all that it has when the server refuses a change', async () => {
    const { store, rivals } = await storeWithRivals();
    const all = members(store)!;
    store.dispatch(startManagersWatchlist({ name: 'Foes', members: all, chosen: all.slice(1) }));
    api.fault('EDIT_MANAGERS_WATCH_LIST', '500');
    const refused = await store.dispatch(editManagersWatchList({ watchlistId: rivals }));
    expect([editManagersWatchList.fulfilled.match(refused), shownName(store)]).toEqual([false, 'Rivals']);
    expect(store.getState().managersWatchlistEditor.chosen).toHaveLength(64);

    await store.dispatch(editManagersWatchList({ watchlistId: rivals }));
    expect(selectWatchlistById(store.getState(), rivals)).toMatchObject({ name: 'Foes', nbItems: 64 });
    await store.dispatch(getManagersPerformance());
    expect(members(store)).toHaveLength(64);
  });

  test('is not known while its managers are awaited, or could not be had', async () => {
    const { store, rivals } = await storeWithRivals();
    const [, empty] = selectActivatedManagersWatchlists(store.getState())
      .map(({ id }) => id)
      .sort((a) => (a === rivals ? -1 : 1));
    const answer = store.dispatch(updateManagersSelectedWatchlistId(empty!));
    expect(members(store)).toBeUndefined();
    await answer;
    expect(members(store)).toEqual([]);
    api.fault('GET_MANAGERS_PERFORMANCE_ENDPOINT', '500');
    await store.dispatch(updateManagersSelectedWatchlistId(rivals));
    expect(members(store)).toBeUndefined();
    await store.dispatch(getManagersPerformance());
    store.dispatch(startManagersWatchlist({ members: members(store), chosen: [] }));
    await store.dispatch(addManagersToWatchList(rivals));
    expect(selectWatchlistById(store.getState(), rivals)?.nbItems).toBe(65);
  });

  test.each([
    ['another one is left', 1],
    ['none is left', 3],
  ])('is shown no more when another phone has deleted it and %s', async (_, deleted) => {
    const { store, rivals } = await storeWithRivals();
    const ids = store.getState().managers.managersWatchlistsIds;
    const gone = [rivals, ...ids.filter((id) => id !== rivals)].slice(0, deleted);
    for (const id of gone) await fetch(`${api.url}apiv2/watchlists/id/${id}`, { method: 'DELETE' });
    await store.dispatch(getManagersPerformance());
    await until(() => store.getState().managers.selectedWatchlistId !== rivals);
    await until(() => !store.getState().managers.isLoading);
    const { managersWatchlistsIds, selectedWatchlistId, hasFailed } = store.getState().managers;
    expect([selectedWatchlistId, hasFailed]).toEqual([managersWatchlistsIds[0] ?? '', false]);
  });

  test('gives way to the first one that is left when it is deleted', async () => {
    const { store, rivals } = await storeWithRivals();
    await store.dispatch(deleteManagersWatchList({ watchlistId: rivals }));
    expect(shownName(store)).toBe('Nobody yet');
    await store.dispatch(deleteManagersWatchList({ watchlistId: store.getState().managers.selectedWatchlistId }));
    expect(store.getState().managers).toMatchObject({ selectedWatchlistId: '', isLoading: false });
  });
});
