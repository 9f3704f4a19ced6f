import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistCreationRights } from '@/records/watchlists';
import { padded } from '../core/numbers';
import { chanceFor } from '../core/random';
import { refuse } from '../core/refusal';
import type { Asker, Call } from '../core/route';
import type { Sport } from '../world/gameweeks';
import { LEAGUES } from '../world/leagues';
import { findManager, MAIN, otherManagers, type Manager } from '../world/managers';
import { playersOf } from '../world/players';

export interface Watchlist {
  id: string;
  name: string;
  /** `Sports.Multi` for one of managers. */
  sport: Sport | typeof Sports.Multi;
  privacy: WatchlistPrivacy;
  enabled: boolean;
  owner: Manager;
  created: number;
  updated: number;
  /** The account among them, if it follows. */
  followers: number;
  /** What the account has to do with it. */
  isFollowed: boolean;
  isPinned: boolean;
  /** The ids of its players, or the slugs of its managers; the latest last. */
  items: string[];
}

const { VexaloFootball, VexaloBasketball, VexaloBaseball, Multi } = Sports;
const { Private, Public, Unlisted } = WatchlistPrivacy;

type Chosen = Pick<Watchlist, 'name' | 'sport'> & Partial<Watchlist> & { daysAgo: number; count?: number };

const FIRST_OWN: Record<string, Chosen[]> = {
  [MAIN]: [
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

const COMMUNITY: [Sport, count: number][] = [
  [VexaloFootball, 104],
  [VexaloBasketball, 8],
  [VexaloBaseball, 8],
];
const THEMES = [
  'Bargains',
  'Rising stars',
  'Penalty takers',
  'Safe starters',
  'Back from injury',
  'Under-priced defenders',
  'Clean sheets',
  'For capped lineups',
];
/** Those that basketball and baseball know as well. */
const COMMON_THEMES = ['Bargains', 'Rising stars', 'Safe starters', 'Back from injury'];
/** Of the others' lists, the main account follows every so many-th. */
const FOLLOWED = 30;

const makeList = ({ count = 0, daysAgo, ...rest }: Chosen & { id: string; owner: Manager }, now: number): Watchlist => {
  const chance = chanceFor('watchlist', rest.id);
  const updated = now - (daysAgo + chance.next()) * ONE_DAY_AS_MS;
  const candidates =
    rest.sport === Multi ? otherManagers().map(({ slug }) => slug) : playersOf(rest.sport).map(({ id }) => id);
  return {
    privacy: Private,
    enabled: true,
    created: updated - chance.whole(0, 400) * ONE_DAY_AS_MS,
    updated,
    followers: 0,
    isFollowed: false,
    isPinned: false,
    items: chance.some(candidates, count),
    ...rest,
  };
};

const makeCommunityList = (sport: Sport, place: number, follower: boolean, now: number) => {
  const id = `w${padded(101 + place)}`;
  const chance = chanceFor('community', id);
  const isFollowed = follower && place % FOLLOWED === 7;
  const theme = chance.pick(sport === VexaloFootball ? THEMES : COMMON_THEMES);
  return makeList(
    {
      id,
      owner: chance.pick(otherManagers()),
      name: sport === VexaloFootball ? `${theme}, ${chance.pick(LEAGUES).name}` : theme,
      sport,
      privacy: Public,
      followers: Math.round(chance.next() ** 4 * 2500) + Number(isFollowed),
      isFollowed,
      count: chance.whole(1, 40),
      daysAgo: chance.next() ** 3 * 400,
    },
    now,
  );
};

/** All that the account can open, by id: its own and the community's. */
export const watchlistsOf = ({ account: { managerSlug = '' }, now, saved }: Asker) =>
  saved('watchlists', () => {
    const own = (FIRST_OWN[managerSlug] ?? []).map((chosen, i) =>
      makeList({ ...chosen, id: `w${padded(1 + i)}`, owner: findManager(managerSlug) }, now),
    );
    const community = COMMUNITY.flatMap(([sport, count]) => Array.from({ length: count }, () => sport)).map(
      (sport, place) => makeCommunityList(sport, place, managerSlug === MAIN, now),
    );
    return new Map([...own, ...community].map((list) => [list.id, list]));
  });

type Kind = Pick<Watchlist, 'sport'>;
export const typeOf = ({ sport }: Kind) => (sport === Multi ? WatchlistTypes.Manager : WatchlistTypes.Player);

export const isOwned = ({ owner }: Watchlist, { account }: Asker) => owner.slug === account.managerSlug;

/** He stands in one of the account's own lists that are in use. */
export const isFavorite = (call: Asker, playerId: string) =>
  [...watchlistsOf(call).values()].some((list) => list.enabled && isOwned(list, call) && list.items.includes(playerId));

/** For a filter by lists: whether one of them holds a player. Without any, all players fit. */
export const isWatchedIn = (call: Asker, ids: string[]) => {
  const players = new Set(ids.flatMap((id) => watchlistsOf(call).get(id)?.items ?? []));
  return (playerId: string) => !ids.length || players.has(playerId);
};

export const findWatchlist = (call: Call) => {
  const { watchlistId = '' } = call.params;
  return watchlistsOf(call).get(watchlistId) ?? refuse(BasicError.NotFound, `There is no watchlist "${watchlistId}"`);
};
export const findOwnWatchlist = (call: Call) => {
  const list = findWatchlist(call);
  return isOwned(list, call) ? list : refuse(BasicError.NotOwned, `"${list.name}" belongs to someone else`);
};

/** How many lists an account may have at a time. */
const MOST = { [WatchlistTypes.Player]: 6, [WatchlistTypes.Manager]: 3 };

export const rightsOf = (call: Asker): WatchlistCreationRights => {
  const lists = [...watchlistsOf(call).values()].filter((list) => isOwned(list, call) && list.enabled);
  const rights = (type: WatchlistTypes) => {
    const current = lists.filter((list) => typeOf(list) === type).length;
    return { authorized: current < MOST[type], max: MOST[type], current };
  };
  return { player: rights(WatchlistTypes.Player), manager: rights(WatchlistTypes.Manager) };
};
export const demandRoom = (call: Asker, list: Kind) => {
  if (!rightsOf(call)[typeOf(list)].authorized) refuse(BasicError.NotEnoughRights, 'There are too many lists already');
};

export const addWatchlist = (call: Asker, list: Pick<Watchlist, 'name' | 'privacy' | 'sport'>) => {
  demandRoom(call, list);
  const lists = watchlistsOf(call);
  const added = call.saved('addedWatchlists', () => ({ count: 0 }));
  const id = `w${padded(1000 + added.count++)}`;
  const owner = findManager(call.account.managerSlug);
  const made = { ...makeList({ ...list, id, owner, daysAgo: 0 }, call.now), created: call.now, updated: call.now };
  lists.set(id, made);
  return made;
};
