import type { WatchlistCharacteristicsRecord, WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { operationType, type Quiet } from '@/store/operation';
import { switches } from '@/store/switches';

/** What the tab shows of the manager: the lists that he owns and follows. `timestamp` is when they came. */
export const getWatchlists = operationType<
  { ownedWatchlists: WatchlistRecord[]; followedWatchlists: WatchlistRecord[]; timestamp: string },
  Quiet | void
>('watchlists/getWatchlists');
/** What its search of the community finds. */
export const getCommunityWatchlists = operationType<WatchlistRecord[], Quiet | void>(
  'watchlists/getCommunityWatchlists',
);

/** The manager's own lists. */
export const getOwnedWatchlists = operationType<{ ownedWatchlists: WatchlistRecord[] }>(
  'watchlists/getOwnedWatchlists',
);
/** Those that filters and pickers offer. */
export const getOwnedAndFollowedWatchlists = operationType<{
  ownedWatchlists: WatchlistRecord[];
  followedWatchlists: WatchlistRecord[];
}>('watchlists/getOwnedAndFollowedWatchlists');

/** Is asked with what the list is, and answers with what it has become. */
export const togglePinWatchlist = operationType<PinnedWatchlist, PinnedWatchlist>('watchlists/togglePinWatchlist');
switches(togglePinWatchlist.fulfilled);
interface PinnedWatchlist {
  watchlistId: string;
  isPinned: boolean;
}

/** Whether a player is in one of the manager's lists. */
export const getPlayerFavoriteStatus = operationType<boolean, string>('watchlists/getPlayerFavoriteStatus');

/** One list by its id, for its page. */
export const getWatchlist = operationType<
  { watchlist?: WatchlistRecord; characteristics?: WatchlistCharacteristicsRecord },
  string
>('watchlistPage/getWatchlist');
/** The players of the list that a page shows. */
export const getWatchlistPlayers = operationType<
  { players: WatchlistPlayerRecord[]; watchlistId: string },
  { routeId: string }
>('watchlistPage/getWatchlistPlayers');
