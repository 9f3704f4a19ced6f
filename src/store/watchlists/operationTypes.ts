import type { WatchlistCharacteristicsRecord, WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { createOperationType, type SilentOption } from '@/store/createOperation';
import { registerUserChanges } from '@/store/userChanges';

/** The watchlists that the user owns or follows. `timestamp` is the ISO time of the response. */
export const getWatchlists = createOperationType<
  { ownedWatchlists: WatchlistRecord[]; followedWatchlists: WatchlistRecord[]; timestamp: string },
  SilentOption | void
>('watchlists/getWatchlists');
/** Search results from the community's watchlists. */
export const getCommunityWatchlists = createOperationType<WatchlistRecord[], SilentOption | void>(
  'watchlists/getCommunityWatchlists',
);

export const getOwnedWatchlists = createOperationType<{ ownedWatchlists: WatchlistRecord[] }>(
  'watchlists/getOwnedWatchlists',
);
/** The user's watchlists, as options for filters and pickers. */
export const getOwnedAndFollowedWatchlists = createOperationType<{
  ownedWatchlists: WatchlistRecord[];
  followedWatchlists: WatchlistRecord[];
}>('watchlists/getOwnedAndFollowedWatchlists');

/** `isPinned` is the current value in the argument, and the new value in the payload. */
export const togglePinWatchlist = createOperationType<PinnedWatchlist, PinnedWatchlist>(
  'watchlists/togglePinWatchlist',
);
registerUserChanges(togglePinWatchlist.fulfilled);
interface PinnedWatchlist {
  watchlistId: string;
  isPinned: boolean;
}

/** Whether a player is in one of the user's watchlists. */
export const getPlayerFavoriteStatus = createOperationType<boolean, string>('watchlists/getPlayerFavoriteStatus');

/** The watchlist that is shown on a watchlist page. */
export const getWatchlist = createOperationType<
  { watchlist?: WatchlistRecord; characteristics?: WatchlistCharacteristicsRecord },
  string
>('watchlistPage/getWatchlist');
/** The players on a watchlist page. `routeId` is the key of the page's route. */
export const getWatchlistPlayers = createOperationType<
  { players: WatchlistPlayerRecord[]; watchlistId: string },
  { routeId: string }
>('watchlistPage/getWatchlistPlayers');
