import type { WatchlistCharacteristicsRecord, WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { createOperationType, type SilentOption } from '@/store/createOperation';
import { registerUserChanges } from '@/store/userChanges';

/** Fetches the watchlists that the user owns or follows. `timestamp` is the ISO time of the response. */
export const getWatchlists = createOperationType<
  { ownedWatchlists: WatchlistRecord[]; followedWatchlists: WatchlistRecord[]; timestamp: string },
  SilentOption | void
>('watchlists/getWatchlists');
/** Fetches the community watchlists that match the search. */
export const getCommunityWatchlists = createOperationType<WatchlistRecord[], SilentOption | void>(
  'watchlists/getCommunityWatchlists',
);

export const getOwnedWatchlists = createOperationType<{ ownedWatchlists: WatchlistRecord[] }>(
  'watchlists/getOwnedWatchlists',
);
/** Fetches the user's watchlists as filter options. */
export const getOwnedAndFollowedWatchlists = createOperationType<{
  ownedWatchlists: WatchlistRecord[];
  followedWatchlists: WatchlistRecord[];
}>('watchlists/getOwnedAndFollowedWatchlists');

/** Pins or unpins a watchlist. `isPinned` is the current value in the argument, and the new value in the payload. */
export const togglePinWatchlist = createOperationType<WatchlistPinState, WatchlistPinState>(
  'watchlists/togglePinWatchlist',
);
registerUserChanges(togglePinWatchlist.fulfilled);
interface WatchlistPinState {
  watchlistId: string;
  isPinned: boolean;
}

/** Fetches whether a player is in one of the user's watchlists. */
export const getPlayerFavoriteStatus = createOperationType<boolean, string>('watchlists/getPlayerFavoriteStatus');

/** Fetches the watchlist for a watchlist page. */
export const getWatchlist = createOperationType<
  { watchlist?: WatchlistRecord; characteristics?: WatchlistCharacteristicsRecord },
  string
>('watchlistPage/getWatchlist');
/** Fetches the players for a watchlist page. `routeId` is the key of the page's route. */
export const getWatchlistPlayers = createOperationType<
  { players: WatchlistPlayerRecord[]; watchlistId: string },
  { routeId: string }
>('watchlistPage/getWatchlistPlayers');
