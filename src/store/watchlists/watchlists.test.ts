import { GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT, POST_CREATE_WATCHLIST_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { WatchlistsTabs } from '@/constants/watchlists';
import type { PlayerWatchlistLinkRecord, WatchlistRecord } from '@/records/watchlists';
import { createManagersWatchList } from '@/store/results/operationTypes';
import { setWatchlistsGlimpseIds } from '@/store/scouting/scoutPlayersSlice';
import { userLoggedOut } from '@/store/signOut';
import { createStore, type RootState } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeAnswer } from '@/testing/changeAnswer';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import * as lists from './listOperations';
import * as operations from './operations';
import { getWatchlistPlayers } from './operationTypes';
import { playerLinksApi, savePlayerLinksToWatchlists } from './playerLinks';
import * as tab from './scoutWatchlistsSlice';
import { selectFavoritePlayer, selectWatchlistById } from './selectors';
import * as select from './tabSelectors';
import { setWatchListSport, watchlistPageSlice } from './watchlistPageSlice';
import { updateWatchlist, watchlistsSlice } from './watchlistsSlice';

const api = testApi();
let store: ReturnType<typeof createStore>;
const now = <Value, Rest extends unknown[]>(selector: (state: RootState, ...rest: Rest) => Value, ...rest: Rest) =>
  selector(store.getState(), ...rest);
const told = () => store.getState().utils.snackbarMessage;
const names = () => now(select.selectUserWatchlists).map(({ name }) => name);
const list = (id: string) => now(selectWatchlistById, id);
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

const PINNED = 'Midweek rotation';
// The main account's
const [PRIVATE, PUBLIC, DISABLED] = ['w0001', 'w0002', 'w0004'];
/** In one of them. */
const PLAYER = 'p00006';
/** Of the community; nobody follows it yet. */
const OTHER = 'w0101';

describe('when the manager comes back to his lists', () => {
  const WAYS = { 'comes back': lists.updateWatchlists, 'pulls them down': lists.refreshWatchlists };
  test.each([
    ['comes back', 299, 1],
    ['comes back', 300, 2],
    ['pulls them down', 14, 1],
    ['pulls them down', 15, 2],
  ] as const)('and %s after %i seconds, they have been asked for %i times', async (way, seconds, times) => {
    const come = () => store.dispatch(WAYS[way]());
    await come();
    jest.setSystemTime(Date.now() + seconds * 1000);
    store.dispatch(tab.setWatchlistsAreRefreshing(way === 'pulls them down'));
    await come();
    expect(api.requests('POST_SEARCH_USER_WATCHLISTS_ENDPOINT')).toHaveLength(times);
    expect(now(select.selectWatchlistsAreRefreshing)).toBe(false);
  });

  test('and they cannot be asked for, he keeps those that he has', async () => {
    const ask = () => store.dispatch(lists.getWatchlists());
    api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
    await ask();
    expect(now(select.selectWatchlistsHaveFailed)).toBe(true);
    await ask();
    const held = names();
    api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', 'emptyBody');
    await ask();
    expect(names()).toEqual(held);
    expect(now(select.selectWatchlistIsLoading)).toBe(false);
  });
});

test('answers that hold nothing of what was asked for break no screen', async () => {
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', 'emptyRecord');
  api.fault('GET_CAN_CREATE_WATCHLIST_ENDPOINT', 'emptyRecord');
  store.dispatch(tab.setWatchlistsTabSelected(WatchlistsTabs.Community));
  await store.dispatch(lists.getCommunityWatchlists());
  await store.dispatch(lists.getCanCreateNewWatchlist());
  expect(now(select.selectShownWatchlistsIds)).toEqual([]);
  expect(now(select.selectWatchlistsHaveFailed)).toBe(true);
  expect(now(select.selectCanCreateNewPlayersWatchlist)).toBeUndefined();
});

test('a search of the community that finds nothing has not failed, and leaves nothing of the one before', async () => {
  store.dispatch(tab.setWatchlistsTabSelected(WatchlistsTabs.Community));
  await store.dispatch(lists.getCommunityWatchlists());
  expect(now(select.selectShownWatchlistsIds)).toContain(OTHER);
  store.dispatch(tab.updateCommunityWatchlistsFilters({ searchQuery: 'nowhere' }));
  await store.dispatch(lists.getCommunityWatchlists());
  expect(now(select.selectCommunityWatchlists)).toEqual([]);
  expect(now(select.selectWatchlistsHaveFailed)).toBe(false);
});

test('each view lists its own, as far as the search finds them; none lists managers', async () => {
  await store.dispatch(lists.getWatchlists());
  expect(names()).toEqual([PINNED, expect.any(String), 'Big men', 'Empty for now', 'One to watch', expect.any(String)]);
  store.dispatch(tab.setSearchUserWatchlist('BIG'));
  expect(names()).toEqual(['Big men']);
  store.dispatch(tab.setWatchlistsTabSelected(WatchlistsTabs.Followed));
  expect(names()).toHaveLength(4);
  store.dispatch(tab.setWatchlistsTabSelected(WatchlistsTabs.Community));
  expect(names()).toEqual([]);
});

test('a late answer for the filters takes no disabled list away', async () => {
  const { given, arrive } = holdNextAnswer();
  const late = store.dispatch(lists.fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
  await given;
  await store.dispatch(lists.getWatchlists());
  const held = names();
  arrive();
  await late;
  expect(names()).toEqual(held);
});

test("the manager's own lists are waited for although the community's have come", async () => {
  const { given, arrive } = holdNextAnswer();
  const own = store.dispatch(lists.getWatchlists());
  await given;
  await store.dispatch(lists.getCommunityWatchlists());
  expect(now(select.selectShownWatchlistsAreLoading)).toBe(true);
  arrive();
  await own;
  expect(now(select.selectShownWatchlistsAreLoading)).toBe(false);
});

test('a refresh that fails leaves the filters what they know, without a "Retry" that asks nothing', async () => {
  await store.dispatch(lists.getWatchlists());
  api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
  await store.dispatch(lists.getWatchlists());
  expect(now(select.selectHaveUserWatchlistsFailed)).toBe(false);
});

test('a pin shows at once, and moves the list with the next load', async () => {
  await store.dispatch(lists.getWatchlists());
  const before = names();
  const last = now(select.selectUserWatchlists).at(-2)!;
  await store.dispatch(operations.togglePinWatchlist({ watchlistId: last.id, isPinned: false }));
  expect([list(last.id)?.isPinned, names()]).toEqual([true, before]);
  await store.dispatch(lists.getWatchlists());
  expect(names().indexOf(last.name)).toBeLessThan(2);
  await store.dispatch(operations.togglePinWatchlist({ watchlistId: last.id, isPinned: true }));
  expect(list(last.id)?.isPinned).toBe(false);
});

describe('following', () => {
  const toggle = () => store.dispatch(operations.toggleFollowWatchlist(OTHER));
  const followers = () => list(OTHER)!.nbFollowers!;
  beforeEach(() => store.dispatch(lists.getCommunityWatchlists()));

  test.each([undefined, 0])('of %s followers none leaves fewer than nobody', async (nbFollowers) => {
    await toggle();
    await until(() => now(select.selectFollowedWatchlistsIds).includes(OTHER));
    store.dispatch(updateWatchlist({ id: OTHER, changes: { nbFollowers } }));
    changeAnswer('/unfollow', (watchlist) => delete watchlist.nbFollowers);
    await toggle();
    expect(list(OTHER)).toMatchObject({ isFollowed: false, nbFollowers });
  });

  test('counts once the server has agreed, however often the heart is pressed meanwhile', async () => {
    const before = followers();
    const [first] = [toggle(), toggle()];
    expect(list(OTHER)?.isFollowed).toBe(false);
    await first;
    expect(list(OTHER)).toMatchObject({ isFollowed: true, nbFollowers: before + 1 });
    await until(() => now(select.selectFollowedWatchlistsIds).includes(OTHER));

    store.dispatch(setWatchlistsGlimpseIds([OTHER]));
    await toggle();
    expect(list(OTHER)).toMatchObject({ isFollowed: false, nbFollowers: before });
    expect(now(select.selectFollowedWatchlistsIds)).not.toContain(OTHER);
    // The overview showed it.
    await until(() => !store.getState().scoutPlayers.watchlistsGlimpseIds.includes(OTHER));
  });

  test.each(['500', 'null'] as const)('changes nothing after the answer %s, and that is told', async (answer) => {
    const before = list(OTHER);
    api.fault('POST_FOLLOW_WATCHLIST_ENDPOINT', answer);
    expect(await toggle()).toBe(false);
    expect(list(OTHER)).toBe(before);
    expect(told()).toBe('Save failed');
  });

  test('is not undone by lists that were asked for before it', async () => {
    const { given, arrive } = holdNextAnswer();
    const loading = store.dispatch(lists.getWatchlists());
    await given;
    await toggle();
    await until(() => now(select.selectFollowedWatchlistsIds).includes(OTHER));
    arrive();
    await loading;
    expect(list(OTHER)?.isFollowed).toBe(true);
    expect(now(select.selectFollowedWatchlistsIds)).toContain(OTHER);
  });
});

test('the community is searched for the newest football lists at first, and the last search counts', async () => {
  const first = store.dispatch(lists.getCommunityWatchlists());
  store.dispatch(tab.updateCommunityWatchlistsFilters({ searchQuery: 'penalty ' })); // keyboards add a blank
  await Promise.all([store.dispatch(lists.updateCommunityWatchlistsSortOrder('name asc')), first]);
  const football = { limit: 100, sports: ['vl_football'], types: ['player'] };
  expect(api.requests('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT').map(({ body }) => body)).toEqual([
    { ...football, order: 'created desc', searchQuery: '' },
    { ...football, order: 'name asc', searchQuery: 'penalty' },
  ]);
  const found = now(select.selectCommunityWatchlists).map(({ name }) => name);
  expect(found.length).toBeGreaterThan(3);
  expect(found.filter((name) => !name.startsWith('Penalty'))).toEqual([]);
  expect(now(select.selectCommunityWatchlistsSortOrderLabel)).toBe('Name: A to Z');
});

describe('the players known to be in a list', () => {
  const answer = (watchlistId: string, ...ids: string[]) => {
    const players = ids.map((PlayerId) => ({ player: { PlayerId } }));
    store.dispatch(getWatchlistPlayers.fulfilled({ players, watchlistId }, { arg: { routeId: '' }, requestId: '' }));
  };
  test('outlive what later answers say of it', async () => {
    await store.dispatch(lists.getWatchlists());
    answer(PRIVATE, 'a', 'b');
    answer(PRIVATE, 'c', 'a');
    answer('gone', 'a');
    await store.dispatch(lists.getWatchlists());
    expect([list(PRIVATE)?.playersIds, list('gone')]).toEqual([['a', 'b', 'c'], undefined]);
  });
});

test('a player goes in and out of several lists at once, or of none when the server refuses', async () => {
  await store.dispatch(lists.getWatchlists());
  const ask = async () => {
    const endpoint = GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT + PLAYER;
    return recordOf(await QBApi<PlayerWatchlistLinkRecord[]>({ endpoint }))!;
  };
  const links = await ask();
  const [held, free] = [true, false].map((is) => links.filter((link) => link.isItemInWatchlist === is));
  const count = (id: string) => list(id)!.nbItems;
  const before = links.map(({ id }) => count(id));
  const choice = { playerId: PLAYER, links, watchlistIds: free!.map(({ id }) => id) };
  api.fault('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', '500');
  expect(await store.dispatch(savePlayerLinksToWatchlists(choice))).toBe(false);
  expect([told(), links.map(({ id }) => count(id))]).toEqual(['Save failed', before]);

  expect(await store.dispatch(savePlayerLinksToWatchlists(choice))).toBe(true);
  expect(links.map(({ id }) => count(id))).toEqual(
    links.map((link, i) => before[i]! + (link.isItemInWatchlist ? -1 : 1)),
  );
  expect((await ask()).filter((link) => link.isItemInWatchlist)).toHaveLength(links.length - held!.length);
  expect(now(selectFavoritePlayer, PLAYER)?.isFavorite).toBe(true);
});

test('a list that an answer doesn’t mark holds no such player', async () => {
  changeAnswer(GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT, ([link]) => delete link.isItemInWatchlist);
  const { getPlayerLinksToWatchlists } = playerLinksApi.endpoints;
  const { data } = await store.dispatch(getPlayerLinksToWatchlists.initiate(PLAYER));
  expect(data?.[0]?.isItemInWatchlist).toBe(false);
});

describe('a new list', () => {
  const create = (playerId?: string, name = 'Reserves') => {
    store.dispatch(tab.setNewWatchlistName(name));
    store.dispatch(setWatchListSport(Sports.VexaloBasketball));
    return store.dispatch(operations.createWatchlist(playerId));
  };
  const created = () => list(store.getState().watchlistPage.createdWatchlistId);

  test('holds the player whom it was made for, who is a favourite now', async () => {
    const [first, second] = [create('p00006'), create('p00006')];
    expect(await Promise.all([first, second])).toEqual([true, true]);
    expect(created()).toMatchObject({ name: 'Reserves', sport: 'vl_basketball', nbItems: 1, playersIds: ['p00006'] });
    expect(now(selectFavoritePlayer, 'p00006')?.isFavorite).toBe(true);
    await until(() => names().includes('Reserves'));
    expect(names().filter((name) => name === 'Reserves')).toHaveLength(1);
  });

  test('is on the overview at once', async () => {
    expect(await create()).toBe(true);
    await until(() => store.getState().scoutPlayers.watchlistsGlimpseIds.includes(created()!.id));
  });

  test('is made besides another one that is on its way', async () => {
    await store.dispatch(operations.deleteWatchlist(PRIVATE)); // there is room for one more
    expect(await Promise.all([create(), create('', 'Weekend')])).toEqual([true, true]);
    await until(() => names().includes('Reserves') && names().includes('Weekend'));
  });

  test('whose answer names no id has failed: nobody is put into a list of no name', async () => {
    changeAnswer(POST_CREATE_WATCHLIST_ENDPOINT, (watchlist) => delete watchlist.id);
    expect(await create('p00006')).toBe(false);
    expect(told()).toBe('Save failed');
    expect(api.requests('POST_ADD_WATCHLIST_ITEMS_ENDPOINT')).toEqual([]);
  });

  test('that the server refuses is told, and the form keeps what was typed', async () => {
    await store.dispatch(lists.getCanCreateNewWatchlist());
    expect(now(select.selectPlayersWatchlistsRemaining)).toBe(1);
    await store.dispatch(operations.enableWatchlist(DISABLED));
    await until(() => now(select.selectCanCreateNewPlayersWatchlist) === false);
    expect(await create()).toBe(false);
    expect([told(), now(select.selectNewWatchlistName), created()]).toEqual(['Save failed', 'Reserves', undefined]);
  });
});

test('a list that has become private leaves the community, a deleted one leaves everything', async () => {
  await Promise.all([store.dispatch(lists.getWatchlists()), store.dispatch(lists.getCommunityWatchlists())]);
  const inCommunity = () => now(select.selectCommunityWatchlists).some(({ id }) => id === PUBLIC);
  const edit = (privacy: WatchlistRecord['privacy']) => {
    store.dispatch(tab.setEditWatchlistName('Secret'));
    store.dispatch(tab.setEditWatchlistPrivacy(privacy));
    return store.dispatch(operations.editWatchlist(PUBLIC));
  };
  await edit('unlisted');
  expect([inCommunity(), list(PUBLIC)?.name]).toEqual([true, 'Secret']);
  await edit('private');
  expect(inCommunity()).toBe(false);

  api.fault('DELETE_WATCHLIST_ENDPOINT', '500');
  expect(await store.dispatch(operations.deleteWatchlist(PUBLIC))).toBe(false);
  expect(names()).toContain('Secret');
  await store.dispatch(operations.deleteWatchlist(PUBLIC));
  expect(names()).not.toContain('Secret');
});

test("a new list of managers is the manager's own, unless it is known already", () => {
  const watchlist = { id: 'new', name: 'Rivals', type: 'manager', sport: 'multi' } as WatchlistRecord;
  const create = (nbrManagersIds: number) =>
    store.dispatch(createManagersWatchList.fulfilled({ watchlist, nbrManagersIds }, { arg: undefined, requestId: '' }));
  create(3);
  create(5);
  expect(list('new')).toMatchObject({ name: 'Rivals', isOwned: true, nbItems: 3, nbFollowers: 0 });
});

const slices = [watchlistsSlice, tab.scoutWatchlistsSlice, watchlistPageSlice];

test('nothing is left for the next manager', async () => {
  await Promise.all([store.dispatch(lists.getWatchlists()), store.dispatch(lists.getCommunityWatchlists())]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  const { watchlists, scoutWatchlists, watchlistPage } = store.getState();
  expect([watchlists, scoutWatchlists, watchlistPage]).toEqual(slices.map((slice) => slice.getInitialState()));
});

test('no two of the slices that share a name know the same action', () => {
  const actions = slices.flatMap((slice) => Object.values(slice.actions).map(({ type }) => type));
  expect(actions).toHaveLength(new Set(actions).size);
});
