import {
  GET_CAN_CREATE_WATCHLIST_ENDPOINT,
  POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT,
  POST_SEARCH_USER_WATCHLISTS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT,
  POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT,
} from '@/api/endpoints';
import {
  listOf,
  QBApi,
  recordOf,
  RestMethods,
  type ApiRequest,
  type ApiResultRecord,
  type ApiSuccess,
} from '@/api/QBApi';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import {
  WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS,
  WATCHLISTS_REFRESH_DELAY_MINUTES,
  WatchlistTypes,
} from '@/constants/watchlists';
import type {
  FoundWatchlistsAnswer,
  UserWatchlistsAnswer,
  WatchlistCreationRights,
  WatchlistRecord,
} from '@/records/watchlists';
import { askUnchanged, noteChange } from '@/store/askNewest';
import { operation, type Quiet } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { change } from '@/store/utils/change';
import { tell } from '@/store/utils/tell';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import {
  setCanCreateNewWatchlist,
  setFollowedWatchlistsIds,
  setWatchlistsAreRefreshing,
  updateCommunityWatchlistsFilters,
} from './scoutWatchlistsSlice';
import { selectHasFetchedWatchlists } from './tabSelectors';
import { upsertWatchlists } from './watchlistsSlice';

const WATCHLISTS = 'watchlists';

export const searchLists = <Answer extends object>(
  endpoint: string,
  body: object,
  read: (result: ApiResultRecord<Answer>) => Answer | undefined = recordOf,
) => askUnchanged(WATCHLISTS, async () => read(await QBApi<Answer>({ endpoint, method: RestMethods.Post, body })));

const OF_MANAGER = {
  types: [WatchlistTypes.Player],
  sports: [Sports.VexaloFootball, Sports.VexaloBaseball, Sports.VexaloBasketball],
  searchQuery: '',
  order: WatchlistsSortOrders.UpdatedDesc,
  limit: 100,
  defaultFirst: true,
  pinListFirst: true,
};

const idsOf = (watchlists: readonly WatchlistRecord[]) => watchlists.map(({ id }) => id);

/** A quiet question would end one that is waited for. */
const mayBegin = (asked: Quiet | void, { getState }: { getState: () => RootState }) =>
  !asked?.quietly || !getState().scoutWatchlists.isLoading;

/** Loads the lists that the manager owns and follows, the disabled ones too. */
export const getWatchlists = operation(
  types.getWatchlists,
  async (_, { rejectWithValue }) => {
    const body = { ...OF_MANAGER, limitOwned: 100, limitFollowed: 100, ownedListFirst: true, hideDisabled: false };
    const answer = await searchLists<UserWatchlistsAnswer>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
    if (!answer || !('owned' in answer)) return rejectWithValue('No lists');
    const { owned, followed } = answer;
    const timestamp = new Date().toISOString();
    return {
      ownedWatchlists: entriesWith(owned?.items, 'id'),
      followedWatchlists: entriesWith(followed?.items, 'id'),
      timestamp,
    };
  },
  { question: 'userWatchlists', condition: mayBegin },
);

/** Changes a list of players or managers. A refusal gives nothing, and is told. */
export const changeWatchlist =
  <Answer extends object>(
    request: ApiRequest<Answer>,
    whenGone?: () => unknown,
  ): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(change<Answer>(request, undefined, whenGone));
    // What was sent is answered by what became of it: null means that nothing did.
    if (!request.body || result?.data !== null) return result;
    dispatch(tell('errors.saveFailed'));
    return undefined;
  };

/** The same for the lists of players that the manager has. */
export const changeLists =
  <Answer extends object>(request: ApiRequest<Answer>): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  async (dispatch) => {
    const result = await dispatch(changeWatchlist<Answer>(request, () => dispatch(getWatchlists())));
    if (result) noteChange(WATCHLISTS);
    return result;
  };

const areOlderThan = ({ scoutWatchlists }: RootState, age: number) =>
  !scoutWatchlists.lastRefresh || Math.abs(Date.now() - Date.parse(scoutWatchlists.lastRefresh)) >= age;

/** For when the manager comes to his lists, or to the community's beside them. */
export const updateWatchlists = (): PlainOperation<unknown> => (dispatch, getState) =>
  areOlderThan(getState(), WATCHLISTS_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS)
    ? dispatch(getWatchlists({ quietly: !!getState().scoutWatchlists.lastRefresh }))
    : undefined;

/** For when he pulls them down. */
export const refreshWatchlists = (): PlainOperation => async (dispatch, getState) => {
  if (areOlderThan(getState(), WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS * 1000)) await dispatch(getWatchlists());
  else dispatch(setWatchlistsAreRefreshing(false));
};

export const getOwnedWatchlists = operation(types.getOwnedWatchlists, async (_, { rejectWithValue }) => {
  const answer = await searchLists<FoundWatchlistsAnswer>(POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT, OF_MANAGER);
  return answer ? { ownedWatchlists: entriesWith(answer.items, 'id') } : rejectWithValue('No lists');
});

/** Finds a new list whose answer was lost: an empty one like it that wasn't known `before`. */
export const findNewWatchlist = async (
  before: RootState,
  { name, sport, type }: Pick<WatchlistRecord, 'name' | 'sport' | 'type'>,
) => {
  const body = { ...OF_MANAGER, types: [type], sports: [sport] };
  const answer = await searchLists<FoundWatchlistsAnswer>(POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT, body);
  const isIt = (list: WatchlistRecord) => list.name === name && !list.nbItems && !before.watchlists.entities[list.id];
  return answer && (entriesWith(answer.items, 'id').find(isIt) ?? null);
};

export const getOwnedAndFollowedWatchlists = operation(
  types.getOwnedAndFollowedWatchlists,
  async (_, { rejectWithValue }) => {
    const body = { ...OF_MANAGER, limitOwned: 50, limitFollowed: 50, followedListFirst: true, hideDisabled: true };
    const answer = await searchLists<UserWatchlistsAnswer>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
    if (!answer || !('owned' in answer)) return rejectWithValue('No lists');
    return {
      ownedWatchlists: entriesWith(answer.owned?.items, 'id'),
      followedWatchlists: entriesWith(answer.followed?.items, 'id'),
    };
  },
);

/** For filters and pickers that offer the manager's lists. */
export const fetchOwnedAndFollowedWatchlistsIfStoreEmpty = (): PlainOperation => async (dispatch, getState) => {
  if (!selectHasFetchedWatchlists(getState())) await dispatch(getOwnedAndFollowedWatchlists());
};

export const getFollowedWatchlists = (): PlainOperation => async (dispatch) => {
  const answer = await searchLists<FoundWatchlistsAnswer>(POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT, OF_MANAGER);
  if (!answer) return;
  const followed = entriesWith(answer.items, 'id');
  dispatch(upsertWatchlists(followed));
  dispatch(setFollowedWatchlistsIds(idsOf(followed)));
};

export const getCommunityWatchlists = operation(
  types.getCommunityWatchlists,
  async (_, { getState, rejectWithValue }) => {
    const filters = getState().scoutWatchlists.communityWatchlistsFilters;
    const body = { ...filters, searchQuery: filters.searchQuery.trim() };
    const found = await searchLists<WatchlistRecord[]>(POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT, body, listOf);
    return found ?? rejectWithValue('No lists');
  },
  { question: 'communityWatchlists', condition: mayBegin },
);

export const updateCommunityWatchlistsSortOrder =
  (order: WatchlistsSortOrders): PlainOperation =>
  async (dispatch) => {
    dispatch(updateCommunityWatchlistsFilters({ order }));
    await dispatch(getCommunityWatchlists());
  };

/** Asks whether the server allows another list, and gives whether it has said so. */
export const getCanCreateNewWatchlist = (): PlainOperation<Promise<boolean>> => async (dispatch) => {
  const rights = recordOf(await QBApi<WatchlistCreationRights>({ endpoint: GET_CAN_CREATE_WATCHLIST_ENDPOINT }));
  if (!rights?.player) return false;
  dispatch(setCanCreateNewWatchlist(rights));
  return true;
};
