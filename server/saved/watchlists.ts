import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistCreationRights } from '@/records/watchlists';
import { zeroPad } from '../core/numbers';
import { createRandom } from '../core/random';
import { refuse } from '../core/refusal';
import type { RequestContext, HandlerContext } from '../core/route';
import type { Sport } from '../world/gameweeks';
import { FOOTBALL_LEAGUES } from '../world/leagues';
import { findManager, MAIN_ACCOUNT_SLUG, getManagersWithoutAccount, type Manager } from '../world/managers';
import { playersOf } from '../world/players';

export interface Watchlist {
  id: string;
  name: string;
  /** `Sports.Multi` for a list of managers. */
  sport: Sport | typeof Sports.Multi;
  privacy: WatchlistPrivacy;
  enabled: boolean;
  owner: Manager;
  created: number;
  updated: number;
  /** Number of followers, including the account if it follows the list. */
  followers: number;
  /** Whether the account follows the list. */
  isFollowed: boolean;
  isPinned: boolean;
  /** Player ids or, in a list of managers, their slugs. New items are added at the end. */
  items: string[];
}

const { VexaloFootball, VexaloBasketball, VexaloBaseball, Multi } = Sports;
const { Private, Public, Unlisted } = WatchlistPrivacy;

type WatchlistOptions = Pick<Watchlist, 'name' | 'sport'> & Partial<Watchlist> & { daysAgo: number; count?: number };

const INITIAL_WATCHLISTS: Record<string, WatchlistOptions[]> = {
  [MAIN_ACCOUNT_SLUG]: [
    {
      name: 'Midweek rotation',
      sport: VexaloFootball,
      isPinned: true,
      items: ['p00005', 'p00017', 'p00031', 'p00045', 'p00070', 'p00120', 'p00305'],
      daysAgo: 1,
    },
    {
      name: 'Everyone worth a second look before the transfer window closes',
      sport: VexaloFootball,
      privacy: Public,
      followers: 1240,
      count: 95,
      daysAgo: 0,
    },
    { name: 'Empty for now', sport: VexaloFootball, daysAgo: 12 },
    { name: 'Last season’s bargains', sport: VexaloFootball, enabled: false, count: 7, daysAgo: 300 },
    { name: 'Big men', sport: VexaloBasketball, privacy: Unlisted, followers: 3, count: 18, daysAgo: 5 },
    { name: 'One to watch', sport: VexaloBaseball, privacy: Public, count: 1, daysAgo: 40 },
    { name: 'Rivals', sport: Multi, count: 65, daysAgo: 2 },
    { name: 'Nobody yet', sport: Multi, daysAgo: 1 },
  ],
  'noah-tressigny': [
    { name: 'Les espoirs', sport: VexaloFootball, privacy: Public, followers: 12, count: 20, daysAgo: 3 },
    { name: 'À vendre', sport: VexaloFootball, count: 5, daysAgo: 9 },
  ],
};

const COMMUNITY_WATCHLIST_COUNTS: [Sport, count: number][] = [
  [VexaloFootball, 104],
  [VexaloBasketball, 8],
  [VexaloBaseball, 8],
];
const FOOTBALL_WATCHLIST_THEMES = [
  'Bargains',
  'Rising stars',
  'Penalty takers',
  'Safe starters',
  'Back from injury',
  'Under-priced defenders',
  'Clean sheets',
  'For capped lineups',
];
/** Themes that also suit basketball and baseball. */
const COMMON_WATCHLIST_THEMES = ['Bargains', 'Rising stars', 'Safe starters', 'Back from injury'];
/** The main account follows one out of this many community lists. */
const FOLLOWED_WATCHLIST_INTERVAL = 30;

const createWatchlist = (
  { count = 0, daysAgo, ...fields }: WatchlistOptions & { id: string; owner: Manager },
  now: number,
): Watchlist => {
  const random = createRandom('watchlist', fields.id);
  const updated = now - (daysAgo + random.next()) * ONE_DAY_AS_MS;
  const candidateIds =
    fields.sport === Multi
      ? getManagersWithoutAccount().map(({ slug }) => slug)
      : playersOf(fields.sport).map(({ id }) => id);
  return {
    privacy: Private,
    enabled: true,
    created: updated - random.whole(0, 400) * ONE_DAY_AS_MS,
    updated,
    followers: 0,
    isFollowed: false,
    isPinned: false,
    items: random.sample(candidateIds, count),
    ...fields,
  };
};

const createCommunityWatchlist = (sport: Sport, index: number, isMainAccount: boolean, now: number) => {
  const id = `w${zeroPad(101 + index)}`;
  const random = createRandom('community', id);
  const isFollowed = isMainAccount && index % FOLLOWED_WATCHLIST_INTERVAL === 7;
  const theme = random.pick(sport === VexaloFootball ? FOOTBALL_WATCHLIST_THEMES : COMMON_WATCHLIST_THEMES);
  return createWatchlist(
    {
      id,
      owner: random.pick(getManagersWithoutAccount()),
      name: sport === VexaloFootball ? `${theme}, ${random.pick(FOOTBALL_LEAGUES).name}` : theme,
      sport,
      privacy: Public,
      followers: Math.round(random.next() ** 4 * 2500) + Number(isFollowed),
      isFollowed,
      count: random.whole(1, 40),
      daysAgo: random.next() ** 3 * 400,
    },
    now,
  );
};

/** Returns the account's own lists and the community's lists, by id. */
export const getWatchlists = ({ account: { managerSlug = '' }, now, saved }: RequestContext) =>
  saved('watchlists', () => {
    const ownLists = (INITIAL_WATCHLISTS[managerSlug] ?? []).map((options, i) =>
      createWatchlist({ ...options, id: `w${zeroPad(1 + i)}`, owner: findManager(managerSlug) }, now),
    );
    const communityLists = COMMUNITY_WATCHLIST_COUNTS.flatMap(([sport, count]) =>
      Array.from({ length: count }, () => sport),
    ).map((sport, index) => createCommunityWatchlist(sport, index, managerSlug === MAIN_ACCOUNT_SLUG, now));
    return new Map([...ownLists, ...communityLists].map((list) => [list.id, list]));
  });

type WatchlistWithSport = Pick<Watchlist, 'sport'>;
export const getWatchlistType = ({ sport }: WatchlistWithSport) =>
  sport === Multi ? WatchlistTypes.Manager : WatchlistTypes.Player;

export const isOwned = ({ owner }: Watchlist, { account }: RequestContext) => owner.slug === account.managerSlug;

/** Whether any of the account's enabled lists contains the player. */
export const isFavorite = (context: RequestContext, playerId: string) =>
  [...getWatchlists(context).values()].some(
    (list) => list.enabled && isOwned(list, context) && list.items.includes(playerId),
  );

/** Returns a filter for players in the given lists. Without any lists, all players match. */
export const createWatchlistFilter = (context: RequestContext, watchlistIds: string[]) => {
  const playerIds = new Set(watchlistIds.flatMap((id) => getWatchlists(context).get(id)?.items ?? []));
  return (playerId: string) => !watchlistIds.length || playerIds.has(playerId);
};

export const findWatchlist = (context: HandlerContext) => {
  const { watchlistId = '' } = context.params;
  return (
    getWatchlists(context).get(watchlistId) ?? refuse(BasicError.NotFound, `There is no watchlist "${watchlistId}"`)
  );
};
export const findOwnWatchlist = (context: HandlerContext) => {
  const list = findWatchlist(context);
  return isOwned(list, context)
    ? list
    : refuse(BasicError.NotOwned, `The watchlist "${list.name}" belongs to another user`);
};

/** Maximum number of enabled lists per account, by type. */
const MAX_ENABLED_WATCHLISTS = { [WatchlistTypes.Player]: 6, [WatchlistTypes.Manager]: 3 };

export const getWatchlistCreationRights = (context: RequestContext): WatchlistCreationRights => {
  const lists = [...getWatchlists(context).values()].filter((list) => isOwned(list, context) && list.enabled);
  const getRights = (type: WatchlistTypes) => {
    const current = lists.filter((list) => getWatchlistType(list) === type).length;
    return { authorized: current < MAX_ENABLED_WATCHLISTS[type], max: MAX_ENABLED_WATCHLISTS[type], current };
  };
  return { player: getRights(WatchlistTypes.Player), manager: getRights(WatchlistTypes.Manager) };
};
export const enforceWatchlistLimit = (context: RequestContext, list: WatchlistWithSport) => {
  const { authorized, max } = getWatchlistCreationRights(context)[getWatchlistType(list)];
  if (!authorized) refuse(BasicError.NotEnoughRights, `The user already has ${max} enabled watchlists of this type`);
};

export const addWatchlist = (context: RequestContext, list: Pick<Watchlist, 'name' | 'privacy' | 'sport'>) => {
  enforceWatchlistLimit(context, list);
  const lists = getWatchlists(context);
  const counter = context.saved('addedWatchlists', () => ({ count: 0 }));
  const id = `w${zeroPad(1000 + counter.count++)}`;
  const owner = findManager(context.account.managerSlug);
  const watchlist = {
    ...createWatchlist({ ...list, id, owner, daysAgo: 0 }, context.now),
    created: context.now,
    updated: context.now,
  };
  lists.set(id, watchlist);
  return watchlist;
};
