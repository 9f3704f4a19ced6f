import { BasicError } from '@/constants/apiErrors';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistsResponse, UserWatchlistsResponse, WatchlistResponse } from '@/records/watchlists';
import { foldAccents } from '@/utils/foldAccents';
import { applySortOrder } from '../core/applySortOrder';
import { refuse } from '../core/refusal';
import { serve, type HandlerContext } from '../core/route';
import {
  addWatchlist,
  enforceWatchlistLimit,
  findOwnWatchlist,
  findWatchlist,
  isOwned,
  getWatchlistCreationRights,
  getWatchlistType,
  getWatchlists,
  type Watchlist,
} from '../saved/watchlists';
import { toWatchlistCharacteristics, toWatchlistRecord } from '../views/watchlist';
import { containsText, matchesFilter } from '../world/filters';
import { parseSport } from '../world/gameweeks';

/** Returns the watchlists that match a search, in the requested order. */
const searchWatchlists = (context: HandlerContext, isIncluded: (list: Watchlist) => boolean) => {
  const { body } = context;
  const [types, sports, searchText, order] = [
    body.list('types'),
    body.list('sports'),
    body.text('searchQuery'),
    body.text('order'),
  ];
  const hidesDisabled = body.flag('hideDisabled');
  const lists = [...getWatchlists(context).values()].filter(
    (list) =>
      isIncluded(list) &&
      matchesFilter(types, (type) => type === getWatchlistType(list)) &&
      matchesFilter(sports, (sport) => sport === list.sport) &&
      (list.enabled || !hidesDisabled) &&
      containsText(`${list.name} ${list.owner.nickname}`, searchText),
  );
  const sortValueGetters = {
    created: (list: Watchlist) => list.created,
    updated: (list: Watchlist) => list.updated,
    nbFollowers: (list: Watchlist) => list.followers,
    nbItems: (list: Watchlist) => list.items.length,
    name: (list: Watchlist) => foldAccents(list.name),
    relevance: (list: Watchlist) => Number(containsText(list.name, searchText)),
  };
  const { Relevance } = WatchlistsSortOrders;
  const orderedLists = applySortOrder(
    lists,
    order === Relevance ? `${Relevance} desc` : order,
    sortValueGetters,
    ({ id }) => id,
  );
  body.ignore('defaultFirst'); // has no effect, because there is no default list
  const priorities = [
    body.flag('pinListFirst') && ((list: Watchlist) => list.isPinned),
    body.flag('ownedListFirst') && ((list: Watchlist) => isOwned(list, context)),
    body.flag('followedListFirst') && ((list: Watchlist) => list.isFollowed),
  ];
  const getPriority = (list: Watchlist) =>
    priorities.reduce((sum, isFirst) => sum * 2 + Number(isFirst && isFirst(list)), 0);
  return orderedLists
    .sort((a, b) => getPriority(b) - getPriority(a))
    .slice(0, body.number('limit'))
    .map((list) => toWatchlistRecord(list, context));
};

const searchOwnedWatchlists = (context: HandlerContext) => searchWatchlists(context, (list) => isOwned(list, context));
const searchFollowedWatchlists = (context: HandlerContext) => searchWatchlists(context, ({ isFollowed }) => isFollowed);
const isOwnedOrFollowed = (context: HandlerContext) => (list: Watchlist) => isOwned(list, context) || list.isFollowed;

const setFollowed = (context: HandlerContext, isFollowed: boolean) => {
  const list = findWatchlist(context);
  if (isOwned(list, context)) refuse(BasicError.ForbiddenValues, "Users can't follow their own watchlists");
  if (list.isFollowed !== isFollowed) list.followers += isFollowed ? 1 : -1;
  list.isFollowed = isFollowed;
  return toWatchlistRecord(list, context);
};

const setPinned = (context: HandlerContext, isPinned: boolean) => {
  findWatchlist(context).isPinned = isPinned;
  return { success: true };
};

const updateWatchlistItems = (context: HandlerContext, update: (items: string[], named: string[]) => string[]) => {
  const list = findOwnWatchlist(context);
  const named = Array.isArray(context.body.all) ? context.body.all.map(String) : [];
  list.items = update(list.items, named);
  list.updated = context.now;
  return { status: 'success' };
};

const named = ({ body }: HandlerContext) => ({
  name: body.text('name') || refuse(BasicError.RequestBodyInvalid, '"name" is missing'),
  privacy: body.choice('privacy', WatchlistPrivacy) ?? WatchlistPrivacy.Private,
});

export default [
  serve('POST', 'POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '', (context): UserWatchlistsResponse => {
    const { body } = context;
    return {
      owned: { items: searchOwnedWatchlists(context).slice(0, body.number('limitOwned')) },
      followed: { items: searchFollowedWatchlists(context).slice(0, body.number('limitFollowed')) },
    };
  }),
  serve('POST', 'POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT', '', (context): WatchlistsResponse => ({
    items: searchOwnedWatchlists(context),
  })),
  serve('POST', 'POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT', '', (context): WatchlistsResponse => ({
    items: searchFollowedWatchlists(context),
  })),
  serve('POST', 'POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '', (context) =>
    searchWatchlists(context, ({ enabled, privacy }) => enabled && privacy === WatchlistPrivacy.Public),
  ),
  serve('POST', 'POST_SEARCH_WATCHLISTS_ENDPOINT', '', (context) =>
    searchWatchlists(context, isOwnedOrFollowed(context)),
  ),
  serve('POST', 'POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '', (context) =>
    searchWatchlists(context, isOwnedOrFollowed(context)),
  ),

  serve('GET', 'GET_CAN_CREATE_WATCHLIST_ENDPOINT', '', getWatchlistCreationRights),
  serve('POST', ['POST_CREATE_WATCHLIST_ENDPOINT', 'CREATE_MANAGERS_WATCH_LIST'], '', (context) => {
    const [type, sport] = [context.body.text('type'), context.body.text('sport')];
    const list = { ...named(context), sport: type === WatchlistTypes.Manager ? Sports.Multi : parseSport(sport) };
    return toWatchlistRecord(addWatchlist(context, list), context);
  }),

  serve(
    'GET',
    ['GET_WATCHLIST_OVERVIEW_ENDPOINT', 'WATCHLIST_ON_ID_SEGMENT'],
    ':watchlistId',
    (context): WatchlistResponse => {
      const list = findWatchlist(context);
      return {
        watchlist: toWatchlistRecord(list, context),
        characteristics: toWatchlistCharacteristics(list, context.now),
      };
    },
  ),
  serve('PUT', ['PUT_EDIT_WATCHLIST_ENDPOINT', 'EDIT_MANAGERS_WATCH_LIST'], ':watchlistId', (context) => {
    context.body.ignore('sport', 'type'); // the sport and type of an existing list can't be changed
    return toWatchlistRecord(
      Object.assign(findOwnWatchlist(context), named(context), { updated: context.now }),
      context,
    );
  }),
  serve('DELETE', ['DELETE_WATCHLIST_ENDPOINT', 'DELETE_MANAGERS_WATCH_LIST'], ':watchlistId', (context) => {
    getWatchlists(context).delete(findOwnWatchlist(context).id);
  }),
  serve('POST', 'POST_ENABLE_WATCHLIST_ENDPOINT', '', (context) => {
    const list = findOwnWatchlist(context);
    enforceWatchlistLimit(context, list);
    list.enabled = true;
    return toWatchlistRecord(list, context);
  }),

  serve('POST', 'POST_FOLLOW_WATCHLIST_ENDPOINT', ':watchlistId/follow', (context) => setFollowed(context, true)),
  serve('POST', 'POST_FOLLOW_WATCHLIST_ENDPOINT', ':watchlistId/unfollow', (context) => setFollowed(context, false)),
  serve('POST', 'POST_PIN_WATCHLIST_ENDPOINT', '', (context) => setPinned(context, true)),
  serve('POST', 'POST_UNPIN_WATCHLIST_ENDPOINT', '', (context) => setPinned(context, false)),
  serve('POST', ['POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 'ADD_MANAGERS_WATCH_LIST'], '', (context) =>
    updateWatchlistItems(context, (items, added) => [...new Set([...items, ...added])]),
  ),
  serve('POST', 'POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', '', (context) =>
    updateWatchlistItems(context, (items, removed) => items.filter((item) => !removed.includes(item))),
  ),
];
