import { POST_SEARCH_WATCHLISTS_ENDPOINT } from '@/api/endpoints';
import { listOf, QBApi, RestMethods } from '@/api/QBApi';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistRecord } from '@/records/watchlists';
import type { PlainOperation } from '@/store/store';
import { upsertWatchlists } from '@/store/watchlists/watchlistsSlice';
import { setWatchlistsGlimpseIds } from './scoutPlayersSlice';

const GLIMPSE = {
  defaultFirst: true,
  followedListFirst: true,
  hideDisabled: true,
  limit: 3,
  order: WatchlistsSortOrders.UpdatedDesc,
  ownedListFirst: true,
  pinListFirst: true,
  searchQuery: '',
  sports: [Sports.VexaloFootball, Sports.VexaloBaseball, Sports.VexaloBasketball],
  types: [WatchlistTypes.Player],
};

/** The few watchlists that the overview shows. */
export const getWatchlistsGlimpse = (): PlainOperation => async (dispatch) => {
  const request = { endpoint: POST_SEARCH_WATCHLISTS_ENDPOINT, method: RestMethods.Post, body: GLIMPSE };
  const watchlists = listOf(await QBApi<WatchlistRecord[]>(request));
  if (!watchlists) return;
  dispatch(upsertWatchlists(watchlists));
  dispatch(setWatchlistsGlimpseIds(watchlists.map(({ id }) => id)));
};
