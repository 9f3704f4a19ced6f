import { GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT, POST_CREATE_WATCHLIST_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { WatchlistsTabs } from '@/constants/watchlists';
import type { PlayerWatchlistLinkRecord, WatchlistRecord } from '@/records/watchlists';
import { createManagersWatchList } from '@/store/results/operationTypes';
import { setWatchlistsGlimpseIds } from '@/store/scouting/scoutPlayersSlice';
import { userLoggedOut } from '@/store/signOut';
import { createStore, type RootState } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import * as listOperations from './listOperations';
import * as operations from './operations';
import { getWatchlistPlayers } from './operationTypes';
import { playerWatchlistLinksApi, savePlayerLinksToWatchlists } from './playerLinks';
import * as tabSlice from './scoutWatchlistsSlice';
import { selectFavoritePlayer, selectWatchlistById } from './selectors';
import * as tabSelectors from './tabSelectors';
import { setWatchListSport, watchlistPageSlice } from './watchlistPageSlice';
import { updateWatchlist, watchlistsSlice } from './watchlistsSlice';

const api = testApi();
let store: ReturnType<typeof createStore>;
const selectFromStore = <Value, Rest extends unknown[]>(
  selector: (state: RootState, ...rest: Rest) => Value,
  ...rest: Rest
) => selector(store.getState(), ...rest);
const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
const getWatchlistNames = () => selectFromStore(tabSelectors.selectUserWatchlists).map(({ name }) => name);
const getWatchlist = (id: string) => selectFromStore(selectWatchlistById, id);
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  store.dispatch(setUser({ isConnected: true }));
});

const PINNED_NAME = 'Midweek rotation';
// Ids of the main account's watchlists.
const [PRIVATE_ID, PUBLIC_ID, DISABLED_ID] = ['w0001', 'w0002', 'w0004'];
/** A player who is in none of the main account's watchlists. */
const PLAYER_ID = 'p00006';
/** A community watchlist that the main account doesn't follow. */
const COMMUNITY_WATCHLIST_ID = 'w0101';

describe('the user’s watchlists', () => {
  const ACTIONS = {
    'reopens the tab': listOperations.updateWatchlists,
    'pulls to refresh': listOperations.refreshWatchlists,
  };
  test.each([
    ['reopens the tab', 299, 1],
    ['reopens the tab', 300, 2],
    ['pulls to refresh', 14, 1],
    ['pulls to refresh', 15, 2],
  ] as const)(
    'when the user %s after %i seconds, %i requests have been sent',
    async (action, seconds, requestCount) => {
      const update = () => store.dispatch(ACTIONS[action]());
      await update();
      jest.setSystemTime(Date.now() + seconds * 1000);
      store.dispatch(tabSlice.setWatchlistsAreRefreshing(action === 'pulls to refresh'));
      await update();
      expect(api.requests('POST_SEARCH_USER_WATCHLISTS_ENDPOINT')).toHaveLength(requestCount);
      expect(selectFromStore(tabSelectors.selectWatchlistsAreRefreshing)).toBe(false);
    },
  );

  test('stay visible if a refetch fails', async () => {
    const load = () => store.dispatch(listOperations.getWatchlists());
    api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
    await load();
    expect(selectFromStore(tabSelectors.selectHasWatchlistsRequestFailed)).toBe(true);
    await load();
    const existing = getWatchlistNames();
    api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', 'emptyBody');
    await load();
    expect(getWatchlistNames()).toEqual(existing);
    expect(selectFromStore(tabSelectors.selectWatchlistIsLoading)).toBe(false);
  });
});

test('treats responses without the expected data as failures', async () => {
  api.fault('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', 'emptyRecord');
  api.fault('GET_CAN_CREATE_WATCHLIST_ENDPOINT', 'emptyRecord');
  store.dispatch(tabSlice.setWatchlistsTabSelected(WatchlistsTabs.Community));
  await store.dispatch(listOperations.getCommunityWatchlists());
  await store.dispatch(listOperations.getCanCreateNewWatchlist());
  expect(selectFromStore(tabSelectors.selectShownWatchlistIds)).toEqual([]);
  expect(selectFromStore(tabSelectors.selectHasWatchlistsRequestFailed)).toBe(true);
  expect(selectFromStore(tabSelectors.selectCanCreateNewPlayersWatchlist)).toBeUndefined();
});

test('shows neither an error nor previous results if a community search finds nothing', async () => {
  store.dispatch(tabSlice.setWatchlistsTabSelected(WatchlistsTabs.Community));
  await store.dispatch(listOperations.getCommunityWatchlists());
  expect(selectFromStore(tabSelectors.selectShownWatchlistIds)).toContain(COMMUNITY_WATCHLIST_ID);
  store.dispatch(tabSlice.updateCommunityWatchlistsFilters({ searchQuery: 'nowhere' }));
  await store.dispatch(listOperations.getCommunityWatchlists());
  expect(selectFromStore(tabSelectors.selectCommunityWatchlists)).toEqual([]);
  expect(selectFromStore(tabSelectors.selectHasWatchlistsRequestFailed)).toBe(false);
});

test('shows the player watchlists of the selected tab that match its search text', async () => {
  await store.dispatch(listOperations.getWatchlists());
  expect(getWatchlistNames()).toEqual([
    PINNED_NAME,
    expect.any(String),
    'Big men',
    'Empty for now',
    'One to watch',
    expect.any(String),
  ]);
  store.dispatch(tabSlice.setSearchUserWatchlist('BIG'));
  expect(getWatchlistNames()).toEqual(['Big men']);
  store.dispatch(tabSlice.setWatchlistsTabSelected(WatchlistsTabs.Followed));
  expect(getWatchlistNames()).toHaveLength(4);
  store.dispatch(tabSlice.setWatchlistsTabSelected(WatchlistsTabs.Community));
  expect(getWatchlistNames()).toEqual([]);
});

test('keeps disabled watchlists when a response for the filters arrives late', async () => {
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(listOperations.fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
  await responded;
  await store.dispatch(listOperations.getWatchlists());
  const existing = getWatchlistNames();
  arrive();
  await lateRequest;
  expect(getWatchlistNames()).toEqual(existing);
});

const fetchOwn = () => store.dispatch(listOperations.getWatchlists());
const fetchCommunity = () => store.dispatch(listOperations.getCommunityWatchlists());
test.each([
  [WatchlistsTabs.Owned, fetchOwn, fetchCommunity],
  [WatchlistsTabs.Community, fetchCommunity, fetchOwn],
])('shows the tab "%s" as loading even if the other watchlists have arrived', async (tab, fetchShown, fetchOthers) => {
  store.dispatch(tabSlice.setWatchlistsTabSelected(tab));
  const { responded, arrive } = holdNextResponse();
  const shownRequest = fetchShown();
  await responded;
  await fetchOthers();
  expect(selectFromStore(tabSelectors.selectShownWatchlistsAreLoading)).toBe(true);
  arrive();
  await shownRequest;
  expect(selectFromStore(tabSelectors.selectShownWatchlistsAreLoading)).toBe(false);
});

test('doesn’t report a failure to the filters if only a refetch fails', async () => {
  await store.dispatch(listOperations.getWatchlists());
  api.fault('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '500');
  await store.dispatch(listOperations.getWatchlists());
  expect(selectFromStore(tabSelectors.selectHasFilterWatchlistsRequestFailed)).toBe(false);
});

test('shows a pin immediately and moves the watchlist after the next fetch', async () => {
  await store.dispatch(listOperations.getWatchlists());
  const before = getWatchlistNames();
  const last = selectFromStore(tabSelectors.selectUserWatchlists).at(-2)!;
  await store.dispatch(operations.togglePinWatchlist({ watchlistId: last.id, isPinned: false }));
  expect([getWatchlist(last.id)?.isPinned, getWatchlistNames()]).toEqual([true, before]);
  await store.dispatch(listOperations.getWatchlists());
  expect(getWatchlistNames().indexOf(last.name)).toBeLessThan(2);
  await store.dispatch(operations.togglePinWatchlist({ watchlistId: last.id, isPinned: true }));
  expect(getWatchlist(last.id)?.isPinned).toBe(false);
});

describe('following a watchlist', () => {
  const toggle = () => store.dispatch(operations.toggleFollowWatchlist(COMMUNITY_WATCHLIST_ID));
  const getFollowerCount = () => getWatchlist(COMMUNITY_WATCHLIST_ID)!.nbFollowers!;
  beforeEach(() => store.dispatch(listOperations.getCommunityWatchlists()));

  test.each([undefined, 0])('and unfollowing it again keeps a follower count of %s', async (nbFollowers) => {
    await toggle();
    await waitUntil(() => selectFromStore(tabSelectors.selectFollowedWatchlistsIds).includes(COMMUNITY_WATCHLIST_ID));
    store.dispatch(updateWatchlist({ id: COMMUNITY_WATCHLIST_ID, changes: { nbFollowers } }));
    changeResponse('/unfollow', (watchlist) => delete watchlist.nbFollowers);
    await toggle();
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)).toMatchObject({ isFollowed: false, nbFollowers });
  });

  test('changes the follower count only once after a double tap, and only after the server has accepted it', async () => {
    const before = getFollowerCount();
    const [first] = [toggle(), toggle()];
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)?.isFollowed).toBe(false);
    await first;
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)).toMatchObject({ isFollowed: true, nbFollowers: before + 1 });
    await waitUntil(() => selectFromStore(tabSelectors.selectFollowedWatchlistsIds).includes(COMMUNITY_WATCHLIST_ID));

    store.dispatch(setWatchlistsGlimpseIds([COMMUNITY_WATCHLIST_ID]));
    await toggle();
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)).toMatchObject({ isFollowed: false, nbFollowers: before });
    expect(selectFromStore(tabSelectors.selectFollowedWatchlistsIds)).not.toContain(COMMUNITY_WATCHLIST_ID);
    // Unfollowing a watchlist that the overview shows makes the app refetch the overview's watchlists.
    await waitUntil(() => !store.getState().scoutPlayers.watchlistsGlimpseIds.includes(COMMUNITY_WATCHLIST_ID));
  });

  test.each(['500', 'null'] as const)('changes nothing and shows an error after the response %s', async (reply) => {
    const before = getWatchlist(COMMUNITY_WATCHLIST_ID);
    api.fault('POST_FOLLOW_WATCHLIST_ENDPOINT', reply);
    expect(await toggle()).toBe(false);
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)).toBe(before);
    expect(getSnackbarMessage()).toBe('Save failed');
  });

  test('isn’t undone by the response to an earlier request', async () => {
    const { responded, arrive } = holdNextResponse();
    const lateRequest = store.dispatch(listOperations.getWatchlists());
    await responded;
    await toggle();
    await waitUntil(() => selectFromStore(tabSelectors.selectFollowedWatchlistsIds).includes(COMMUNITY_WATCHLIST_ID));
    arrive();
    await lateRequest;
    expect(getWatchlist(COMMUNITY_WATCHLIST_ID)?.isFollowed).toBe(true);
    expect(selectFromStore(tabSelectors.selectFollowedWatchlistsIds)).toContain(COMMUNITY_WATCHLIST_ID);
  });
});

test('searches the community for football watchlists, newest first, and shows the results of the latest search', async () => {
  const first = store.dispatch(listOperations.getCommunityWatchlists());
  store.dispatch(tabSlice.updateCommunityWatchlistsFilters({ searchQuery: 'penalty ' })); // keyboards append a space
  await Promise.all([store.dispatch(listOperations.updateCommunityWatchlistsSortOrder('name asc')), first]);
  const footballFilters = { limit: 100, sports: ['vl_football'], types: ['player'] };
  expect(api.requests('POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT').map(({ body }) => body)).toEqual([
    { ...footballFilters, order: 'created desc', searchQuery: '' },
    { ...footballFilters, order: 'name asc', searchQuery: 'penalty' },
  ]);
  const foundNames = selectFromStore(tabSelectors.selectCommunityWatchlists).map(({ name }) => name);
  expect(foundNames.length).toBeGreaterThan(3);
  expect(foundNames.filter((name) => !name.startsWith('Penalty'))).toEqual([]);
  expect(selectFromStore(tabSelectors.selectCommunityWatchlistsSortOrderLabel)).toBe('Name: A to Z');
});

describe('the stored players of a watchlist', () => {
  const reply = (watchlistId: string, ...ids: string[]) => {
    const players = ids.map((PlayerId) => ({ player: { PlayerId } }));
    store.dispatch(getWatchlistPlayers.fulfilled({ players, watchlistId }, { arg: { routeId: '' }, requestId: '' }));
  };
  test('are kept when later responses don’t include them', async () => {
    await store.dispatch(listOperations.getWatchlists());
    reply(PRIVATE_ID, 'a', 'b');
    reply(PRIVATE_ID, 'c', 'a');
    reply('gone', 'a');
    await store.dispatch(listOperations.getWatchlists());
    expect([getWatchlist(PRIVATE_ID)?.playersIds, getWatchlist('gone')]).toEqual([['a', 'b', 'c'], undefined]);
  });
});

test('adds a player to the selected watchlists, but changes nothing if the server rejects it', async () => {
  await store.dispatch(listOperations.getWatchlists());
  const load = async () => {
    const endpoint = GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT + PLAYER_ID;
    return getData(await QBApi<PlayerWatchlistLinkRecord[]>({ endpoint }))!;
  };
  const links = await load();
  const [existing, missing] = [true, false].map((isIncluded) =>
    links.filter((link) => link.isItemInWatchlist === isIncluded),
  );
  const getPlayerCount = (id: string) => getWatchlist(id)!.nbItems;
  const before = links.map(({ id }) => getPlayerCount(id));
  const change = { playerId: PLAYER_ID, links, watchlistIds: missing!.map(({ id }) => id) };
  api.fault('POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', '500');
  expect(await store.dispatch(savePlayerLinksToWatchlists(change))).toBe(false);
  expect([getSnackbarMessage(), links.map(({ id }) => getPlayerCount(id))]).toEqual(['Save failed', before]);

  expect(await store.dispatch(savePlayerLinksToWatchlists(change))).toBe(true);
  expect(links.map(({ id }) => getPlayerCount(id))).toEqual(
    links.map((link, i) => before[i]! + (link.isItemInWatchlist ? -1 : 1)),
  );
  expect((await load()).filter((link) => link.isItemInWatchlist)).toHaveLength(links.length - existing!.length);
  expect(selectFromStore(selectFavoritePlayer, PLAYER_ID)?.isFavorite).toBe(true);
});

test('counts a removed player once if the watchlists are refetched before the removal is confirmed', async () => {
  const { responded, arrive } = holdNextResponse();
  const removal = store.dispatch(operations.removePlayerFromWatchlist('p00005', PRIVATE_ID));
  await responded;
  await store.dispatch(listOperations.getWatchlists());
  api.delay('POST_SEARCH_USER_WATCHLISTS_ENDPOINT', 50);
  const refetch = store.dispatch(listOperations.getWatchlists());
  arrive();
  await Promise.all([removal, refetch]);
  expect(getWatchlist(PRIVATE_ID)?.nbItems).toBe(6);
});

test('shows a player’s watchlists only after pending changes, because saving would undo them', async () => {
  await store.dispatch(operations.addPlayerToWatchlist(PLAYER_ID, PRIVATE_ID));
  api.delay('POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', 100);
  const removal = store.dispatch(operations.removePlayerFromWatchlist(PLAYER_ID, PRIVATE_ID));
  const { getPlayerLinksToWatchlists } = playerWatchlistLinksApi.endpoints;
  const { data } = await store.dispatch(getPlayerLinksToWatchlists.initiate(PLAYER_ID));
  expect(data?.find(({ id }) => id === PRIVATE_ID)?.isItemInWatchlist).toBe(false);
  await removal;
});

test('treats a player as not included if the response omits the flag', async () => {
  changeResponse(GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT, ([link]) => delete link.isItemInWatchlist);
  const { getPlayerLinksToWatchlists } = playerWatchlistLinksApi.endpoints;
  const { data } = await store.dispatch(getPlayerLinksToWatchlists.initiate(PLAYER_ID));
  expect(data?.[0]?.isItemInWatchlist).toBe(false);
});

describe('a new watchlist', () => {
  const create = (playerId?: string, name = 'Reserves') => {
    store.dispatch(tabSlice.setNewWatchlistName(name));
    store.dispatch(setWatchListSport(Sports.VexaloBasketball));
    return store.dispatch(operations.createWatchlist(playerId));
  };
  const getCreatedWatchlist = () => getWatchlist(store.getState().watchlistPage.createdWatchlistId);

  test('contains the player for whom it was created, who becomes a favorite', async () => {
    const [first, second] = [create('p00006'), create('p00006')];
    expect(await Promise.all([first, second])).toEqual([true, true]);
    expect(getCreatedWatchlist()).toMatchObject({
      name: 'Reserves',
      sport: 'vl_basketball',
      nbItems: 1,
      playersIds: ['p00006'],
    });
    expect(selectFromStore(selectFavoritePlayer, 'p00006')?.isFavorite).toBe(true);
    await waitUntil(() => getWatchlistNames().includes('Reserves'));
    expect(getWatchlistNames().filter((name) => name === 'Reserves')).toHaveLength(1);
    // If the watchlists were refetched before, a response that already includes the player could arrive first.
    const paths = api.requests().map(({ path }) => path);
    expect(paths.findIndex((path) => path.endsWith('addItems'))).toBeLessThan(
      paths.findIndex((path) => path.endsWith('owned/search')),
    );
  });

  test('is offered for its first player only once it contains them, because saving would remove them', async () => {
    api.delay('POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 100);
    const creation = create(PLAYER_ID);
    const { getPlayerLinksToWatchlists } = playerWatchlistLinksApi.endpoints;
    const { data } = await store.dispatch(getPlayerLinksToWatchlists.initiate(PLAYER_ID));
    expect(data?.find(({ name }) => name === 'Reserves')?.isItemInWatchlist).toBe(true);
    await creation;
  });

  test('is listed immediately, as is a followed one, even if the lists can’t be refetched', async () => {
    await store.dispatch(listOperations.getWatchlists());
    await store.dispatch(listOperations.getCommunityWatchlists());
    api.fault('POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT', '500');
    api.fault('POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT', '500');
    await create();
    await store.dispatch(operations.toggleFollowWatchlist(COMMUNITY_WATCHLIST_ID));
    expect(getWatchlistNames()).toContain('Reserves');
    expect(selectFromStore(tabSelectors.selectFollowedWatchlistsIds)).toContain(COMMUNITY_WATCHLIST_ID);
  });

  test('appears in the overview', async () => {
    expect(await create()).toBe(true);
    await waitUntil(() => store.getState().scoutPlayers.watchlistsGlimpseIds.includes(getCreatedWatchlist()!.id));
  });

  test('can be created while another one is being created', async () => {
    await store.dispatch(operations.deleteWatchlist(PRIVATE_ID)); // makes room for a second new watchlist
    expect(await Promise.all([create(), create('', 'Weekend')])).toEqual([true, true]);
    await waitUntil(() => getWatchlistNames().includes('Reserves') && getWatchlistNames().includes('Weekend'));
  });

  test('counts as failed if the response has no id, and no player is added', async () => {
    changeResponse(POST_CREATE_WATCHLIST_ENDPOINT, (watchlist) => delete watchlist.id);
    expect(await create('p00006')).toBe(false);
    expect(getSnackbarMessage()).toBe('Save failed');
    expect(api.requests('POST_ADD_WATCHLIST_ITEMS_ENDPOINT')).toEqual([]);
  });

  test('can be created after another one was deleted, even if an earlier response says that the limit is reached', async () => {
    await store.dispatch(operations.enableWatchlist(DISABLED_ID));
    await waitUntil(() => selectFromStore(tabSelectors.selectCanCreateNewPlayersWatchlist) === false);
    const { responded, arrive } = holdNextResponse();
    const lateRequest = store.dispatch(listOperations.getCanCreateNewWatchlist());
    await responded;
    await store.dispatch(operations.deleteWatchlist(PRIVATE_ID));
    arrive();
    await lateRequest;
    expect(selectFromStore(tabSelectors.selectCanCreateNewPlayersWatchlist)).toBe(true);
  });

  test('shows an error if the server rejects it, and the form keeps its input', async () => {
    await store.dispatch(listOperations.getCanCreateNewWatchlist());
    expect(selectFromStore(tabSelectors.selectPlayersWatchlistsRemaining)).toBe(1);
    await store.dispatch(operations.enableWatchlist(DISABLED_ID));
    await waitUntil(() => selectFromStore(tabSelectors.selectCanCreateNewPlayersWatchlist) === false);
    expect(await create()).toBe(false);
    expect([getSnackbarMessage(), selectFromStore(tabSelectors.selectNewWatchlistName), getCreatedWatchlist()]).toEqual(
      ['Save failed', 'Reserves', undefined],
    );
  });
});

test('removes a watchlist from the community once it is private, and from the user’s own once it is deleted', async () => {
  await Promise.all([
    store.dispatch(listOperations.getWatchlists()),
    store.dispatch(listOperations.getCommunityWatchlists()),
  ]);
  const isInCommunity = () =>
    selectFromStore(tabSelectors.selectCommunityWatchlists).some(({ id }) => id === PUBLIC_ID);
  const saveWatchlist = (privacy: WatchlistRecord['privacy']) => {
    store.dispatch(tabSlice.setEditWatchlistName('Secret'));
    store.dispatch(tabSlice.setEditWatchlistPrivacy(privacy));
    return store.dispatch(operations.editWatchlist(PUBLIC_ID));
  };
  await saveWatchlist('unlisted');
  expect([isInCommunity(), getWatchlist(PUBLIC_ID)?.name]).toEqual([true, 'Secret']);
  await saveWatchlist('private');
  expect(isInCommunity()).toBe(false);

  api.fault('DELETE_WATCHLIST_ENDPOINT', '500');
  expect(await store.dispatch(operations.deleteWatchlist(PUBLIC_ID))).toBe(false);
  expect(getWatchlistNames()).toContain('Secret');
  await store.dispatch(operations.deleteWatchlist(PUBLIC_ID));
  expect(getWatchlistNames()).not.toContain('Secret');
});

test('stores a new watchlist of managers as owned, unless it is already stored', () => {
  const watchlist = { id: 'new', name: 'Rivals', type: 'manager', sport: 'multi' } as WatchlistRecord;
  const create = (nbrManagersIds: number) =>
    store.dispatch(createManagersWatchList.fulfilled({ watchlist, nbrManagersIds }, { arg: undefined, requestId: '' }));
  create(3);
  create(5);
  expect(getWatchlist('new')).toMatchObject({ name: 'Rivals', isOwned: true, nbItems: 3, nbFollowers: 0 });
});

const watchlistSlices = [watchlistsSlice, tabSlice.scoutWatchlistsSlice, watchlistPageSlice];

test('clears everything on sign-out', async () => {
  await Promise.all([
    store.dispatch(listOperations.getWatchlists()),
    store.dispatch(listOperations.getCommunityWatchlists()),
  ]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  const { watchlists, scoutWatchlists, watchlistPage } = store.getState();
  expect([watchlists, scoutWatchlists, watchlistPage]).toEqual(watchlistSlices.map((slice) => slice.getInitialState()));
});

test('the slices that share a name have no duplicate action types', () => {
  const actions = watchlistSlices.flatMap((slice) => Object.values(slice.actions).map(({ type }) => type));
  expect(actions).toHaveLength(new Set(actions).size);
});
