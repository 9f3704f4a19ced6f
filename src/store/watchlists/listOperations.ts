import {
  GET_CAN_CREATE_WATCHLIST_ENDPOINT,
  POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT,
  POST_SEARCH_USER_WATCHLISTS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT,
  POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT,
} from '@/api/endpoints';
import { getList, QBApi, getData, RestMethods, type ApiResultRecord, type ApiSuccess } from '@/api/QBApi';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import {
  WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS,
  WATCHLISTS_REFRESH_DELAY_MINUTES,
  WatchlistTypes,
} from '@/constants/watchlists';
import type {
  WatchlistsResponse,
  UserWatchlistsResponse,
  WatchlistCreationRights,
  WatchlistRecord,
} from '@/records/watchlists';
import { createOperation, type SilentOption } from '@/store/createOperation';
import { trackChange } from '@/store/createQueue';
import { fetchUntilUnchanged, markAsChanged } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { showMessage } from '@/store/utils/messages';
import { sendChange, type ChangeRequest } from '@/store/utils/sendChange';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import {
  setCanCreateNewWatchlist,
  setFollowedWatchlistsIds,
  setWatchlistsAreRefreshing,
  updateCommunityWatchlistsFilters,
} from './scoutWatchlistsSlice';
import { selectHasFetchedWatchlists } from './tabSelectors';
import { upsertWatchlists } from './watchlistsSlice';

/** Identifies changes to watchlists, so that an outdated response can't undo them. */
export const WATCHLIST_CHANGES_KEY = 'watchlists';

export const searchWatchlists = <Data extends object>(
  endpoint: string,
  body: object,
  readData: (result: ApiResultRecord<Data>) => Data | undefined = getData,
) =>
  fetchUntilUnchanged(WATCHLIST_CHANGES_KEY, async () =>
    readData(await QBApi<Data>({ endpoint, method: RestMethods.Post, body })),
  );

const USER_WATCHLISTS_QUERY = {
  types: [WatchlistTypes.Player],
  sports: [Sports.VexaloFootball, Sports.VexaloBaseball, Sports.VexaloBasketball],
  searchQuery: '',
  order: WatchlistsSortOrders.UpdatedDesc,
  limit: 100,
  defaultFirst: true,
  pinListFirst: true,
};

const getWatchlistIds = (watchlists: readonly WatchlistRecord[]) => watchlists.map(({ id }) => id);

/**
 * Whether to send a request for watchlists. Silent requests aren't sent while the watchlists are loading, because they
 * would replace the request that shows the loading state.
 */
const canFetchWatchlists = (options: SilentOption | void, { getState }: { getState: () => RootState }) =>
  !options?.silent || !getState().scoutWatchlists.isLoading;

/** Fetches the watchlists that the user owns or follows, including disabled ones. */
export const getWatchlists = createOperation(
  types.getWatchlists,
  async (_, { rejectWithValue }) => {
    const body = {
      ...USER_WATCHLISTS_QUERY,
      limitOwned: 100,
      limitFollowed: 100,
      ownedListFirst: true,
      hideDisabled: false,
    };
    const response = await searchWatchlists<UserWatchlistsResponse>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
    if (!response || !('owned' in response)) return rejectWithValue('No lists');
    const { owned, followed } = response;
    const timestamp = new Date().toISOString();
    return {
      ownedWatchlists: withFields(owned?.items, 'id'),
      followedWatchlists: withFields(followed?.items, 'id'),
      timestamp,
    };
  },
  { takeLatest: 'userWatchlists', condition: canFetchWatchlists },
);

/** Changes a watchlist of players or managers. If it fails, shows an error message and resolves to `undefined`. */
export const sendWatchlistChange =
  <Data extends object>(
    request: ChangeRequest<Data>,
    onNotFound?: () => unknown,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(sendChange<Data>(request, undefined, onNotFound));
    // A `null` response to a request with a body means that nothing was changed.
    if (!request.body || result?.data !== null) return result;
    dispatch(showMessage('errors.saveFailed'));
    return undefined;
  };

/**
 * Changes a player watchlist. Pending requests for watchlists are then repeated, because their responses may be out of
 * date.
 */
export const sendPlayerWatchlistChange =
  <Data extends object>(request: ChangeRequest<Data>): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  async (dispatch) => {
    const change = dispatch(sendWatchlistChange<Data>(request, () => dispatch(getWatchlists())));
    const result = await trackChange(change, WATCHLIST_CHANGES_KEY);
    if (result) markAsChanged(WATCHLIST_CHANGES_KEY);
    return result;
  };

const areWatchlistsOlderThan = ({ scoutWatchlists }: RootState, ageMs: number) =>
  !scoutWatchlists.lastRefresh || Math.abs(Date.now() - Date.parse(scoutWatchlists.lastRefresh)) >= ageMs;

/** Fetches the user's watchlists if they are missing or old. */
export const updateWatchlists = (): AppThunk<unknown> => (dispatch, getState) =>
  areWatchlistsOlderThan(getState(), WATCHLISTS_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS)
    ? dispatch(getWatchlists({ silent: !!getState().scoutWatchlists.lastRefresh }))
    : undefined;

/** Handles pull to refresh. Sends no request if the watchlists were fetched a few seconds ago. */
export const refreshWatchlists = (): AppThunk => async (dispatch, getState) => {
  if (areWatchlistsOlderThan(getState(), WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS * 1000))
    await dispatch(getWatchlists());
  else dispatch(setWatchlistsAreRefreshing(false));
};

export const getOwnedWatchlists = createOperation(types.getOwnedWatchlists, async (_, { rejectWithValue }) => {
  const response = await searchWatchlists<WatchlistsResponse>(
    POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT,
    USER_WATCHLISTS_QUERY,
  );
  return response ? { ownedWatchlists: withFields(response.items, 'id') } : rejectWithValue('No lists');
});

/**
 * Fetches the watchlist that was created although the response was lost. It is recognized as a new, empty watchlist
 * with the same name. Resolves to `null` if there is none, and to `undefined` if the request fails.
 */
export const fetchCreatedWatchlist = async (
  previousState: RootState,
  { name, sport, type }: Pick<WatchlistRecord, 'name' | 'sport' | 'type'>,
) => {
  const body = { ...USER_WATCHLISTS_QUERY, types: [type], sports: [sport] };
  const response = await searchWatchlists<WatchlistsResponse>(POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT, body);
  const isNewWatchlist = (list: WatchlistRecord) =>
    list.name === name && !list.nbItems && !previousState.watchlists.entities[list.id];
  return response && (withFields(response.items, 'id').find(isNewWatchlist) ?? null);
};

export const getOwnedAndFollowedWatchlists = createOperation(
  types.getOwnedAndFollowedWatchlists,
  async (_, { rejectWithValue }) => {
    const body = {
      ...USER_WATCHLISTS_QUERY,
      limitOwned: 50,
      limitFollowed: 50,
      followedListFirst: true,
      hideDisabled: true,
    };
    const response = await searchWatchlists<UserWatchlistsResponse>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
    if (!response || !('owned' in response)) return rejectWithValue('No lists');
    return {
      ownedWatchlists: withFields(response.owned?.items, 'id'),
      followedWatchlists: withFields(response.followed?.items, 'id'),
    };
  },
);

/** Fetches the user's watchlists for filters, unless they are already in the store. */
export const fetchOwnedAndFollowedWatchlistsIfStoreEmpty = (): AppThunk => async (dispatch, getState) => {
  if (!selectHasFetchedWatchlists(getState())) await dispatch(getOwnedAndFollowedWatchlists());
};

export const getFollowedWatchlists = (): AppThunk => async (dispatch) => {
  const response = await searchWatchlists<WatchlistsResponse>(
    POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT,
    USER_WATCHLISTS_QUERY,
  );
  if (!response) return;
  const followed = withFields(response.items, 'id');
  dispatch(upsertWatchlists(followed));
  dispatch(setFollowedWatchlistsIds(getWatchlistIds(followed)));
};

export const getCommunityWatchlists = createOperation(
  types.getCommunityWatchlists,
  async (_, { getState, rejectWithValue }) => {
    const filters = getState().scoutWatchlists.communityWatchlistsFilters;
    const body = { ...filters, searchQuery: filters.searchQuery.trim() };
    const watchlists = await searchWatchlists<WatchlistRecord[]>(
      POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT,
      body,
      getList,
    );
    return watchlists ?? rejectWithValue('No lists');
  },
  { takeLatest: 'communityWatchlists', condition: canFetchWatchlists },
);

export const updateCommunityWatchlistsSortOrder =
  (order: WatchlistsSortOrders): AppThunk =>
  async (dispatch) => {
    dispatch(updateCommunityWatchlistsFilters({ order }));
    await dispatch(getCommunityWatchlists());
  };

/** Updates whether the user can create another watchlist. Resolves to whether the request succeeded. */
export const getCanCreateNewWatchlist = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const creationRights = await fetchUntilUnchanged(WATCHLIST_CHANGES_KEY, async () =>
    getData(await QBApi<WatchlistCreationRights>({ endpoint: GET_CAN_CREATE_WATCHLIST_ENDPOINT })),
  );
  if (!creationRights?.player) return false;
  dispatch(setCanCreateNewWatchlist(creationRights));
  return true;
};
