import { BasicError } from '@/constants/apiErrors';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { FoundWatchlistsAnswer, UserWatchlistsAnswer, WatchlistAnswer } from '@/records/watchlists';
import { foldAccents } from '@/utils/foldAccents';
import { refuse } from '../core/refusal';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import {
  addWatchlist,
  demandRoom,
  findOwnWatchlist,
  findWatchlist,
  isOwned,
  rightsOf,
  typeOf,
  watchlistsOf,
  type Watchlist,
} from '../saved/watchlists';
import { characteristics, watchlistRecord } from '../views/watchlist';
import { containsText, isAsked } from '../world/filters';
import { sportOf } from '../world/gameweeks';

/** The lists that a search finds, in the order that it asks for. */
const search = (call: Call, isMeant: (list: Watchlist) => boolean) => {
  const { body } = call;
  const [types, sports, text, order] = [
    body.list('types'),
    body.list('sports'),
    body.text('searchQuery'),
    body.text('order'),
  ];
  const hidesDisabled = body.flag('hideDisabled');
  const lists = [...watchlistsOf(call).values()].filter(
    (list) =>
      isMeant(list) &&
      isAsked(types, (type) => type === typeOf(list)) &&
      isAsked(sports, (sport) => sport === list.sport) &&
      (list.enabled || !hidesDisabled) &&
      containsText(`${list.name} ${list.owner.nickname}`, text),
  );
  const values = {
    created: (list: Watchlist) => list.created,
    updated: (list: Watchlist) => list.updated,
    nbFollowers: (list: Watchlist) => list.followers,
    nbItems: (list: Watchlist) => list.items.length,
    name: (list: Watchlist) => foldAccents(list.name),
    relevance: (list: Watchlist) => Number(containsText(list.name, text)),
  };
  const { Relevance } = WatchlistsSortOrders;
  const inOrder = sorted(lists, order === Relevance ? `${Relevance} desc` : order, values, ({ id }) => id);
  body.ignore('defaultFirst'); // no list is the default one
  const first = [
    body.flag('pinListFirst') && ((list: Watchlist) => list.isPinned),
    body.flag('ownedListFirst') && ((list: Watchlist) => isOwned(list, call)),
    body.flag('followedListFirst') && ((list: Watchlist) => list.isFollowed),
  ];
  const rank = (list: Watchlist) => first.reduce((sum, isFirst) => sum * 2 + Number(isFirst && isFirst(list)), 0);
  return inOrder
    .sort((a, b) => rank(b) - rank(a))
    .slice(0, body.number('limit'))
    .map((list) => watchlistRecord(list, call));
};

const own = (call: Call) => search(call, (list) => isOwned(list, call));
const followed = (call: Call) => search(call, ({ isFollowed }) => isFollowed);
const isTheirs = (call: Call) => (list: Watchlist) => isOwned(list, call) || list.isFollowed;

const follow = (call: Call, isFollowed: boolean) => {
  const list = findWatchlist(call);
  if (isOwned(list, call)) refuse(BasicError.ForbiddenValues, 'This list is your own');
  if (list.isFollowed !== isFollowed) list.followers += isFollowed ? 1 : -1;
  list.isFollowed = isFollowed;
  return watchlistRecord(list, call);
};

const pin = (call: Call, isPinned: boolean) => {
  findWatchlist(call).isPinned = isPinned;
  return { success: true };
};

const changeItems = (call: Call, change: (items: string[], named: string[]) => string[]) => {
  const list = findOwnWatchlist(call);
  const named = Array.isArray(call.body.all) ? call.body.all.map(String) : [];
  list.items = change(list.items, named);
  list.updated = call.now;
  return { status: 'success' };
};

const named = ({ body }: Call) => ({
  name: body.text('name') || refuse(BasicError.RequestBodyInvalid, '"name" is missing'),
  privacy: body.choice('privacy', WatchlistPrivacy) ?? WatchlistPrivacy.Private,
});

export default [
  serve('POST', 'POST_SEARCH_USER_WATCHLISTS_ENDPOINT', '', (call): UserWatchlistsAnswer => {
    const { body } = call;
    return {
      owned: { items: own(call).slice(0, body.number('limitOwned')) },
      followed: { items: followed(call).slice(0, body.number('limitFollowed')) },
    };
  }),
  serve('POST', 'POST_SEARCH_WATCHLISTS_OWNED_ENDPOINT', '', (call): FoundWatchlistsAnswer => ({ items: own(call) })),
  serve('POST', 'POST_SEARCH_WATCHLISTS_FOLLOWED_ENDPOINT', '', (call): FoundWatchlistsAnswer => ({
    items: followed(call),
  })),
  serve('POST', 'POST_SEARCH_COMMUNITY_WATCHLISTS_ENDPOINT', '', (call) =>
    search(call, ({ enabled, privacy }) => enabled && privacy === WatchlistPrivacy.Public),
  ),
  serve('POST', 'POST_SEARCH_WATCHLISTS_ENDPOINT', '', (call) => search(call, isTheirs(call))),
  serve('POST', 'POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '', (call) => search(call, isTheirs(call))),

  serve('GET', 'GET_CAN_CREATE_WATCHLIST_ENDPOINT', '', rightsOf),
  serve('POST', ['POST_CREATE_WATCHLIST_ENDPOINT', 'CREATE_MANAGERS_WATCH_LIST'], '', (call) => {
    const [type, sport] = [call.body.text('type'), call.body.text('sport')];
    const list = { ...named(call), sport: type === WatchlistTypes.Manager ? Sports.Multi : sportOf(sport) };
    return watchlistRecord(addWatchlist(call, list), call);
  }),

  serve(
    'GET',
    ['GET_WATCHLIST_OVERVIEW_ENDPOINT', 'WATCHLIST_ON_ID_SEGMENT'],
    ':watchlistId',
    (call): WatchlistAnswer => {
      const list = findWatchlist(call);
      return { watchlist: watchlistRecord(list, call), characteristics: characteristics(list, call.now) };
    },
  ),
  serve('PUT', ['PUT_EDIT_WATCHLIST_ENDPOINT', 'EDIT_MANAGERS_WATCH_LIST'], ':watchlistId', (call) => {
    call.body.ignore('sport', 'type'); // they stay
    return watchlistRecord(Object.assign(findOwnWatchlist(call), named(call), { updated: call.now }), call);
  }),
  serve('DELETE', ['DELETE_WATCHLIST_ENDPOINT', 'DELETE_MANAGERS_WATCH_LIST'], ':watchlistId', (call) => {
    watchlistsOf(call).delete(findOwnWatchlist(call).id);
  }),
  serve('POST', 'POST_ENABLE_WATCHLIST_ENDPOINT', '', (call) => {
    const list = findOwnWatchlist(call);
    demandRoom(call, list);
    list.enabled = true;
    return watchlistRecord(list, call);
  }),

  serve('POST', 'POST_FOLLOW_WATCHLIST_ENDPOINT', ':watchlistId/follow', (call) => follow(call, true)),
  serve('POST', 'POST_FOLLOW_WATCHLIST_ENDPOINT', ':watchlistId/unfollow', (call) => follow(call, false)),
  serve('POST', 'POST_PIN_WATCHLIST_ENDPOINT', '', (call) => pin(call, true)),
  serve('POST', 'POST_UNPIN_WATCHLIST_ENDPOINT', '', (call) => pin(call, false)),
  serve('POST', ['POST_ADD_WATCHLIST_ITEMS_ENDPOINT', 'ADD_MANAGERS_WATCH_LIST'], '', (call) =>
    changeItems(call, (items, added) => [...new Set([...items, ...added])]),
  ),
  serve('POST', 'POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT', '', (call) =>
    changeItems(call, (items, removed) => items.filter((item) => !removed.includes(item))),
  ),
];
