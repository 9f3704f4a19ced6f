import type { WatchlistsSortOrders } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { PlayerRecord } from '@/store/players/records';

/** A list of players or of managers. */
export interface WatchlistRecord {
  id: string;
  name: string;
  privacy: WatchlistPrivacy;
  /** `Sports.Multi` for a list of managers. */
  sport: Sports;
  type: WatchlistTypes;
  /** A disabled list can only be deleted, or reactivated while the server allows another one. */
  enabled: boolean;
  // What the signed-in manager has to do with it.
  isOwned: boolean;
  isFollowed: boolean;
  isPinned: boolean;
  isDefault: boolean;
  nbFollowers: number;
  nbItems: number;
  owner: string;
  ownerDisplayName: string;
  /** The owner's; empty for one without a picture. */
  pictureUrl: string;
  created: string;
  updated: string;
  /**
   * The players who are known to be in it, in the order in which that became known. No answer brings it: the app gathers
   * it, and it is absent until one player is known.
   */
  playersIds?: string[];
}

interface Rights {
  /** One more list may be made or reactivated. */
  authorized: boolean;
  max: number;
  current: number;
}
/** How many lists of each type the server allows the manager. */
export type WatchlistCreationRights = Record<WatchlistTypes, Rights>;

/** What the community is searched for. */
export interface CommunityWatchlistsFiltersRecord {
  limit: number;
  order: WatchlistsSortOrders;
  searchQuery: string;
  sports: Sports[];
  types: WatchlistTypes[];
}

/** So many of a list's players belong together. Positions are called by their `name`, the others by the short one. */
interface PlayerGroup {
  name?: string;
  shortName?: string;
  amount: number;
}
export interface WatchlistCharacteristicsRecord {
  positions?: PlayerGroup[];
  competitions?: PlayerGroup[];
  ages?: PlayerGroup[];
}

export interface PlayerInWatchlistRecord {
  player: PlayerRecord;
  /** The manager has price alerts on him. */
  has_price_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
}

export interface FavoritePlayerRecord {
  /** The player's. */
  id: string;
  /** He is in one of the manager's watchlists. Absent when the last answer that named him didn't tell. */
  isFavorite?: boolean;
}
