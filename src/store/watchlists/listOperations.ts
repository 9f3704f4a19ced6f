import {
  GET_CAN_CREATE_WATCHLIST_ENDPOINT,
  POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT,
  POST_SEARCH_USER_WATCHLISTS_ENDPOINT,
  POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT,
  POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT,
} from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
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
import { askNewest } from '@/store/askNewest';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { searchLists } from './listRequests';
import * as types from './operationTypes';
import {
  setCanCreateNewWatchlist,
  setCommunityWatchlists,
  setFollowedWatchlistsIds,
  setOwnedWatchlistsIds,
  setWatchlistsAreLoading,
  setWatchlistsAreRefreshing,
  setWatchlistsHaveFailed,
  setWatchlistsLastRefresh,
  updateCommunityWatchlistsFilters,
} from './scoutWatchlistsSlice';
import { selectHasFetchedWatchlists } from './tabSelectors';
import { upsertWatchlists } from './watchlistsSlice';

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

/** The tab has one flag for all that it loads: the last question settles it. */
const beginLoading = (): PlainOperation<() => void> => (dispatch) => {
  const outdated = askNewest('watchlistsAreLoading');
  dispatch(setWatchlistsAreLoading(true));
  return () => {
    if (!outdated()) dispatch(setWatchlistsAreLoading(false));
  };
};

/** Loads the lists that the manager owns and follows, the disabled ones too. */
export const getWatchlists = (): PlainOperation => async (dispatch) => {
  const endLoading = dispatch(beginLoading());
  const outdated = askNewest('userWatchlists');
  const body = { ...OF_MANAGER, limitOwned: 100, limitFollowed: 100, ownedListFirst: true, hideDisabled: false };
  const answer = await searchLists<UserWatchlistsAnswer>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
  if (outdated()) return;
  if (answer) {
    const [owned, followed] = [answer.owned?.items ?? [], answer.followed?.items ?? []];
    dispatch(setWatchlistsLastRefresh(new Date().toISOString()));
    dispatch(upsertWatchlists([...owned, ...followed]));
    dispatch(setOwnedWatchlistsIds(idsOf(owned)));
    dispatch(setFollowedWatchlistsIds(idsOf(followed)));
  }
  dispatch(setWatchlistsHaveFailed({ ofUser: !answer }));
  endLoading();
  dispatch(setWatchlistsAreRefreshing(false));
};

const areOlderThan = ({ scoutWatchlists }: RootState, age: number) =>
  !scoutWatchlists.lastRefresh || Date.now() >= Date.parse(scoutWatchlists.lastRefresh) + age;

/** For when the manager comes to his lists. */
export const updateWatchlists = (): PlainOperation => async (dispatch, getState) => {
  if (areOlderThan(getState(), WATCHLISTS_REFRESH_DELAY_MINUTES * ONE_MINUTE_AS_MS)) await dispatch(getWatchlists());
};

/** For when he pulls them down. */
export const refreshWatchlists = (): PlainOperation => async (dispatch, getState) => {
  if (areOlderThan(getState(), WATCHLISTS_FORCE_REFRESH_DELAY_SECONDS * 1000)) await dispatch(getWatchlists());
  else dispatch(setWatchlistsAreRefreshing(false));
};

export const getOwnedWatchlists = operation(types.getOwnedWatchlists, async (_, { rejectWithValue }) => {
  const answer = await searchLists<FoundWatchlistsAnswer>(POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT, OF_MANAGER);
  return answer ? { ownedWatchlists: answer.items ?? [] } : rejectWithValue('No lists');
});

export const getOwnedAndFollowedWatchlists = operation(
  types.getOwnedAndFollowedWatchlists,
  async (_, { rejectWithValue }) => {
    const body = { ...OF_MANAGER, limitOwned: 50, limitFollowed: 50, followedListFirst: true, hideDisabled: true };
    const answer = await searchLists<UserWatchlistsAnswer>(POST_SEARCH_USER_WATCHLISTS_ENDPOINT, body);
    if (!answer) return rejectWithValue('No lists');
    return { ownedWatchlists: answer.owned?.items ?? [], followedWatchlists: answer.followed?.items ?? [] };
  },
);

/** For filters and pickers that offer the manager's lists. */
export const fetchOwnedAndFollowedWatchlistsIfStoreEmpty = (): PlainOperation => async (dispatch, getState) => {
  if (!selectHasFetchedWatchlists(getState())) await dispatch(getOwnedAndFollowedWatchlists());
};

export const getFollowedWatchlists = (): PlainOperation => async (dispatch) => {
  const answer = await searchLists<FoundWatchlistsAnswer>(POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT, OF_MANAGER);
  if (!answer) return;
  const followed = answer.items ?? [];
  dispatch(upsertWatchlists(followed));
  dispatch(setFollowedWatchlistsIds(idsOf(followed)));
};

export const getCommunityWatchlists = (): PlainOperation => async (dispatch, getState) => {
  const endLoading = dispatch(beginLoading());
  const outdated = askNewest('communityWatchlists');
  const filters = getState().scoutWatchlists.communityWatchlistsFilters;
  const watchlists = await searchLists<WatchlistRecord[]>(POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT, filters);
  if (outdated()) return;
  if (watchlists) {
    dispatch(setCommunityWatchlists(watchlists));
    dispatch(upsertWatchlists(watchlists));
  }
  dispatch(setWatchlistsHaveFailed({ ofCommunity: !watchlists }));
  endLoading();
};

export const updateCommunityWatchlistsSortOrder =
  (order: WatchlistsSortOrders): PlainOperation =>
  async (dispatch) => {
    dispatch(updateCommunityWatchlistsFilters({ order }));
    await dispatch(getCommunityWatchlists());
  };

/** Whether the server allows another list. */
export const getCanCreateNewWatchlist = (): PlainOperation => async (dispatch) => {
  const rights = recordOf(await QBApi<WatchlistCreationRights>({ endpoint: GET_CAN_CREATE_WATCHLIST_ENDPOINT }));
  if (rights) dispatch(setCanCreateNewWatchlist(rights));
};
