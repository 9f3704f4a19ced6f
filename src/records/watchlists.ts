import type { Currencies } from '@/constants/currencies';
import type { PlayersInWatchlistsSortOrders, WatchlistsSortOrders } from '@/constants/sortOrders';
import type { Sports } from '@/constants/sports';
import type { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { PriceRange, ScoreFilterRecord } from './market';
import type { PlayerRecord } from './players';
import type { TradingAverageRecord } from './prices';
import type { PlayerFinderResultRecord } from './scouting';

/** Watchlist of players or managers. */
export interface WatchlistRecord {
  id: string;
  name: string;
  privacy: WatchlistPrivacy;
  /** `Sports.Multi` for a watchlist of managers. */
  sport: Sports;
  type: WatchlistTypes;
  /** If `false`, the watchlist can't be opened. */
  enabled: boolean;
  // The signed-in user's relation to the watchlist.
  isOwned: boolean;
  isFollowed: boolean;
  isPinned: boolean;
  isDefault: boolean;
  nbFollowers?: number;
  nbItems?: number;
  owner: string;
  ownerDisplayName?: string;
  /** Picture of the owner. Empty if they have none. */
  pictureUrl: string;
  created: string;
  updated: string;
  /** Ids of the players that the app has loaded, and of those the user has added since. Not sent by the server. */
  playersIds?: string[];
}

export interface WatchlistsResponse {
  items?: WatchlistRecord[] | null;
}
export interface UserWatchlistsResponse {
  owned?: WatchlistsResponse;
  followed?: WatchlistsResponse;
}

interface WatchlistQuota {
  /** Whether the user can create or reactivate another watchlist. */
  authorized: boolean;
  max: number;
  current: number;
}
/** Limits on the number of watchlists that the user can have, keyed by type. */
export type WatchlistCreationRights = Record<WatchlistTypes, WatchlistQuota>;

/** Parameters of a search for community watchlists. */
export interface CommunityWatchlistsFiltersRecord {
  limit: number;
  order: WatchlistsSortOrders;
  searchQuery: string;
  sports: Sports[];
  types: WatchlistTypes[];
}

/**
 * Players in a watchlist who have the same position, competition or age group. Charts label positions with `name`, and
 * competitions and ages with `shortName`.
 */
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

export interface WatchlistResponse {
  watchlist: WatchlistRecord;
  characteristics?: WatchlistCharacteristicsRecord;
}

/** A player in a watchlist who matches the filters. */
export interface WatchlistPlayerRecord extends PlayerFinderResultRecord {
  player: PlayerRecord & { InternationalTrip?: boolean };
  // Average prices of the latest sales, by scarcity.
  real_time_limited?: TradingAverageRecord;
  real_time_rare?: TradingAverageRecord;
  real_time_super_rare?: TradingAverageRecord;
  real_time_unique?: TradingAverageRecord;
}

export interface WatchlistPlayersResponse {
  players?: WatchlistPlayerRecord[] | null;
}

/** Filters and sort order for the players on a watchlist's page. An empty array means no restriction. */
export interface PlayersInWatchlistFiltersRecord {
  sortBy: PlayersInWatchlistsSortOrders;
  scarcities: string[];
  footballPositions: string[];
  baseballPositions: string[];
  basketballPositions: string[];
  /** A single status, or "all". */
  playingStatus: string;
  /** League slugs. */
  leagues: string[];
  footballTeams: string[];
  basketballTeams: string[];
  baseballTeams: string[];
  /**
   * Number of an upcoming football gameweek. Only players who have a game in it are shown. "0" means no restriction.
   */
  gameweekFilterValue: string;
  /** The highest age that can be selected includes all ages above it. */
  ageRange: [number, number];
  u23Only: boolean;
  floorPriceFilterActivated: boolean;
  floorPriceRange: PriceRange;
  averagePriceFilterActivated: boolean;
  averagePriceRange: PriceRange;
  /** Currency of both price ranges. */
  localCurrency: Currencies;
  scoreFiltersL5: ScoreFilterRecord;
  scoreFiltersL15: ScoreFilterRecord;
  scoreFiltersL40: ScoreFilterRecord;
}

/** One of the user's own watchlists, as shown when they select watchlists for a player. */
export interface PlayerWatchlistLinkRecord extends Pick<
  WatchlistRecord,
  'id' | 'name' | 'privacy' | 'sport' | 'nbItems'
> {
  /** Whether the watchlist includes the player. */
  isItemInWatchlist: boolean;
}

export interface FavoritePlayerRecord {
  /** The player's id. */
  id: string;
  /**
   * Whether the player is in one of the user's watchlists. Missing if the latest response with the player didn't
   * include it.
   */
  isFavorite?: boolean;
}
